import type { OperationName, OperationTypes } from '@/api/catalogue';
import type { Person } from './people';
import type { World } from './world';

/** One call of an operation. Scalars arrive as texts, as they stand in the address. */
export interface Call<Name extends OperationName> {
  params: { [Param in keyof OperationTypes[Name]['params']]: string };
  body: OperationTypes[Name]['body'];
  world: World;
  /** Who is signed in; without a session the call is refused as expired. */
  readonly person: Person;
  /** A header of the request, by its name in lower case. */
  header(name: string): string | undefined;
  /** Puts a session token into the answer's header, which signs the caller in. */
  renewToken(token: string): void;
}

type Answer<Name extends OperationName> = OperationTypes[Name]['answer'];

/** What the backend answers, by operation. */
export type Handlers = {
  [Name in OperationName]?: (call: Call<Name>) => Answer<Name> | Promise<Answer<Name>>;
};

/** A picture or a document, which the app fetches by its address. */
export interface Resource {
  type: string;
  data: string | Uint8Array;
  headers?: Record<string, string>;
}

export type Resources = {
  [Name in OperationName]?: (call: Pick<Call<Name>, 'params' | 'world' | 'person' | 'header'>) => Resource;
};
