import { randomBytes } from 'node:crypto';
import { type NewPerson, newPerson, type Person } from './people';

interface Mail {
  to: string;
  text: string;
}

/** The time that a review, an answer of the support or a payment takes. */
const SHORT_WHILE_MS = 8000;

/**
 * The data that all areas share. It is only in memory, so a restart of the preview resets it. An area keeps its own
 * data with `perWorld`.
 */
export class World {
  readonly people: Person[] = [];
  readonly sessions = new Map<string, Person>();
  /** All mails that were sent, the newest last. */
  readonly mails: Mail[] = [];
  onMail: (mail: Mail) => void = () => {};
  /** The address of the preview, for links that lead back to it. */
  address = '';
  maintenance = false;
  #lastId = 100_000;
  #timers = new Map<() => void, NodeJS.Timeout | undefined>();
  #isStopped = false;

  nextId() {
    this.#lastId += 1;
    return this.#lastId;
  }

  addPerson(given: NewPerson): Person {
    if (this.personBy(given.user.email)) throw new Error(`Two people have the address ${given.user.email}`);
    const person = newPerson(this, given);
    this.people.push(person);
    return person;
  }

  personBy(email: string) {
    return this.people.find(({ user }) => user.email.toLowerCase() === email.trim().toLowerCase());
  }

  /** Like `personBy`, but throws an error if nobody has the address. */
  person(email: string): Person {
    const person = this.personBy(email);
    if (!person) throw new Error(`Nobody has the address ${email}`);
    return person;
  }

  /** Opens a session and returns its token. */
  signIn(person: Person) {
    const token = randomBytes(16).toString('hex');
    this.sessions.set(token, person);
    return token;
  }

  /** Sends a mail. Codes that would come by text message are mailed too. */
  mail(to: string, text: string) {
    this.mails.push({ to, text });
    this.onMail({ to, text });
  }

  /** Calls `act` after a short while. */
  later(act: () => void, ms = SHORT_WHILE_MS) {
    const fire = () => {
      clearTimeout(this.#timers.get(fire));
      if (this.#timers.delete(fire)) act();
    };
    const fireByItself = () => {
      try {
        fire();
      } catch (error) {
        console.error(error);
      }
    };
    this.#timers.set(fire, this.#isStopped ? undefined : setTimeout(fireByItself, ms));
  }

  /**
   * Runs everything now that was scheduled with `later`. Actions that are scheduled meanwhile wait for the next
   * `passTime`.
   */
  passTime() {
    for (const fire of [...this.#timers.keys()]) fire();
  }

  /** From now on, only `passTime` runs what was scheduled with `later`. */
  stopTime() {
    this.#isStopped = true;
    for (const timer of this.#timers.values()) clearTimeout(timer);
  }
}
