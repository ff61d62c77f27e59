import { useAuth } from '@/core/stores/auth';
import { useTranslation } from '@/i18n';
import { CollapsibleContent, NavigationBar, Text } from '@/ui/kit';
import { PinCode } from './PinCode';
import { PinPage } from './PinPage';
import { PIN_LENGTH, useAfterPause, usePinRow, useWrongPin } from './usePinRow';

export function NewPin({ onChanged }: { onChanged: () => void }) {
  const { t } = useTranslation('pin');
  const setPin = useAuth.use.setPin();
  const newPin = usePinRow();
  const repeatedPin = usePinRow();
  const [isWrongPin, showWrongPin] = useWrongPin(() => repeatedPin.fill(''));

  const isRepeating = newPin.digits.length === PIN_LENGTH;
  useAfterPause(isRepeating && repeatedPin.digits === newPin.digits, onChanged);

  const typeDigit = (digit: string) => {
    if (!newPin.isFull()) {
      newPin.type(digit);
      return;
    }
    const row = repeatedPin.type(digit);
    if (!row) return;
    if (row === newPin.digits) setPin(row);
    else showWrongPin();
  };

  const clearDigit = () => {
    // A full second entry cannot be edited: it is either correct, or shown as wrong and then cleared.
    if (!repeatedPin.isFull() && !repeatedPin.erase()) newPin.erase();
  };

  return (
    <PinPage
      header={<NavigationBar backgroundColor="transparent" title={t('changePin')} />}
      title={t(isRepeating ? 'reenterPin' : 'createPin')}
      onDigit={typeDigit}
      onClear={clearDigit}
    >
      <Text variant="secondary17-400" textAlign="center">
        {t('newPinDescription')}
      </Text>
      <PinCode currentPin={newPin.digits} isWrongPin={isWrongPin} />
      <CollapsibleContent expanded={isRepeating} alignItems="center" paddingHorizontal="s12">
        <PinCode currentPin={repeatedPin.digits} isWrongPin={isWrongPin} />
      </CollapsibleContent>
    </PinPage>
  );
}
