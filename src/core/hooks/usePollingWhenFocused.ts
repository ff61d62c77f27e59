import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';
import { api } from '@/api';
import { type Answered, isLongList, queryClient } from '@/core/http/queryClient';
import { useUserInfo } from '@/core/stores/userInfo';
import { appState } from '@/platform/app-state';

const BALANCES_EVERY_MS = 15_000;
const ONE_MINUTE = 60_000;

/**
 * Calls `refetch` at once and then at intervals, as long as the screen has the focus, the app is active and the user
 * has completed the registration.
 */
export function usePollingWhenFocused(
  refetch: (options: { cancelRefetch: boolean }) => unknown,
  skipRefetch: boolean,
  intervalTime: number,
): void {
  const user = useUserInfo((state) => state.user);

  useFocusEffect(
    useCallback(() => {
      if (skipRefetch || !user || user.preRegistration) return;
      let timer: ReturnType<typeof setInterval> | undefined;
      // Keeps a pending request, because a response that takes longer than the interval would otherwise never arrive.
      const ask = () => refetch({ cancelRefetch: false });
      const follow = (state: string) => {
        clearInterval(timer);
        if (state !== 'active') return;
        ask();
        timer = setInterval(ask, intervalTime);
      };
      follow(appState.current);
      const stopListening = appState.listen(follow);
      return () => {
        clearInterval(timer);
        stopListening();
      };
    }, [refetch, skipRefetch, user, intervalTime]),
  );
}

export function useGetWalletWithIntervalWhenFocused(skipRefetch = false, intervalTime = BALANCES_EVERY_MS) {
  const query = api.user.wallet.useGetAllQuery({ query: { enabled: false } });
  usePollingWhenFocused(query.refetch, skipRefetch, intervalTime);
  return query;
}

const LIVE_FIGURES = [api.user.meta.account.getInvestorMetaAccountsInfoUrl];

export function useGetMetaAccountsWithIntervalWhenFocused(
  skipRefetch = false,
  intervalTime = BALANCES_EVERY_MS,
) {
  const query = api.user.meta.account.useGetAllQuery({ query: { enabled: false } });
  const { refetch } = query;

  const askForAll = useCallback(
    async (options: { cancelRefetch: boolean }) => {
      const { data: accounts } = await refetch(options);
      // The live figures replace those of the account list, so they must not be older.
      if (accounts?.some(({ isInvestor }) => isInvestor)) {
        queryClient.invalidateQueries({ queryKey: LIVE_FIGURES }, options);
      }
    },
    [refetch],
  );
  usePollingWhenFocused(askForAll, skipRefetch, intervalTime);
  return query;
}

/**
 * Options for the query of a list of payments or orders. The backend may add or change one long after the user has made
 * it, so the list is refetched as often as the balances, while its screen has the focus.
 */
export function useListPolling() {
  const isFocused = useIsFocused();
  return {
    staleTime: 0,
    refetchInterval: ({ state }: { state: Answered['state'] & { fetchMeta: unknown } }) => {
      // Each refetch also repeats the request for a further page that has failed.
      const hasFailedToLoadMore = state.status === 'error' && !!state.fetchMeta;
      const pause = hasFailedToLoadMore ? ONE_MINUTE : BALANCES_EVERY_MS;
      return isFocused && !isLongList(state.data) && pause;
    },
  };
}
