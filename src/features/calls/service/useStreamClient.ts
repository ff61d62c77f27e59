import { useEffect, useSyncExternalStore } from 'react';
import { api } from '@/api';
import { warn } from '@/core/errors/logError';
import { useUserInfo } from '@/core/stores/userInfo';
import { appState } from '@/platform/app-state';
import type { CallClient } from '@/platform/calls';
import { obtainClient, useHeldClient } from './callClient';
import { bootstrapCallsPush } from './callPushes';
import { useIdentityAgain } from './initCalls';
import { type CallsUser, getUserWithToken, useCallsAuthentication } from './useCallsAuthentication';

const RECONNECT_MS = 15_000;

/** Returns the stored identity for calls if it belongs to the signed-in user. */
export function useUserWithToken(): CallsUser | undefined {
  const identity = getUserWithToken(useCallsAuthentication());
  const { data: fetched } = api.def.user.user.useGetCurrentUserInfoQuery();
  const stored = useUserInfo.use.user();
  const signedIn = fetched ?? stored;
  return signedIn && String(signedIn.id) === identity?.id ? identity : undefined;
}

const NEVER = () => () => {};

/** Maintains one client for the user's identity, and returns it while it is connected. */
export function useStreamClient({ enabled }: { enabled: boolean }): CallClient | null {
  useIdentityAgain();
  const user = useUserWithToken();
  const { id, name, token } = (enabled && user) || {};
  const held = useHeldClient((state) => (state.held?.id === id ? state.held : null));
  const state = useSyncExternalStore(held?.client.state.subscribe ?? NEVER, () =>
    held?.client.state.getState(),
  );
  const hasFailed = state?.status === 'failed';
  const mayBeReplaced = !state?.calls.length;
  const isOutdated = held?.token !== token;

  useEffect(() => {
    if (!id || !token || !mayBeReplaced || !(isOutdated || hasFailed)) return;
    let isWanted = true;
    const timer = setTimeout(
      () =>
        obtainClient({ id, name, token }, () => isWanted).catch((error) =>
          warn('[Calls] No client was made:', error),
        ),
      isOutdated ? 0 : RECONNECT_MS,
    );
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [id, name, token, mayBeReplaced, isOutdated, hasFailed]);

  const client = held && state?.status === 'connected' ? held.client : null;

  useEffect(() => {
    if (!client) return;
    const bootstrap = () =>
      void bootstrapCallsPush(client).catch((error) => warn('[Calls] Pushes were not set up:', error));
    bootstrap();
    // A failed registration is retried whenever the app goes to the background or returns from it.
    return appState.listen(bootstrap);
  }, [client]);

  return client;
}
