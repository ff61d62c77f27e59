import { useState } from 'react';
import { useLogout } from '@/core/hooks';
import { useAuth } from '@/core/stores/auth';
import { useTranslation } from '@/i18n';
import { dialogs } from '@/platform/dialogs';
import { Button, NavigationBar } from '@/ui/kit';
import { scaleHeightSize } from '@/ui/theme';
import { Logo } from '../components/Logo';
import { PinCode } from './PinCode';
import { PinPage } from './PinPage';
import { PIN_LENGTH } from './pinLength';
import { useAfterPause } from './useAfterPause';
import { useWrongPin } from './useWrongPin';

export function ConfirmPin({ onConfirmed }: { onConfirmed: () => void }) {
  const { t } = useTranslation(['pin', 'settings']);
  const [logout] = useLogout();
  const pin = useAuth.use.pin();
  const [currentPin, setCurrentPin] = useState('');
  const [isWrongPin, showWrongPin] = useWrongPin(() => setCurrentPin(''));
  useAfterPause(currentPin === pin, onConfirmed);

  // A full row is either right or shown as wrong: it takes no keys until that is over.
  const isFull = currentPin.length === PIN_LENGTH;

  const typeDigit = (digit: string) => {
    if (isFull) return;
    const row = currentPin + digit;
    setCurrentPin(row);
    if (row.length === PIN_LENGTH && row !== pin) showWrongPin();
  };

  const forgetPin = () =>
    dialogs.alert(
      t('settings:profileSettings.modals.pinResetConfirmation.title'),
      t('settings:profileSettings.modals.pinResetConfirmation.text'),
      [
        {
          text: t('settings:profileSettings.modals.pinResetConfirmation.reset'),
          onPress: () => logout(true),
        },
        { text: t('common:alerts.cancel'), style: 'cancel' },
      ],
    );

  return (
    <PinPage
      header={<NavigationBar backgroundColor="transparent" title={<Logo />} />}
      title={t('enterPin')}
      onDigit={typeDigit}
      onClear={() => {
        if (!isFull) setCurrentPin(currentPin.slice(0, -1));
      }}
    >
      <PinCode currentPin={currentPin} isWrongPin={isWrongPin} />
      <Button variant="link" style={{ marginTop: scaleHeightSize(30) }} onPress={forgetPin}>
        {t('forgotPin')}
      </Button>
    </PinPage>
  );
}
