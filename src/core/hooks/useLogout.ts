import { warn } from '@/core/errors/logError';
import { queryClient } from '@/core/http/queryClient';
import { clearAccounts } from '@/core/stores/accounts';
import { clearToken, clearTokenAndPin } from '@/core/stores/auth';
import { clearUserInfo } from '@/core/stores/userInfo';
import { push } from '@/platform/push';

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

/** `withPin` forgets the PIN too. */
function logout(withPin = false): void {
  sayFarewell();
  if (withPin) clearTokenAndPin();
  else clearToken();
  queryClient.removeQueries();
  clearUserInfo();
  clearAccounts();
  push.logout();
}

const ACTIONS = [logout] as const;

export const useLogout = () => ACTIONS;
