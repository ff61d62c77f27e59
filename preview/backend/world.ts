import { randomBytes } from 'node:crypto';
import { type NewPerson, newPerson, type Person } from './people';

export interface Mail {
  to: string;
  text: string;
}

/** How long a review, an answer of the support or a provider takes. */
const SHORT_WHILE_MS = 8000;

/** What all areas share, in memory: a restart of the preview begins anew. An area's own is kept `perWorld`. */
export class World {
  readonly people: Person[] = [];
  readonly sessions = new Map<string, Person>();
  /** All that were sent, the newest last. */
  readonly mails: Mail[] = [];
  onMail: (mail: Mail) => void = () => {};
  /** Where the preview is served, for addresses that lead back to it. */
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

  /** Somebody who is known to be there. */
  person(email: string): Person {
    const person = this.personBy(email);
    if (!person) throw new Error(`Nobody has the address ${email}`);
    return person;
  }

  /** Opens a session and gives its token. */
  signIn(person: Person) {
    const token = randomBytes(16).toString('hex');
    this.sessions.set(token, person);
    return token;
  }

  /** Also for what would come as a text message. */
  mail(to: string, text: string) {
    this.mails.push({ to, text });
    this.onMail({ to, text });
  }

  /** Does something after a short while. */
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

  /** Does now all that was left for later; what that leaves for later waits again. */
  passTime() {
    for (const fire of [...this.#timers.keys()]) fire();
  }

  /** From now on nothing happens by itself, only by `passTime`. */
  stopTime() {
    this.#isStopped = true;
    for (const timer of this.#timers.values()) clearTimeout(timer);
  }
}
