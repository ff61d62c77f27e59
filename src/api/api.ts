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

/**
 * Returns the members of an operation, named after the last part of its name. An operation "get" becomes `get_` and
 * `getUrl`.
 */
function membersOf(name: string, operation: Operation, root: string) {
  const { takes, exceptions } = operation;
  const own = name.slice(name.lastIndexOf('.') + 1);
  const call = RESERVED.includes(own) ? `${own}_` : own;
  const hook = `use${call.charAt(0).toUpperCase()}${call.slice(1)}`;
  const url = wirePath(name, operation, root);

  const request = (args: unknown[]): RequestConfig => {
    const params: Record<string, unknown> = {};
    let data: unknown;
    takes.forEach((argument, index) => {
      if (argument === 'body') data = args[index];
      else params[argument] = args[index];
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

/** A namespace of the catalogue, with its own operations and the namespaces below it. */
class Namespace {
  readonly own: [name: string, Operation][] = [];
  readonly below: Record<string, Namespace> = {};

  /**
   * Creates the members of the namespaces below on first access, because the app needs only a few operations when it
   * starts.
   */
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
  return top.open(root) as unknown as Client<Operations, Root>; // `Client` derives the same members for the compiler.
}

/**
 * The client of the main backend. Each operation is a function, for example `api.user.meta.account.getAll()`, with
 * its path and its hooks beside it, for example `getAllUrl` and `useGetAllQuery`.
 */
export const api = clientOf(operations, '');

/** The client of the contest service, which uses the same host and session: `contestApi.user.contest.getAll()`. */
export const contestApi = clientOf(contestOperations, CONTEST_ROOT);
