import { api } from '@/api';
import { logError } from '@/core/errors/logError';

/** Tells the backend's side of the calls that this person is there now, if calls are for them. Never fails. */
export async function syncCallsUser(): Promise<void> {
  try {
    const { featureRights } = await api.user.rights.get_();
    if (featureRights.allowCalls) await api.user.mobile.calls.syncUserAsync();
  } catch (error) {
    logError({ namespace: 'syncCallsUser', errorObject: error });
  }
}
