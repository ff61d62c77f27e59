import { queryOptions, useQuery } from '@tanstack/react-query';
import { api } from '@/api';
import { logError, warn } from '@/core/errors/logError';
import { queryClient } from '@/core/http/queryClient';
import { getSession } from '@/core/stores/auth';
import { fullNameOf } from '@/core/utils';
import { callService } from '@/platform/calls';
import { microphone } from '@/platform/microphone';
import type { MicrophonePermission } from '@/platform/microphone/types';
import { plainStorage } from '@/platform/storage';
import { unsubscribeCallsPush } from './callPushes';
import { getUserId, getUserWithToken, signIn } from './useCallsAuthentication';

/** Returns the cached response, however old it is. A request is sent only if there is none. */
const ask = <Result>(path: string, call: () => Promise<Result>) =>
  queryClient.ensureQueryData({ queryKey: [path], queryFn: call });

async function syncCallsToken(): Promise<void> {
  // The user may log out while the requests are pending.
  const session = getSession();
  const isOver = () => session !== getSession();

  const { getCurrentUserInfoUrl, getCurrentUserInfo } = api.def.user.user;
  const user = await ask(getCurrentUserInfoUrl, () => getCurrentUserInfo());
  if (isOver()) return;
  // The stored identity may still be that of the previous user, whichever way their session ended. The new user must
  // not make or receive calls with it.
  const userId = getUserId();
  if (userId && userId !== String(user.id)) unsubscribeCallsPush();

  const { getUrl, get_ } = api.user.rights;
  const { featureRights } = await ask(getUrl, () => get_());
  if (isOver() || !featureRights?.allowCalls) return;
  const { token } = await api.user.mobile.calls.generateToken();
  const id = String(user.id);
  if (!isOver()) signIn(id, fullNameOf(user) || id, token);
}

/**
 * The query that creates the user's identity for calls, and returns whether there is one. The identity is created
 * once per session, because the cache is cleared when the session ends.
 */
const identity = () =>
  queryOptions({
    queryKey: [api.user.mobile.calls.generateTokenUrl],
    queryFn: async () => {
      await syncCallsToken();
      return Boolean(getUserWithToken());
    },
    staleTime: ({ state }) => (state.data ? 'static' : 0),
    gcTime: Number.POSITIVE_INFINITY,
    retry: false,
  });

/** Creates the user's identity at the call service. Never rejects. */
export async function initCalls(): Promise<void> {
  await queryClient.fetchQuery(identity()).catch((error) => warn('[Calls] Init failed:', error));
}

/** While the component is mounted, a failed creation of the identity is retried like every failed query. */
export const useIdentityAgain = () =>
  useQuery({ ...identity(), enabled: ({ state }) => state.status === 'error' });

/** Registers the user in the call module of the backend, if they have access to calls. Never rejects. */
export async function syncCallsUser(): Promise<void> {
  try {
    const { featureRights } = await api.user.rights.get_();
    if (featureRights?.allowCalls) await api.user.mobile.calls.syncUserAsync();
  } catch (error) {
    logError({ namespace: 'syncCallsUser', errorObject: error });
  }
}

const GRANTED_AT = 'microphone_granted_at';
const ONE_MONTH = 30 * 86_400_000;

/** Also requests the permission for wireless headsets. Calls work without that one. */
export async function requestMicrophonePermission(): Promise<MicrophonePermission> {
  const answer = await microphone.requestPermission();
  if (answer !== 'granted') return answer;
  plainStorage.set(GRANTED_AT, String(Date.now()));
  await callService.requestHeadset().catch((error) => warn('[Calls] The headset was not asked for:', error));
  return answer;
}

/**
 * Requests the microphone before the first call, and then at most once a month, because every call requests it as well.
 * A user who allows it "Only this time" would otherwise be asked at each start, and Android ends an app with such a
 * permission a minute after the user has left it.
 */
export async function requestMicrophoneEarly(): Promise<void> {
  const grantedAt = Number(plainStorage.get(GRANTED_AT) ?? 0);
  if (Math.abs(Date.now() - grantedAt) > ONE_MONTH) await requestMicrophonePermission();
}
