import { api } from '@/api';

/** Whether the backend offers this person settings for their notifications. False until it has said so. */
export function useNotificationsEnabled(userId: number | undefined): boolean {
  const { data } = api.user.notification.group.user.settings.useIsEnabledQuery(userId, {
    query: { queryKey: [userId], enabled: userId !== undefined },
  });
  return data === true;
}
