import type {
  InfiniteData,
  QueryKey,
  UseInfiniteQueryOptions,
  UseMutationOptions,
  UseQueryOptions,
} from '@tanstack/react-query';
import type { AxiosError, AxiosRequestConfig } from 'axios';

/** The content of one request. `params` are sent in the query string and `data` as the JSON body. */
export type RequestConfig = AxiosRequestConfig;

/** Further options that a caller can set for a request, such as a `timeout`. */
export type RequestOptions = Omit<AxiosRequestConfig, 'url' | 'method' | 'params' | 'data'>;

/** The body of a refusal, the text of a 502, or the error of the HTTP client if no response arrived. */
export type ApiError = ApiFailure | '502 Bad Gateway' | AxiosError;

export interface ApiFailure {
  type?: string;
  data?: { message?: string };
}

/** One page of a list. `skip` is the index of its first item and `count` the length of the whole list. */
export interface PagedResult<Item> {
  skip: number;
  items: Item[];
  count: number;
}

/** `queryKey` is appended to the path of the operation to form the cache key. */
export interface QueryHookOptions<ResponseData, Data = ResponseData> {
  query?: Omit<UseQueryOptions<ResponseData, ApiError, Data>, 'queryKey' | 'queryFn'> & {
    queryKey?: QueryKey;
  };
  request?: RequestOptions;
}

export interface MutationHookOptions<ResponseData, Variables = RequestConfig, Context = unknown> {
  mutation?: Omit<UseMutationOptions<ResponseData, ApiError, Variables, Context>, 'mutationFn'>;
  request?: RequestOptions;
}

export interface InfiniteQueryHookOptions<Page extends PagedResult<unknown>> {
  query?: Omit<
    UseInfiniteQueryOptions<Page, ApiError, InfiniteData<Page, number>, QueryKey, number>,
    'queryKey' | 'queryFn' | 'initialPageParam' | 'getNextPageParam'
  > & { queryKey?: QueryKey };
  request?: RequestOptions;
  /** Default: 10. */
  itemsPerPage?: number;
  /** Sends `skip` and `take` in the body instead of the query string. */
  paginationInBody?: boolean;
}
