import { useLogout } from '@/core/hooks';
import { useAuth } from '@/core/stores/auth';
import { useTranslation } from '@/i18n';
import { dialogs } from '@/platform/dialogs';
import { Button, NavigationBar } from '@/ui/kit';
import { scaleHeightSize } from '@/ui/theme';
import { Logo } from '../components/Logo';
import { PinCode } from './PinCode';
import { PinPage } from './PinPage';
import { useAfterPause, usePinRow, useWrongPin } from './usePinRow';

export function ConfirmPin({ onConfirmed }: { onConfirmed: () => void }) {
  const { t } = useTranslation(['pin', 'settings']);
  const [logout] = useLogout();
  const pin = useAuth.use.pin();
  const currentPin = usePinRow();
  const [isWrongPin, showWrongPin] = useWrongPin(() => currentPin.fill(''));
  useAfterPause(currentPin.digits === pin, onConfirmed);

  const typeDigit = (digit: string) => {
    const row = currentPin.type(digit);
    if (row && row !== pin) showWrongPin();
  };

  // A full row cannot be edited: it is either correct, or shown as wrong and then cleared.
  const clearDigit = () => {
    if (!currentPin.isFull()) currentPin.erase();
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
      onClear={clearDigit}
    >
      <PinCode currentPin={currentPin.digits} isWrongPin={isWrongPin} />
      <Button variant="link" style={{ marginTop: scaleHeightSize(30) }} onPress={forgetPin}>
        {t('forgotPin')}
      </Button>
    </PinPage>
  );
}
