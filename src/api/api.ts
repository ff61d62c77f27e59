import { postApi } from '@/core/http/postApi';
import type {
  InfiniteQueryHookOptions,
  MutationHookOptions,
  PagedResult,
  QueryHookOptions,
  RequestConfig,
  RequestOptions,
} from '@/core/http/types';
import { useInfiniteQueryApi } from '@/core/http/useInfiniteQueryApi';
import { useMutationApi } from '@/core/http/useMutationApi';
import { useQueryApi } from '@/core/http/useQueryApi';
import { type OperationName, operations } from './catalogue';
import { isPaged, type Operation, wirePath } from './operation';
import type { Api } from './types';

const RESERVED = ['delete', 'get'];

/** What an operation offers, under the names that follow from its own (`rights.get_`, `rights.getUrl`). */
function membersOf(name: string, operation: Operation) {
  const { takes, exceptions } = operation;
  const own = name.slice(name.lastIndexOf('.') + 1);
  const call = RESERVED.includes(own) ? `${own}_` : own;
  const hook = `use${call.charAt(0).toUpperCase()}${call.slice(1)}`;
  const url = wirePath(name, operation);

  const request = (args: unknown[]): RequestConfig => {
    const params: Record<string, unknown> = {};
    let data: unknown;
    takes.forEach((argument, place) => {
      if (argument === 'body') data = args[place];
      else params[argument] = args[place];
    });
    return { params, data };
  };

  const members: Record<string, unknown> = {
    [`${own}Url`]: url,
    [call]: (...args: unknown[]) => postApi(url, request(args), args[takes.length] as RequestOptions),
  };
  if (exceptions.query !== false) {
    members[exceptions.query ?? `${hook}Query`] = function useOperationQuery(...args: unknown[]) {
      return useQueryApi(url, request(args), args[takes.length] as QueryHookOptions<unknown>);
    };
  }
  if (exceptions.mutation !== false) {
    members[`${hook}Mutation`] = function useOperationMutation(options?: MutationHookOptions<unknown>) {
      return useMutationApi(url, options);
    };
  }
  if (isPaged(operation)) {
    members[`${hook}InfiniteQuery`] = function useOperationPages(
      data: unknown,
      options?: InfiniteQueryHookOptions<PagedResult<unknown>>,
    ) {
      return useInfiniteQueryApi(url, data, options);
    };
  }
  return members;
}

/** A namespace of the catalogue: the names of its own operations and the namespaces below it. */
class Namespace {
  readonly names: OperationName[] = [];
  readonly below: Record<string, Namespace> = {};

  /** A start needs few of the operations, so a namespace below makes its members when it is first read. */
  open(): Record<string, unknown> {
    const members: Record<string, unknown> = {};
    for (const name of this.names) Object.assign(members, membersOf(name, operations[name]));
    for (const [part, namespace] of Object.entries(this.below)) {
      Object.defineProperty(members, part, {
        configurable: true,
        enumerable: true,
        get() {
          const value = namespace.open();
          Object.defineProperty(members, part, { value });
          return value;
        },
      });
    }
    return members;
  }
}

const root = new Namespace();
for (const name of Object.keys(operations) as OperationName[]) {
  let namespace = root;
  for (const part of name.split('.').slice(0, -1)) {
    namespace.below[part] ??= new Namespace();
    namespace = namespace.below[part];
  }
  namespace.names.push(name);
}

/** The backend: `api.user.meta.account.getAll()` and, beside it, `getAllUrl` and its hooks. */
export const api = root.open() as unknown as Api; // `Api` forms the same members for the compiler.
