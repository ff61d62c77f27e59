import { queryClient } from '@/core/http/queryClient';
import { clearAccounts } from '@/core/stores/accounts';
import { clearToken, clearTokenAndPin } from '@/core/stores/auth';
import { clearUserInfo } from '@/core/stores/userInfo';
import { push } from '@/platform/push';
import { sayFarewell } from './beforeLogout';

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
