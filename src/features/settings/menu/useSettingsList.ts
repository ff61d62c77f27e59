import { useNavigation } from '@react-navigation/native';
import { api } from '@/api';
import { useLogout } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { logNavigation } from '@/core/utils';
import { useTranslation } from '@/i18n';
import type { SettingsButtonItem } from '../ProfileButtonsBlock';
import { useNotificationsEnabled } from '../useNotificationsEnabled';

/**
 * Returns the rows of the settings menu. Rows that only some users lack are visible until the loaded data says
 * otherwise.
 */
export function useSettingsList(): SettingsButtonItem[][] {
  const { t } = useTranslation('settings');
  const { navigate } = useNavigation();
  const [logout] = useLogout();
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();
  const { data: rights } = api.user.rights.useGet_Query();
  // Fetched in advance, so that the profile settings have all their rows when they open.
  useNotificationsEnabled(user?.id);

  const press = (section: string, subSection: string | undefined, act: () => void) => () => {
    logNavigation('user_icon', section, subSection);
    act();
  };
  const opens = (section: string, act: () => void) => press(section, 'default', act);

  return [
    [
      {
        id: 1,
        iconName: 'Partnership',
        text: t('partnership'),
        navigationFc: opens('Partnership Section', () => navigate(MainStackScreens.Partnership)),
      },
    ],
    [
      {
        id: 2,
        iconName: 'Analysis',
        text: t('analysis'),
        disabled: !user,
        navigationFc: opens('Analysis', () =>
          navigate(user?.isAgreed ? MainStackScreens.AnalysisTabs : MainStackScreens.AnalysisDisclaimer),
        ),
      },
    ],
    [
      {
        id: 3,
        iconName: 'LoyaltyProgram',
        text: t('loyaltyProgram'),
        isVisible: !user || Boolean(user.isLoyaltyProgramAssigned),
        navigationFc: opens('QJclusive', () => navigate(MainStackScreens.LoyaltyProgram)),
      },
    ],
    [
      {
        id: 8,
        iconName: 'Contests',
        text: t('contests:contests'),
        navigationFc: opens('Contests', () => navigate(MainStackScreens.Contests)),
      },
    ],
    [
      {
        id: 9,
        iconName: 'VoiceMessages',
        text: t('voiceMessages'),
        isVisible: !rights || Boolean(rights.featureRights?.voiceMessages),
        navigationFc: opens('Voice Messages', () => navigate(MainStackScreens.VoiceMessages)),
      },
    ],
    [
      {
        id: 10,
        iconName: 'Microphone',
        text: t('calls'),
        isVisible: Boolean(rights?.featureRights?.allowCalls),
        navigationFc: opens('Calls Screen', () => navigate(MainStackScreens.Calls)),
      },
    ],
    [
      {
        id: 4,
        iconName: 'Profile',
        text: t('profile'),
        navigationFc: opens('Profile Information', () => navigate(MainStackScreens.ProfileInfo)),
      },
      {
        id: 6,
        iconName: 'Profile',
        text: t('myManager.title'),
        isVisible: !user || Boolean(user.hasAccountManager || user.hasBdManager),
        navigationFc: opens('My Manager', () => navigate(MainStackScreens.MyManager)),
      },
      {
        id: 5,
        iconName: 'Support',
        iconColor: 'overlayBackground',
        text: t('support'),
        navigationFc: press('Support chat', undefined, () => navigate(MainStackScreens.Support)),
      },
      {
        id: 0,
        iconName: 'Tickets',
        text: t('tickets:tickets'),
        navigationFc: press('Tickets', undefined, () => navigate(MainStackScreens.Tickets)),
      },
    ],
    [
      {
        id: 6,
        iconName: 'Settings',
        text: t('profileSettings.title'),
        navigationFc: opens('Profile Settings', () => navigate(MainStackScreens.ProfileSettings, {})),
      },
    ],
    [{ id: 7, iconName: 'Logout', text: t('logout'), navigationFc: press('Log out', undefined, logout) }],
  ];
}
