import type { Scalars } from './scalars';

/** The place of the JSON body among the arguments; what it holds is known to the compiler only. */
export type Body<Content> = 'body' & { readonly content?: () => Content };

export const body = <Content = unknown>() => 'body' as Body<Content>;

export type Argument = keyof Scalars | Body<unknown>;

/** Where an operation's members depart from the rules. */
export interface Exceptions {
  /** The last part of its wire path, when the members are not named after it. */
  path?: string;
  /** The query hook's own name, or none. */
  query?: string | false;
  mutation?: false;
  /** A list whose direct call takes its page in the body. */
  paged?: true;
  /** Nothing is an answer too, and is read as `null`. For all others it is a failed read. */
  mayBeEmpty?: true;
  /** It only asks, though its name does not say so: it can be given up and asked anew. */
  reads?: true;
}

/** One operation: what it takes, in the server's order, and what it gives. */
export class Operation<
  Takes extends readonly Argument[] = readonly Argument[],
  Answer = unknown,
  Narrowed = unknown,
  Except extends Exceptions = Exceptions,
> {
  /** Known to the compiler only. */
  readonly types?: { answer: Answer; narrowed: Narrowed };

  constructor(
    readonly takes: Takes,
    readonly exceptions: Except,
  ) {}

  /** `Narrowed` gives scalars a closer type than their name has elsewhere. */
  gives<Gives, Closer = unknown>() {
    return this as unknown as Operation<Takes, Gives, Closer, Except>;
  }

  but<const Differs extends Exceptions>(exceptions: Differs) {
    return new Operation<Takes, Answer, Narrowed, Differs>(this.takes, exceptions);
  }
}

const NO_EXCEPTIONS = {};

export const takes = <const Takes extends readonly Argument[]>(...args: Takes) =>
  new Operation<Takes, unknown, unknown, typeof NO_EXCEPTIONS>(args, NO_EXCEPTIONS);

/** The operations of one service, by their dotted names. */
export type Catalogue = Record<string, Operation>;

/** `root` is where the service answers on the host; the main backend has none. */
export const wirePath = (name: string, { exceptions }: Operation, root = '') =>
  `${root}/api.${exceptions.path ? name.slice(0, name.lastIndexOf('.') + 1) + exceptions.path : name}`;

/** What only asks has the name of a question. All others may change something. */
export const isRead = (name: string, { exceptions }: Operation) =>
  exceptions.reads ?? /\.(get|tryGet|is|can|has)(?![a-z])[^.]*$/.test(name);

/** A list is paged when its scalars are exactly its page. */
export const isPaged = ({ takes, exceptions }: Operation) =>
  exceptions.paged ?? takes.filter((argument) => argument !== 'body').join() === 'skip,take';

export type IsPaged<Of extends Operation> = Of['exceptions'] extends { paged: true }
  ? true
  : Of['takes'] extends readonly ['skip', 'take', Body<unknown>?]
    ? true
    : false;

type Relabelled<Labelled extends [unknown], Type> = { [Place in keyof Labelled]: Type };

type ArgumentsOf<Takes, Narrowed> = Takes extends readonly [infer First, ...infer Rest]
  ? [
      ...(First extends Body<infer Content>
        ? [body: Content]
        : First extends keyof Scalars
          ? First extends keyof Narrowed
            ? Relabelled<Scalars[First], Narrowed[First]>
            : Scalars[First]
          : never),
      ...ArgumentsOf<Rest, Narrowed>,
    ]
  : [];

type BodyOf<Takes extends readonly unknown[]> = [Extract<Takes[number], Body<unknown>>] extends [never]
  ? undefined
  : Extract<Takes[number], Body<unknown>> extends Body<infer Content>
    ? Content
    : never;

type ScalarsOf<Takes extends readonly unknown[], Narrowed> = {
  [Name in Extract<Takes[number], keyof Scalars>]: Name extends keyof Narrowed
    ? Narrowed[Name]
    : Scalars[Name][0];
};

/** What may be undefined may be left out. */
type Loose<Values> = {
  [Name in keyof Values as undefined extends Values[Name] ? never : Name]: Values[Name];
} & {
  [Name in keyof Values as undefined extends Values[Name] ? Name : never]?: Values[Name];
};

/** An operation as the compiler sees it: the arguments of a call and the parts in which they travel. */
export type TypesOf<Of> =
  Of extends Operation<infer Takes, infer Answer, infer Narrowed, Exceptions>
    ? {
        args: ArgumentsOf<Takes, Narrowed>;
        params: Loose<ScalarsOf<Takes, Narrowed>>;
        body: BodyOf<Takes>;
        answer: Answer;
      }
    : never;
