import type { PagedResult } from '@/core/http/types';
import type { NewPerson, Person } from './people';
import type { OperationName, Operations } from './services';
import type { World } from './world';

/** Everything that one area of the product adds to the backend. */
export interface Area {
  handlers?: Handlers;
  /** The pictures and documents that the app fetches by GET from an operation's address. */
  resources?: Resources;
  /**
   * Stand-ins for everything that lies outside the app and its operations, such as a provider's page, by path. A path
   * that ends with "*" matches all paths with the same beginning.
   */
  pages?: Record<
    `/${'outside' | 'payment-processing'}/${string}`,
    (visit: Visit) => Resource | Promise<Resource>
  >;
  /** Settings that lead the app to the stand-ins. Each function receives the preview's address. */
  settings?: Record<string, (address: string) => string>;
  /** People who can sign in from the start, to try this area. */
  people?: NewPerson[];
  /** Runs in each new world, after the people of all areas have been added. */
  seed?(world: World): void;
}

/** A request to an operation. All `params` are strings, because they come from the address. */
export interface Call<Name extends OperationName> {
  params: { [Param in keyof Operations[Name]['params']]: string };
  body: Operations[Name]['body'];
  world: World;
  /** The signed-in person. Without a valid session, reading this property throws a `Refusal` with status 401. */
  readonly person: Person;
  /** Returns a header of the request. The name is in lower case. */
  header(name: string): string | undefined;
  /** Adds a session token to the response's headers, which signs the caller in. */
  renewToken(token: string): void;
}

export interface Visit {
  path: string;
  /** The parameters of the address and the fields of a posted form. */
  params: Record<string, string | undefined>;
  world: World;
}

/** A response of any type: JSON, a picture, a document or a page. */
export interface Resource {
  type: string;
  data: string | Uint8Array;
  headers?: Record<string, string>;
  status?: number;
}

/** A handler returns a `Bare` if its response is not JSON: `new Bare('OK')`, `new Bare(bytes, 'application/pdf')`. */
export class Bare implements Resource {
  constructor(
    readonly data: string | Uint8Array,
    readonly type = 'text/plain; charset=utf-8',
    readonly headers?: Record<string, string>,
  ) {}
}

export type ResponseOf<Name extends OperationName> = Operations[Name]['response'] | Bare;

export type Handlers = {
  [Name in OperationName]?: (call: Call<Name>) => ResponseOf<Name> | Promise<ResponseOf<Name>>;
};

type Resources = { [Name in OperationName]?: (call: Call<Name>) => Resource | Promise<Resource> };

/** Returns one page of a list. `skip` and `take` are strings in a request's parameters and numbers in its body. */
export function pageOf<Item>(
  items: readonly Item[],
  asked: { skip: string | number; take: string | number },
): PagedResult<Item> {
  const skip = Number(asked.skip);
  return { skip, items: items.slice(skip, skip + Number(asked.take)), count: items.length };
}

/** Returns whether a moment lies between `from` and `to`. Either end may be missing. */
export const isWithin = (moment: string, from?: string, to?: string) =>
  (!from || moment >= from) && (!to || moment <= to);

const keptBy =
  <Owner extends object>() =>
  <State extends object>(make: (owner: Owner) => State) => {
    const states = new WeakMap<Owner, State>();
    return (owner: Owner): State => {
      const state = states.get(owner) ?? make(owner);
      states.set(owner, state);
      return state;
    };
  };

/**
 * Keeps an area's own state for each person, and creates it on first use:
 * `const ticketsOf = perPerson((): Ticket[] => [])`
 */
export const perPerson = keptBy<Person>();

/** Like `perPerson`, for state that belongs to no single person. */
export const perWorld = keptBy<World>();
