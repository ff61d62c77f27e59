import { queryClient } from '@/core/http/queryClient';
import { clearAccounts } from '@/core/stores/accounts';
import { clearToken, clearTokenAndPin } from '@/core/stores/auth';
import { clearUserInfo } from '@/core/stores/userInfo';
import { push } from '@/platform/push';

/** `withPin` forgets the PIN too. What belongs to a session, as the calls do, watches the token and goes with it. */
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
