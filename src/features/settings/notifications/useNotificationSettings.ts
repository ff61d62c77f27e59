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

/** Shows a change before the backend has accepted it, and reverts the change if the request fails. */
async function showAhead<Data>(queryKey: unknown[], before: Data, after: Data, send: () => Promise<unknown>) {
  const session = getSession();
  Toast.hide();
  // The response of a pending request does not contain the change and would overwrite it.
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData(queryKey, after);
  try {
    await send();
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
    perform: async (group: NotificationGroupSettings, flag: ChannelFlag) => {
      const before = queryClient.getQueryData<NotificationGroupSettings[]>(queryKey);
      const changed = { ...group, [flag]: !group[flag] };
      const { userId, notificationGroupId, emailDisabled, memberAreaDisabled, pushDisabled } = changed;
      const after = before?.map((other) =>
        other.notificationGroupId === notificationGroupId ? changed : other,
      );
      await showAhead(queryKey, before, after, () =>
        groupsApi.update({ userId, notificationGroupId, emailDisabled, memberAreaDisabled, pushDisabled }),
      );
    },
    outdates: [groupsApi.getUrl],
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
  const queryKey = [languagesApi.tryGetUrl];
  const choose = useAction({
    name: 'NotificationsLanguagesSelection',
    key: 'record',
    perform: async (channel: ChannelLanguage, languageId: number) => {
      const known = queryClient.getQueryState<NotificationLanguageSettings | null>(queryKey);
      // The whole record is sent. If it had never been loaded, the languages of the other channels would be deleted.
      const before = (known?.status === 'success' ? known.data : await languagesApi.tryGet()) || null;
      const after = { ...before, [channel]: languageId };
      await showAhead(queryKey, before, after, () => languagesApi.update(after));
    },
    outdates: [languagesApi.tryGetUrl],
    onSuccess: tellChanged,
  });
  const record = languagesApi.useTryGetQuery({ query: { enabled: !choose.isBusy } });
  return { record, choose };
}
