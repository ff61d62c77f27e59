import { Bare, type Call, type ResponseOf } from './area';
import { Refusal } from './refusal';
import type { OperationName } from './services';

/** Makes the server break off the connection. */
export class LostConnection extends Error {}

export const MAINTENANCE_PAGE = '<html><head><title>Brimora Under Maintenance</title></head></html>';

type StandIn = (handle: () => unknown) => unknown;

const throws = (error: Error) => () => {
  throw error;
};

const FAILURES = {
  refusal: throws(new Refusal('Refused', 'The backend says no')),
  502: throws(new Refusal('BadGateway', '', 502)),
  lost: throws(new LostConnection()),
  /** The backend handles the request, but the app never receives the response. */
  lostAnswer: async (handle) => {
    await handle();
    throw new LostConnection();
  },
  page: () => new Bare(MAINTENANCE_PAGE, 'text/html; charset=utf-8'),
} satisfies Record<string, StandIn>;

type Received<Name extends OperationName> = Pick<Call<Name>, 'params' | 'body'>;

interface Times {
  /**
   * Applies to the next request only. After a lost connection or a 502, the app retries a read automatically, and the
   * retry succeeds.
   */
  once?: boolean;
}

type Rule<Does> = Times & { name: OperationName; does: Does };

/** Rules apply until they are undone, and the newest rule comes first. */
class Rules<Does> {
  #rules: Rule<Does>[] = [];

  add(rule: Rule<Does>) {
    this.#rules.unshift(rule);
    return () => this.#remove(rule);
  }

  take(name: OperationName) {
    const rule = this.#rules.find((one) => one.name === name);
    if (rule?.once) this.#remove(rule);
    return rule?.does;
  }

  #remove(rule: Rule<Does>) {
    this.#rules = this.#rules.filter((one) => one !== rule);
  }
}

const RECEIVED_WITHIN_MS = 30_000;

/** Changes how operations respond in a journey, and records the requests that they receive. */
export class Script {
  #standIns = new Rules<StandIn>();
  #holds = new Rules<Promise<void>>();
  #requests: { name: OperationName; request: unknown }[] = [];

  /** Makes an operation fail. Returns a function that undoes this. */
  fail(name: OperationName, how: keyof typeof FAILURES | Refusal = 'refusal', times?: Times) {
    return this.#standIns.add({ name, does: how instanceof Refusal ? throws(how) : FAILURES[how], ...times });
  }

  /** Makes an operation return `response`. Returns a function that undoes this. */
  answer<Name extends OperationName>(name: Name, response: ResponseOf<Name> | null, times?: Times) {
    return this.#standIns.add({ name, does: () => response, ...times });
  }

  /** Holds an operation's requests back before they are handled. Returns a function that releases them. */
  hold(name: OperationName, times?: Times) {
    let release = () => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    const undo = this.#holds.add({ name, does: released, ...times });
    return () => {
      undo();
      release();
    };
  }

  /** Returns all requests to an operation so far, even those that failed or are still held, the newest last. */
  requests<Name extends OperationName>(name: Name) {
    return this.#requests.filter((one) => one.name === name).map(({ request }) => request as Received<Name>);
  }

  /** Waits for an operation's first request, or for a later one. */
  async received<Name extends OperationName>(name: Name, ordinal = 1): Promise<Received<Name>> {
    for (const end = Date.now() + RECEIVED_WITHIN_MS; Date.now() < end; ) {
      const request = this.requests(name)[ordinal - 1];
      if (request) return request;
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
    throw new Error(`Request ${ordinal} to ${name} has not come`);
  }

  /** Handles a request to an operation. The backend calls this for each one. */
  async play(name: OperationName, request: { params: unknown; body: unknown }, handle: () => unknown) {
    // The record is a copy, because a handler may keep the body and change it.
    this.#requests.push({ name, request: JSON.parse(JSON.stringify(request)) });
    await this.#holds.take(name);
    const standIn = this.#standIns.take(name);
    return standIn ? standIn(handle) : handle();
  }
}
