import { api } from '@/api';

/** Returns whether the backend offers notification settings to this user. `false` until the response has arrived. */
export function useNotificationsEnabled(userId: number | undefined): boolean {
  const { data } = api.user.notification.group.user.settings.useIsEnabledQuery(userId, {
    query: { queryKey: [userId], enabled: userId !== undefined },
  });
  return data === true;
}
