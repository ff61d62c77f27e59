/** The types that requests, query hooks and the backend client share. */
import type {
  InfiniteData,
  QueryKey,
  UseInfiniteQueryOptions,
  UseMutationOptions,
  UseQueryOptions,
} from '@tanstack/react-query';
import type { AxiosError, AxiosRequestConfig } from 'axios';

/** What one request sends: `params` travel in the query string, `data` as the JSON body. */
export type RequestConfig = AxiosRequestConfig;

/** What a caller may add to a request of its own, such as a `timeout`. */
export type RequestOptions = Omit<AxiosRequestConfig, 'url' | 'method' | 'params' | 'data'>;

/** A refusal's body, the text of a 502, or the client's own error when no answer came. */
export type ApiError = ApiFailure | '502 Bad Gateway' | AxiosError;

export interface ApiFailure {
  type?: string;
  data?: { message?: string };
}

/** One page of a list; `skip` is the place of its first item, `count` the length of the whole list. */
export interface PagedResult<Item> {
  skip: number;
  items: Item[];
  count: number;
}

/** `queryKey` holds what is added to the operation's path to form the cache key. */
export interface QueryHookOptions<Answer, Data = Answer> {
  query?: Omit<UseQueryOptions<Answer, ApiError, Data>, 'queryKey' | 'queryFn'> & { queryKey?: QueryKey };
  request?: RequestOptions;
}

export interface MutationHookOptions<Answer, Variables = RequestConfig, Context = unknown> {
  mutation?: Omit<UseMutationOptions<Answer, ApiError, Variables, Context>, 'mutationFn'>;
  request?: RequestOptions;
}

export interface InfiniteQueryHookOptions<Page extends PagedResult<unknown>> {
  query?: Omit<
    UseInfiniteQueryOptions<Page, ApiError, InfiniteData<Page, number>, QueryKey, number>,
    'queryKey' | 'queryFn' | 'initialPageParam' | 'getNextPageParam' | 'getPreviousPageParam'
  > & { queryKey?: QueryKey };
  request?: RequestOptions;
  /** 10 unless given. */
  itemsPerPage?: number;
  /** Sends `skip` and `take` in the body instead of the query string. */
  paginationInBody?: boolean;
}
