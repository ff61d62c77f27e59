import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { api, type GlobalNotification } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import { GLOBAL_NOTIFICATIONS, persistStorage } from '@/core/storage/persistStorage';
import { createSelectors } from './createSelectors';

type Notices = Pick<GlobalNotification, 'id'>[];

interface ClosedNotifications {
  /** Ids of the global notices that the user has dismissed. */
  closedNotifications: number[];
  setClosedNotifications(ids: number[]): void;
  clearClosedNotifications(): void;
  /** Forgets dismissed notices that the backend no longer lists. An empty list changes nothing. */
  clearOutdatedClosedNotifications(current?: Notices): void;
}

export const useClosedNotifications = createSelectors(
  create<ClosedNotifications>()(
    persist(
      (set) => ({
        closedNotifications: [],
        setClosedNotifications: (closedNotifications) => set({ closedNotifications }),
        clearClosedNotifications: () => {
          queryClient.removeQueries({ queryKey: [api.user.notification.global.getAllUrl] });
          set({ closedNotifications: [] });
        },
        clearOutdatedClosedNotifications: (current) => {
          if (!current?.length) return;
          set(({ closedNotifications }) => ({
            closedNotifications: closedNotifications.filter((id) =>
              current.some((notice) => notice.id === id),
            ),
          }));
        },
      }),
      { name: GLOBAL_NOTIFICATIONS, storage: createJSONStorage(() => persistStorage) },
    ),
  ),
);

export const setClosedNotifications = (ids: number[]) =>
  useClosedNotifications.getState().setClosedNotifications(ids);
export const clearClosedNotifications = () => useClosedNotifications.getState().clearClosedNotifications();
export const clearOutdatedClosedNotifications = (current?: Notices) =>
  useClosedNotifications.getState().clearOutdatedClosedNotifications(current);
