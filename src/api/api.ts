import { changeApi } from '@/core/http/changeApi';
import { readApi } from '@/core/http/readApi';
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
import { operations } from './catalogue';
import { CONTEST_ROOT, contestOperations } from './contestCatalogue';
import { type Catalogue, isPaged, isRead, type Operation, wirePath } from './operation';
import type { Client } from './types';

const RESERVED = ['delete', 'get'];

/** What an operation offers, under the names that follow from its own (`rights.get_`, `rights.getUrl`). */
function membersOf(name: string, operation: Operation, root: string) {
  const { takes, exceptions } = operation;
  const own = name.slice(name.lastIndexOf('.') + 1);
  const call = RESERVED.includes(own) ? `${own}_` : own;
  const hook = `use${call.charAt(0).toUpperCase()}${call.slice(1)}`;
  const url = wirePath(name, operation, root);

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
    [call]: (...args: unknown[]) => {
      const options = args[takes.length] as RequestOptions | undefined;
      return isRead(name, operation)
        ? readApi(url, request(args), options, exceptions.mayBeEmpty)
        : changeApi(url, request(args), options);
    },
  };
  if (exceptions.query !== false) {
    members[exceptions.query ?? `${hook}Query`] = function useOperationQuery(...args: unknown[]) {
      const options = args[takes.length] as QueryHookOptions<unknown>;
      return useQueryApi(url, request(args), { ...options, mayBeEmpty: exceptions.mayBeEmpty });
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

/** A namespace of the catalogue: its own operations and the namespaces below it. */
class Namespace {
  readonly own: [name: string, Operation][] = [];
  readonly below: Record<string, Namespace> = {};

  /** A start needs few of the operations, so a namespace below makes its members when it is first read. */
  open(root: string): Record<string, unknown> {
    const members: Record<string, unknown> = {};
    for (const [name, operation] of this.own) Object.assign(members, membersOf(name, operation, root));
    for (const [part, namespace] of Object.entries(this.below)) {
      Object.defineProperty(members, part, {
        configurable: true,
        enumerable: true,
        get() {
          const value = namespace.open(root);
          Object.defineProperty(members, part, { value });
          return value;
        },
      });
    }
    return members;
  }
}

function clientOf<Operations extends Catalogue, Root extends string>(catalogue: Operations, root: Root) {
  const top = new Namespace();
  for (const [name, operation] of Object.entries(catalogue)) {
    let namespace = top;
    for (const part of name.split('.').slice(0, -1)) {
      namespace.below[part] ??= new Namespace();
      namespace = namespace.below[part];
    }
    namespace.own.push([name, operation]);
  }
  return top.open(root) as unknown as Client<Operations, Root>; // `Client` forms the same members for the compiler.
}

/** The backend: `api.user.meta.account.getAll()` and, beside it, `getAllUrl` and its hooks. */
export const api = clientOf(operations, '');

/** The contest service, on the same host and in the same session: `contestApi.user.contest.getAll()`. */
export const contestApi = clientOf(contestOperations, CONTEST_ROOT);
