import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { useParams } from '@/core/hooks';
import type { MainStackParams } from '@/core/navigation/params';
import { MainStackScreens } from '@/core/navigation/routes';
import { setSignInWithBiometry, useSettings } from '@/core/stores/settings';
import { useTranslation } from '@/i18n';
import { Screen, useSheetFor } from '@/ui/kit';
import { ProfileButtonsBlock } from '../ProfileButtonsBlock';
import { type Confirmation, ConfirmationSheet, InfoSheet } from './sheets';
import { useProfileSettingsList } from './useProfileSettingsList';

export function ProfileSettingsScreen() {
  const { isReturnFromPinChange, isReturnFromPinConfirm } = useParams('ProfileSettings');
  const { t } = useTranslation('settings');
  const navigation = useNavigation<NativeStackNavigationProp<MainStackParams, 'ProfileSettingsScreen'>>();
  const signInWithBiometry = useSettings.use.signInWithBiometry();

  const [confirmationSheet, confirmation, ask] = useSheetFor<Confirmation>();
  const [infoSheet, info = '', tell] = useSheetFor<string>();

  const switchBiometry = (isOn: boolean) => {
    setSignInWithBiometry(isOn);
    tell(t(`profileSettings.modals.faceId.${isOn ? 'activate' : 'deactivate'}Info`));
  };

  const handleReturn = useEffectEvent(() => {
    // The parameters are cleared, so that the effect runs again when the same parameter is set the next time.
    navigation.replaceParams({});
    if (isReturnFromPinChange) tell(t('profileSettings.modals.pinSuccessfullChangeMessage'));
    else switchBiometry(true);
  });
  useEffect(() => {
    if (isReturnFromPinChange || isReturnFromPinConfirm) handleReturn();
  }, [isReturnFromPinChange, isReturnFromPinConfirm]);

  const buttonGroups = useProfileSettingsList({
    navigateToNewPinScreen: () =>
      ask({
        confirmTitle: t('profileSettings.modals.changePinConfirmTitle'),
        confirmSubtitle: t('profileSettings.modals.changeConfirmPinSubtitle'),
        confirmButtonTitle: t('profileSettings.modals.changePinConfirmButtonTitle'),
        onConfirm: () => navigation.navigate(MainStackScreens.ConfirmOrNewPin, {}),
      }),
    onBiometryPress: () => {
      const change = signInWithBiometry ? 'deactivate' : 'activate';
      ask({
        confirmTitle: t(`profileSettings.modals.faceId.${change}Title`),
        confirmSubtitle: t(`profileSettings.modals.faceId.${change}Subtitle`),
        confirmButtonTitle: t(`profileSettings.modals.faceId.${change}ButtonTitle`),
        onConfirm: signInWithBiometry
          ? () => switchBiometry(false)
          : () => navigation.navigate(MainStackScreens.ConfirmOrNewPin, { confirmOnly: true }),
      });
    },
  });

  return (
    <Screen title={t('profileSettings.title')}>
      <ProfileButtonsBlock buttonGroups={buttonGroups} />
      <ConfirmationSheet ref={confirmationSheet} confirmation={confirmation} />
      <InfoSheet ref={infoSheet} message={info} />
    </Screen>
  );
}
