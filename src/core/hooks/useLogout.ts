import { queryClient } from '@/core/http/queryClient';
import { clearAccounts } from '@/core/stores/accounts';
import { clearToken, clearTokenAndPin } from '@/core/stores/auth';
import { clearUserInfo } from '@/core/stores/userInfo';
import { push } from '@/platform/push';

/**
 * `withPin` also clears the PIN. Features that depend on the session, such as the calls, watch the session token and
 * stop on their own.
 */
function logout(withPin = false): void {
  if (withPin) clearTokenAndPin();
  else clearToken();
  queryClient.removeQueries();
  clearUserInfo();
  clearAccounts();
  push.logout();
}

const ACTIONS = [logout] as const;

export const useLogout = () => ACTIONS;
