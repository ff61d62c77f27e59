import { queryOptions, useQuery } from '@tanstack/react-query';
import { api } from '@/api';
import { logError, warn } from '@/core/errors/logError';
import { queryClient } from '@/core/http/queryClient';
import { getSession } from '@/core/stores/auth';
import { callService } from '@/platform/calls';
import { microphone } from '@/platform/microphone';
import type { MicrophonePermission } from '@/platform/microphone/types';
import { unsubscribeCallsPush } from './callPushes';
import { getUserId, getUserWithToken, signIn } from './useCallsAuthentication';

/** From the cache when the answer is there, however old. */
const ask = <Answer>(path: string, call: () => Promise<Answer>) =>
  queryClient.ensureQueryData({ queryKey: [path], queryFn: call });

async function syncCallsToken(): Promise<void> {
  // The person may have logged out since.
  const session = getSession();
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

/** Whether the person has an identity for calls. It is made once a session, which ends with the cache. */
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

/** Makes the person known at the video-call service. Never fails. */
export async function initCalls(): Promise<void> {
  await queryClient.fetchQuery(identity()).catch((error) => warn('[Calls] Init failed:', error));
}

/** While it stands, an identity that could not be had is asked for again as every failed read is. */
export const useIdentityAgain = () =>
  useQuery({ ...identity(), enabled: ({ state }) => state.status === 'error' });

/** Tells the backend's side of the calls that this person is there now, if calls are for them. Never fails. */
export async function syncCallsUser(): Promise<void> {
  try {
    const { featureRights } = await api.user.rights.get_();
    if (featureRights?.allowCalls) await api.user.mobile.calls.syncUserAsync();
  } catch (error) {
    logError({ namespace: 'syncCallsUser', errorObject: error });
  }
}

/** Asks for a headset's as well; calls do without one. */
export async function requestMicrophonePermission(): Promise<MicrophonePermission> {
  const answer = await microphone.requestPermission();
  if (answer === 'granted')
    await callService
      .requestHeadset()
      .catch((error) => warn('[Calls] The headset was not asked for:', error));
  return answer;
}
