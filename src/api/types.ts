import type { QueryKey, UseMutationResult, UseQueryResult } from '@tanstack/react-query';
import type {
  ApiError,
  InfiniteQueryHookOptions,
  MutationHookOptions,
  PagedResult,
  QueryHookOptions,
  RequestOptions,
} from '@/core/http/types';
import type { PagesQuery } from '@/core/http/useInfiniteQueryApi';
import type { Catalogue, IsPaged, Operation, TypesOf } from './operation';

type Scalar = string | number | boolean;
type Args<Of extends Operation> = TypesOf<Of>['args'];
type Params<Of extends Operation> = TypesOf<Of>['params'];
type Body<Of extends Operation> = TypesOf<Of>['body'];
type ResponseOf<Of extends Operation> = TypesOf<Of>['response'];

type Call<Of extends Operation> = (
  ...args: [...Args<Of>, options?: RequestOptions]
) => Promise<ResponseOf<Of>>;

/**
 * If a response depends on arguments, the cache key must contain them. Otherwise one account would be shown with the
 * data of another one. `queryKey: []` states that the response is always the same.
 */
type Keyed<Options extends { query?: unknown }> = Options & { query: { queryKey: QueryKey } };

/**
 * Allows `undefined` for scalars, because a screen that does not know an id yet disables its query with `enabled`.
 */
type NotYetKnown<Arguments extends unknown[]> = {
  [Index in keyof Arguments]: Arguments[Index] extends Scalar
    ? Arguments[Index] | undefined
    : Arguments[Index];
};

type QueryHook<Of extends Operation> = <Data = ResponseOf<Of>>(
  ...args: Args<Of> extends []
    ? [options?: QueryHookOptions<ResponseOf<Of>, Data>]
    : [...NotYetKnown<Args<Of>>, options: Keyed<QueryHookOptions<ResponseOf<Of>, Data>>]
) => UseQueryResult<Data, ApiError>;

/**
 * A mutation sends its variables unchanged. `params` is also allowed for an operation without scalars, because the
 * email confirmation sends the address in it.
 */
type Variables<Of extends Operation> = (keyof Params<Of> extends never
  ? { params?: Record<string, Scalar> }
  : { params: Params<Of> }) &
  (Body<Of> extends undefined ? { data?: undefined } : { data: Body<Of> });

type MutationHook<Of extends Operation> = <Context = unknown>(
  options?: MutationHookOptions<ResponseOf<Of>, Variables<Of>, Context>,
) => UseMutationResult<ResponseOf<Of>, ApiError, Variables<Of>, Context>;

type Page<Of extends Operation> =
  ResponseOf<Of> extends PagedResult<unknown> ? ResponseOf<Of> : PagedResult<unknown>;

/** The hook adds the page itself. */
type Unpaged<Filter> = Omit<Filter, 'skip' | 'take'> & { skip?: number; take?: number };

type PagesHook<Of extends Operation> = (
  ...args: Body<Of> extends undefined
    ? [body?: undefined, options?: InfiniteQueryHookOptions<Page<Of>>]
    : [body: Unpaged<Body<Of>>, options: Keyed<InfiniteQueryHookOptions<Page<Of>>>]
) => PagesQuery<Page<Of>>;

/** `get` and `delete` get an underscore, except in `getUrl` and `deleteUrl`. */
type Called<Own extends string> = Own extends 'get' | 'delete' ? `${Own}_` : Own;
type Hook<Own extends string> = `use${Capitalize<Called<Own>>}`;

type QueryName<Own extends string, Of extends Operation> = Of['exceptions'] extends { query: infer Other }
  ? Extract<Other, string>
  : `${Hook<Own>}Query`;
type MutationName<Own extends string, Of extends Operation> = Of['exceptions'] extends { mutation: false }
  ? never
  : `${Hook<Own>}Mutation`;
type PagesName<Own extends string, Of extends Operation> =
  IsPaged<Of> extends true ? `${Hook<Own>}InfiniteQuery` : never;

type Url<Path extends string, Own extends string, Of extends Operation> = `${Path}${Of['exceptions'] extends {
  path: infer Other extends string;
}
  ? Other
  : Own}`;

type Members<Operations extends Catalogue, Root extends string, Prefix extends string, Own extends string> = {
  readonly [O in Own as `${O}Url`]: Url<`${Root}/api.${Prefix}`, O, Operations[`${Prefix}${O}`]>;
} & {
  readonly [O in Own as Called<O>]: Call<Operations[`${Prefix}${O}`]>;
} & {
  readonly [O in Own as QueryName<O, Operations[`${Prefix}${O}`]>]: QueryHook<Operations[`${Prefix}${O}`]>;
} & {
  readonly [O in Own as MutationName<O, Operations[`${Prefix}${O}`]>]: MutationHook<
    Operations[`${Prefix}${O}`]
  >;
} & {
  readonly [O in Own as PagesName<O, Operations[`${Prefix}${O}`]>]: PagesHook<Operations[`${Prefix}${O}`]>;
};

type Head<Names> = Names extends `${infer First}.${string}` ? First : never;
type Tail<Names, First extends string> = Names extends `${First}.${infer Rest}` ? Rest : never;

/** The members of the operations directly below `Prefix`, and the namespaces below it. */
type Namespace<
  Operations extends Catalogue,
  Root extends string,
  Prefix extends string,
  Names extends string,
> = Members<Operations, Root, Prefix, Exclude<Names, `${string}.${string}`>> & {
  readonly [First in Head<Names>]: Namespace<Operations, Root, `${Prefix}${First}.`, Tail<Names, First>>;
};

export type Client<Operations extends Catalogue, Root extends string> = Namespace<
  Operations,
  Root,
  '',
  keyof Operations & string
>;
