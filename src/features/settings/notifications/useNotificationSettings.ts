import Toast from 'react-native-toast-message';
import {
  api,
  type NotificationGroupFlags,
  type NotificationGroupSettings,
  type NotificationLanguageSettings,
} from '@/api';
import { useAction } from '@/core/hooks';
import { queryClient } from '@/core/http/queryClient';
import { getSession } from '@/core/stores/auth';
import { showToastMessage } from '@/core/utils';
import { translate } from '@/i18n';

const groupsApi = api.user.notification.group.user.settings;
const languagesApi = api.user.notification.languages.settings;

export type ChannelFlag = Extract<keyof NotificationGroupFlags, `${string}Disabled`>;
export type ChannelLanguage = keyof NotificationLanguageSettings;

interface Change<Data> {
  queryKey: unknown[];
  apply: (data: Data) => Data;
  read: () => Promise<Data>;
  send: (changed: Data) => Promise<unknown>;
}

/**
 * Shows a change before the backend has accepted it, and reverts the change if the request fails. The request replaces
 * a whole record, of which another device may have changed the rest, so the record is read just before.
 */
async function changeAhead<Data>({ queryKey, apply, read, send }: Change<Data>) {
  const session = getSession();
  Toast.hide();
  // The response of a pending request does not contain the change and would overwrite it.
  await queryClient.cancelQueries({ queryKey });
  const before = queryClient.getQueryData<Data>(queryKey);
  if (before !== undefined) queryClient.setQueryData(queryKey, apply(before));
  try {
    await send(apply(await read()));
  } catch (failure) {
    if (session === getSession()) queryClient.setQueryData(queryKey, before);
    throw failure;
  }
}

const tellChanged = () =>
  showToastMessage({ type: 'success', title: translate('settings:notificationsSettings.changedMessage') });

/** Returns the notification groups, and the action that switches one of them in one channel. */
export function useNotificationGroups(userId: number) {
  const queryKey = [groupsApi.getUrl, userId];
  const toggle = useAction({
    name: 'NotificationsSettingsScreen - handleChangeValue',
    key: userId,
    perform: ({ notificationGroupId: id, ...shown }: NotificationGroupSettings, flag: ChannelFlag) =>
      changeAhead<NotificationGroupSettings[]>({
        queryKey,
        apply: (groups) =>
          groups.map((group) =>
            group.notificationGroupId === id ? { ...group, [flag]: !shown[flag] } : group,
          ),
        read: () => groupsApi.get_(userId),
        send: async (groups) => {
          const group = groups.find(({ notificationGroupId }) => notificationGroupId === id);
          if (!group) throw new Error('The notification group no longer exists');
          const { userId, emailDisabled, memberAreaDisabled, pushDisabled } = group;
          await groupsApi.update({
            userId,
            notificationGroupId: id,
            emailDisabled,
            memberAreaDisabled,
            pushDisabled,
          });
        },
      }),
    invalidates: [groupsApi.getUrl],
    onSuccess: tellChanged,
  });
  const groups = groupsApi.useGet_Query(userId, {
    // No fetch may start during the change either, for example when the screen is opened again.
    query: { queryKey: [userId], staleTime: 0, enabled: !toggle.isBusy },
  });
  return { groups, toggle };
}

/** Returns the record with the languages of all channels, and the action that changes one of them. */
export function useNotificationLanguages() {
  const choose = useAction({
    name: 'NotificationsLanguagesSelection',
    key: 'record',
    perform: (channel: ChannelLanguage, languageId: number) =>
      changeAhead<NotificationLanguageSettings | null>({
        queryKey: [languagesApi.tryGetUrl],
        apply: (languages) => ({ ...languages, [channel]: languageId }),
        read: () => languagesApi.tryGet(),
        send: (languages) => languagesApi.update(languages ?? {}),
      }),
    invalidates: [languagesApi.tryGetUrl],
    onSuccess: tellChanged,
  });
  const record = languagesApi.useTryGetQuery({ query: { enabled: !choose.isBusy } });
  return { record, choose };
}
