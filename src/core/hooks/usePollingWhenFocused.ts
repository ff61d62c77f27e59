import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useUserInfo } from '@/core/stores/userInfo';
import { appState } from '@/platform/app-state';

/** Asks at once and then in intervals, while the screen is in front of a fully registered person. */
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
      // An answer slower than the interval must still arrive.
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
