import { useNavigation } from '@react-navigation/native';
import { api } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { useSettings } from '@/core/stores/settings';
import { logNavigation } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { SwitchOption } from '@/ui/sheets';
import type { SettingsButtonItem } from '../ProfileButtonsBlock';
import { useNotificationsEnabled } from '../useNotificationsEnabled';

interface Actions {
  navigateToNewPinScreen: () => void;
  onBiometryPress: () => void;
}

const press = (subSection: string, act: () => void) => () => {
  logNavigation('user_icon', 'Profile Settings', subSection);
  act();
};

export function useProfileSettingsList({
  navigateToNewPinScreen,
  onBiometryPress,
}: Actions): SettingsButtonItem[][] {
  const { t } = useTranslation('settings');
  const { navigate } = useNavigation();
  const signInWithBiometry = useSettings.use.signInWithBiometry();
  const userId = api.def.user.user.useGetCurrentUserInfoQuery().data?.id;
  const hasNotifications = useNotificationsEnabled(userId);

  return [
    [
      {
        id: 1,
        iconName: 'Profile',
        text: t('maPassword'),
        navigationFc: press('MA Password', () => navigate(MainStackScreens.ChangePassword)),
      },
      {
        id: 2,
        iconName: 'LockPin',
        text: t('profileSettings.managePin'),
        navigationFc: press('Manage PIN', navigateToNewPinScreen),
      },
      {
        id: 4,
        iconName: 'FingerprintSettings',
        text: (
          <SwitchOption
            label={t('profileSettings.biometricAuthTitle')}
            textProps={{ variant: 'secondary17-400-black' }}
            value={signInWithBiometry}
            onChangeValue={onBiometryPress}
          />
        ),
        navigationFc: press('Biometry', onBiometryPress),
      },
      {
        id: 3,
        iconName: 'Notifications',
        text: t('notifications'),
        isVisible: hasNotifications,
        navigationFc: press('Notifications', () => {
          if (userId !== undefined) navigate(MainStackScreens.NotificationsSettings, { userId });
        }),
      },
      {
        id: 5,
        iconName: 'Database',
        text: t('profileSettings.clearCache'),
        navigationFc: () => navigate(MainStackScreens.ClearCache),
      },
    ],
  ];
}
