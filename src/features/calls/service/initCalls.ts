import { api } from '@/api';
import { logError, warn } from '@/core/errors/logError';
import { queryClient } from '@/core/http/queryClient';
import { getSession } from '@/core/stores/auth';
import { microphone } from '@/platform/microphone';
import { unsubscribeCallsPush } from './callPushes';
import { getUserId, getUserWithToken, signIn } from './useCallsAuthentication';

/** The session whose person has an identity for calls, or is getting one. */
let startedFor: number | null = null;

/** From the cache when the answer is there, however old. */
const ask = <Answer>(path: string, call: () => Promise<Answer>) =>
  queryClient.ensureQueryData({ queryKey: [path], queryFn: call });

async function syncCallsToken(session: number): Promise<void> {
  // The person may have logged out since.
  const isOver = () => session !== getSession();

  const { getCurrentUserInfoUrl, getCurrentUserInfo } = api.def.user.user;
  const { id, firstName, lastName } = await ask(getCurrentUserInfoUrl, () => getCurrentUserInfo());
  if (isOver()) return;
  // Nobody may call or be called as the person before, however that one's session has ended.
  const userId = getUserId();
  if (userId && userId !== String(id)) unsubscribeCallsPush();

  const { getUrl, get_ } = api.user.rights;
  const { featureRights } = await ask(getUrl, () => get_());
  if (isOver() || !featureRights?.allowCalls) return;
  const { token } = await api.user.mobile.calls.generateToken();
  const name = [firstName, lastName].filter(Boolean).join(' ').trim();
  if (!isOver()) signIn(String(id), name || String(id), token);
}

/** Makes the person known at the video-call service, once a session. Never fails; a failure is made up for next time. */
export async function initCalls(): Promise<void> {
  const session = getSession();
  if (startedFor === session) return;
  startedFor = session;
  try {
    await syncCallsToken(session);
    if (!getUserWithToken()) startedFor = null;
  } catch (error) {
    startedFor = null;
    warn('[Calls] Init failed:', error);
  }
}

/** Tells the backend's side of the calls that this person is there now, if calls are for them. Never fails. */
export async function syncCallsUser(): Promise<void> {
  try {
    const { featureRights } = await api.user.rights.get_();
    if (featureRights?.allowCalls) await api.user.mobile.calls.syncUserAsync();
  } catch (error) {
    logError({ namespace: 'syncCallsUser', errorObject: error });
  }
}

export const requestMicrophonePermission = () => microphone.requestPermission();
