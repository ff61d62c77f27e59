import type {
  InfiniteData,
  QueryKey,
  UseInfiniteQueryResult,
  UseMutationResult,
  UseQueryResult,
} from '@tanstack/react-query';
import type {
  ApiError,
  InfiniteQueryHookOptions,
  MutationHookOptions,
  PagedResult,
  QueryHookOptions,
  RequestOptions,
} from '@/core/http/types';
import type { OperationName, OperationTypes, operations } from './catalogue';
import type { IsPaged } from './operation';

type Scalar = string | number | boolean;
type Args<Name extends OperationName> = OperationTypes[Name]['args'];
type Params<Name extends OperationName> = OperationTypes[Name]['params'];
type Body<Name extends OperationName> = OperationTypes[Name]['body'];
type Answer<Name extends OperationName> = OperationTypes[Name]['answer'];
type Except<Name extends OperationName> = (typeof operations)[Name]['exceptions'];

type Call<Name extends OperationName> = (
  ...args: [...Args<Name>, options?: RequestOptions]
) => Promise<Answer<Name>>;

/**
 * An answer that depends on arguments needs them in its cache key, or one account is shown with another's
 * data. `queryKey: []` says that the answer is the same for all.
 */
type Keyed<Options extends { query?: unknown }> = Options & { query: { queryKey: QueryKey } };

/** A screen that does not know an id yet holds its query back by `enabled`. */
type NotYetKnown<Arguments extends unknown[]> = {
  [Place in keyof Arguments]: Arguments[Place] extends Scalar
    ? Arguments[Place] | undefined
    : Arguments[Place];
};

type QueryHook<Name extends OperationName> = <Data = Answer<Name>>(
  ...args: Args<Name> extends []
    ? [options?: QueryHookOptions<Answer<Name>, Data>]
    : [...NotYetKnown<Args<Name>>, options: Keyed<QueryHookOptions<Answer<Name>, Data>>]
) => UseQueryResult<Data, ApiError>;

/**
 * A mutation hands its variables on as they are. An operation that names no scalar still takes some from one
 * caller: the e-mail confirmation sends the address.
 */
type Variables<Name extends OperationName> = (keyof Params<Name> extends never
  ? { params?: Record<string, Scalar> }
  : { params: Params<Name> }) &
  (Body<Name> extends undefined ? { data?: undefined } : { data: Body<Name> });

type MutationHook<Name extends OperationName> = <Context = unknown>(
  options?: MutationHookOptions<Answer<Name>, Variables<Name>, Context>,
) => UseMutationResult<Answer<Name>, ApiError, Variables<Name>, Context>;

type Page<Name extends OperationName> =
  Answer<Name> extends PagedResult<unknown> ? Answer<Name> : PagedResult<unknown>;

type PagesHook<Name extends OperationName> = (
  ...args: Body<Name> extends undefined
    ? [body?: undefined, options?: InfiniteQueryHookOptions<Page<Name>>]
    : [body: Body<Name>, options: Keyed<InfiniteQueryHookOptions<Page<Name>>>]
) => UseInfiniteQueryResult<InfiniteData<Page<Name>, number>, ApiError>;

/** `get` and `delete` take an underscore, except in `getUrl` and `deleteUrl`. */
type Called<Own extends string> = Own extends 'get' | 'delete' ? `${Own}_` : Own;
type Hook<Own extends string> = `use${Capitalize<Called<Own>>}`;

type QueryName<Own extends string, Name extends OperationName> =
  Except<Name> extends { query: infer Other } ? Extract<Other, string> : `${Hook<Own>}Query`;
type MutationName<Own extends string, Name extends OperationName> =
  Except<Name> extends { mutation: false } ? never : `${Hook<Own>}Mutation`;
type PagesName<Own extends string, Name extends OperationName> =
  IsPaged<(typeof operations)[Name]> extends true ? `${Hook<Own>}InfiniteQuery` : never;

type Named<Prefix extends string, Own extends string> = Extract<`${Prefix}${Own}`, OperationName>;

type Url<Prefix extends string, Own extends string> = `/api.${Prefix}${Except<Named<Prefix, Own>> extends {
  path: infer Path extends string;
}
  ? Path
  : Own}`;

type Members<Prefix extends string, Own extends string> = {
  readonly [O in Own as `${O}Url`]: Url<Prefix, O>;
} & {
  readonly [O in Own as Called<O>]: Call<Named<Prefix, O>>;
} & {
  readonly [O in Own as QueryName<O, Named<Prefix, O>>]: QueryHook<Named<Prefix, O>>;
} & {
  readonly [O in Own as MutationName<O, Named<Prefix, O>>]: MutationHook<Named<Prefix, O>>;
} & {
  readonly [O in Own as PagesName<O, Named<Prefix, O>>]: PagesHook<Named<Prefix, O>>;
};

type Head<Names> = Names extends `${infer First}.${string}` ? First : never;
type Tail<Names, First extends string> = Names extends `${First}.${infer Rest}` ? Rest : never;

/** The members of the operations right under `Prefix`, and the namespaces below it. */
type Namespace<Prefix extends string, Names extends string> = Members<
  Prefix,
  Exclude<Names, `${string}.${string}`>
> & { readonly [First in Head<Names>]: Namespace<`${Prefix}${First}.`, Tail<Names, First>> };

export type Api = Namespace<'', OperationName>;
