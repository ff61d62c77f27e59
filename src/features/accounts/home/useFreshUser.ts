import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { api } from '@/api';
import { setUser } from '@/core/stores/userInfo';
import { setAnalyticsUserId } from '@/core/utils';

/** Keeps the signed-in person's record up to date: it is asked for each time the screen comes to the front. */
export function useFreshUser(): void {
  const { data: user, refetch } = api.def.user.user.useGetCurrentUserInfoQuery();

  useFocusEffect(
    useCallback(() => {
      refetch({ cancelRefetch: false });
    }, [refetch]),
  );

  useEffect(() => {
    if (!user) return;
    setUser(user);
    setAnalyticsUserId(String(user.id));
  }, [user]);
}
