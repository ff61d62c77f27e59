import { useEffect, useEffectEvent, useState } from 'react';
import { useBiometrics, useLogout } from '@/core/hooks';
import { useAuth } from '@/core/stores/auth';
import { useSettings } from '@/core/stores/settings';
import { useTranslation } from '@/i18n';
import { dialogs } from '@/platform/dialogs';
import { Button } from '@/ui/kit';
import { scaleHeightSize } from '@/ui/theme';
import { LogoHeader } from '../components/Logo';
import { PinCode } from './PinCode';
import { PinPage } from './PinPage';
import { usePassGate } from './usePassGate';
import { usePinRow, useWrongPin } from './usePinRow';

/** How long the first entry of a new PIN stays visible. */
const FIRST_ENTRY_MS = 350;

/** Every way into the signed-in app leads through this screen. */
export function PinAuthScreen() {
  const { t } = useTranslation('pin');
  const [logout] = useLogout();
  const pin = useAuth.use.pin();
  const setPin = useAuth.use.setPin();
  const signInWithBiometry = useSettings.use.signInWithBiometry();
  const setSignInWithBiometry = useSettings.use.setSignInWithBiometry();
  const { biometricType, promptBiometric } = useBiometrics();
  const { noteLogin, pass } = usePassGate();

  const currentPin = usePinRow();
  /** The first entry of a new PIN, which the user has to type twice. */
  const [firstPin, setFirstPin] = useState('');
  const [isWrongPin, showWrongPin] = useWrongPin();

  const makeRoom = useEffectEvent(() => currentPin.fill(''));
  useEffect(() => {
    if (!firstPin) return;
    const timer = setTimeout(() => makeRoom(), FIRST_ENTRY_MS);
    return () => clearTimeout(timer);
  }, [firstPin]);

  const offerBiometrics = () => {
    // The previous user of the device may have chosen "Yes", and the app can be closed before this user answers.
    setSignInWithBiometry(false);
    const accept = () => {
      pass();
      setSignInWithBiometry(true);
    };
    dialogs.alert(t('use_biometrics_title'), t('use_biometrics_question'), [
      { text: t('common:alerts.no'), style: 'cancel', onPress: pass },
      { text: t('common:alerts.yes'), onPress: accept },
    ]);
  };

  const typeDigit = (digit: string) => {
    const row = currentPin.type(digit);
    if (!row) return;

    const expected = firstPin || pin;
    if (!expected) {
      setFirstPin(row);
    } else if (row !== expected) {
      currentPin.fill('');
      showWrongPin();
    } else {
      noteLogin('pin');
      if (!firstPin) return pass();
      setPin(row);
      offerBiometrics();
    }
  };

  const tryBiometrics = async () => {
    if (!pin || !signInWithBiometry) return;
    const { success } = await promptBiometric();
    if (!success) return;
    currentPin.fill(pin);
    noteLogin('biometry');
    pass();
  };

  const tryByItself = useEffectEvent(tryBiometrics);
  useEffect(() => {
    if (biometricType) tryByItself();
  }, [biometricType]);

  const forgetPin = () =>
    dialogs.alert(t('forgotPin'), t('clearPin'), [
      { text: t('common:alerts.ok'), onPress: () => logout(true) },
      { text: t('common:alerts.cancel'), style: 'cancel' },
    ]);

  const isEntering = Boolean(pin) && !firstPin;
  return (
    <PinPage
      header={<LogoHeader />}
      title={firstPin ? t('repeatPin') : t(pin ? 'enterPin' : 'createPin')}
      onDigit={typeDigit}
      onClear={currentPin.erase}
      onBiometricPress={tryBiometrics}
    >
      <PinCode currentPin={currentPin.digits} isWrongPin={isWrongPin} />
      {isEntering ? (
        <Button variant="link" style={{ marginTop: scaleHeightSize(30) }} onPress={forgetPin}>
          {t('forgotPin')}
        </Button>
      ) : null}
    </PinPage>
  );
}
