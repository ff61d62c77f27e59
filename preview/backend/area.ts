import type { PagedResult } from '@/core/http/types';
import type { NewPerson, Person } from './people';
import type { OperationName, Operations } from './services';
import type { World } from './world';

/** All that one part of the product adds to the backend. */
export interface Area {
  handlers?: Handlers;
  /** What the app fetches by GET from an operation's address: pictures and documents. */
  resources?: Resources;
  /** Stand-ins for the pages of others, by path; one that ends with "*" takes all that begin alike. */
  pages?: Record<
    `/${'outside' | 'payment-processing'}/${string}`,
    (visit: Visit) => Resource | Promise<Resource>
  >;
  /** Settings of the app that lead to the stand-ins, from the preview's address. */
  settings?: Record<string, (address: string) => string>;
  /** Who can sign in from the start, to try this area. */
  people?: NewPerson[];
  /** Runs in each new world, when the people of all areas are there. */
  seed?(world: World): void;
}

/** One call of an operation. Scalars arrive as texts, as they stand in the address. */
export interface Call<Name extends OperationName> {
  params: { [Param in keyof Operations[Name]['params']]: string };
  body: Operations[Name]['body'];
  world: World;
  /** Who is signed in; without a session the call is refused as expired. */
  readonly person: Person;
  /** A header of the request, by its name in lower case. */
  header(name: string): string | undefined;
  /** Puts a session token into the answer's header, which signs the caller in. */
  renewToken(token: string): void;
}

export interface Visit {
  path: string;
  /** Of the address and of a posted form. */
  params: Record<string, string | undefined>;
  world: World;
}

/** A picture, a document or a page. */
export interface Resource {
  type: string;
  data: string | Uint8Array;
  headers?: Record<string, string>;
  status?: number;
}

/** A handler's answer that is no JSON: `new Bare('OK')`, `new Bare(bytes, 'application/pdf')`. */
export class Bare implements Resource {
  constructor(
    readonly data: string | Uint8Array,
    readonly type = 'text/plain; charset=utf-8',
    readonly headers?: Record<string, string>,
  ) {}
}

export type Answer<Name extends OperationName> = Operations[Name]['answer'] | Bare;

export type Handlers = {
  [Name in OperationName]?: (call: Call<Name>) => Answer<Name> | Promise<Answer<Name>>;
};

type Resources = { [Name in OperationName]?: (call: Call<Name>) => Resource | Promise<Resource> };

/** The page of a list that a call asks for, in its parameters or in its body. */
export function pageOf<Item>(
  items: readonly Item[],
  asked: { skip: string | number; take: string | number },
): PagedResult<Item> {
  const skip = Number(asked.skip);
  return { skip, items: items.slice(skip, skip + Number(asked.take)), count: items.length };
}

/** Whether a moment lies in the period that a call asks for. Either end may be open. */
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

/** An area's own state of each person, made when first asked for: `const ticketsOf = perPerson((): Ticket[] => [])`. */
export const perPerson = keptBy<Person>();

/** Likewise for what belongs to nobody. */
export const perWorld = keptBy<World>();
