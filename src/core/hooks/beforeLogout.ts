import { warn } from '@/core/errors/warn';

type Farewell = () => Promise<void>;

const farewells: Farewell[] = [];

/** For a feature that has something of its own to end when the person logs out. */
export const beforeLogout = (farewell: Farewell) => {
  farewells.push(farewell);
};

/** Starts them all; the logout waits for none. */
export function sayFarewell(): void {
  for (const farewell of farewells) {
    // One that fails at once must not stop the logout either.
    const end = async () => farewell();
    end().catch((error) => warn('A feature did not end with the session:', error));
  }
}
