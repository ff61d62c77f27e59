import type { Scalars } from './scalars';

/** Marks the position of the JSON body among the arguments. The type of the content exists for the compiler only. */
type Body<Content> = 'body' & { readonly content?: () => Content };

export const body = <Content = unknown>() => 'body' as Body<Content>;

type Argument = keyof Scalars | Body<unknown>;

/** How an operation differs from the rules for most operations. */
interface Exceptions {
  /** The last part of the path, if it differs from the last part of the name. */
  path?: string;
  /** The name of the query hook. `false` if there is none. */
  query?: string | false;
  mutation?: false;
  /** The operation is a paged list, although its direct call takes the page in the body. */
  paged?: true;
  /** An empty response is valid and is read as `null`. For all other operations it is a failure. */
  mayBeEmpty?: true;
  /**
   * The operation only reads, although its name does not start like that of a read. Its request can therefore be
   * cancelled and retried.
   */
  reads?: true;
  /**
   * A payment or a transfer changes the response, for example a balance or a history. Every action that moves money
   * refetches it. A list that a refetch returns to its top has no mark, because the user may be in the middle of it.
   */
  changesWithMoney?: true;
  /**
   * The backend refuses the operation to users who have not completed their registration. Its query hook stays
   * disabled for them.
   */
  refusedToPreRegistered?: true;
}

/** An operation with its arguments, in the order of the server, and the type of its response. */
export class Operation<
  Takes extends readonly Argument[] = readonly Argument[],
  ResponseData = unknown,
  Narrowed = unknown,
  Except extends Exceptions = Exceptions,
> {
  /** Exists for the compiler only. */
  readonly types?: { response: ResponseData; narrowed: Narrowed };

  constructor(
    readonly takes: Takes,
    readonly exceptions: Except,
  ) {}

  /** Sets the type of the response. `Closer` narrows the types of scalar arguments for this operation. */
  gives<Gives, Closer = unknown>() {
    return this as unknown as Operation<Takes, Gives, Closer, Except>;
  }

  but<const Differs extends Exceptions>(exceptions: Differs) {
    return new Operation<Takes, ResponseData, Narrowed, Differs>(this.takes, exceptions);
  }
}

const NO_EXCEPTIONS = {};

export const takes = <const Takes extends readonly Argument[]>(...args: Takes) =>
  new Operation<Takes, unknown, unknown, typeof NO_EXCEPTIONS>(args, NO_EXCEPTIONS);

/** The operations of one service by their names. */
export type Catalogue = Record<string, Operation>;

/**
 * Returns the path of an operation. `root` is the path of its service on the host, which is empty for the main
 * backend.
 */
export const wirePath = (name: string, { exceptions }: Operation, root = '') =>
  `${root}/api.${exceptions.path ? name.slice(0, name.lastIndexOf('.') + 1) + exceptions.path : name}`;

/**
 * Whether an operation only reads, which usually follows from its name. All other operations may change something.
 */
export const isRead = (name: string, { exceptions }: Operation) =>
  exceptions.reads ?? /\.(get|tryGet|is|can|has)(?![a-z])[^.]*$/.test(name);

/** A list is paged if its only scalars are `skip` and `take`. */
export const isPaged = ({ takes, exceptions }: Operation) =>
  exceptions.paged ?? takes.filter((argument) => argument !== 'body').join() === 'skip,take';

export type IsPaged<Of extends Operation> = Of['exceptions'] extends { paged: true }
  ? true
  : Of['takes'] extends readonly ['skip', 'take', Body<unknown>?]
    ? true
    : false;

type Relabelled<Labelled extends [unknown], Type> = { [Index in keyof Labelled]: Type };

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

/** Makes the members optional that can be `undefined`. */
type Loose<Values> = {
  [Name in keyof Values as undefined extends Values[Name] ? never : Name]: Values[Name];
} & {
  [Name in keyof Values as undefined extends Values[Name] ? Name : never]?: Values[Name];
};

/**
 * The types of an operation: the arguments of a direct call, and the query parameters and body in which they are
 * sent.
 */
export type TypesOf<Of> =
  Of extends Operation<infer Takes, infer ResponseData, infer Narrowed, Exceptions>
    ? {
        args: ArgumentsOf<Takes, Narrowed>;
        params: Loose<ScalarsOf<Takes, Narrowed>>;
        body: BodyOf<Takes>;
        response: ResponseData;
      }
    : never;
