import { useState } from 'react';
import { useAuth } from '@/core/stores/auth';
import { useTranslation } from '@/i18n';
import { CollapsibleContent, NavigationBar, Text } from '@/ui/kit';
import { PinCode } from './PinCode';
import { PinPage } from './PinPage';
import { PIN_LENGTH } from './pinLength';
import { useAfterPause } from './useAfterPause';
import { useWrongPin } from './useWrongPin';

export function NewPin({ onChanged }: { onChanged: () => void }) {
  const { t } = useTranslation('pin');
  const setPin = useAuth.use.setPin();
  const [newPin, setNewPin] = useState('');
  const [repeatedPin, setRepeatedPin] = useState('');
  const [isWrongPin, showWrongPin] = useWrongPin(() => setRepeatedPin(''));

  const isRepeating = newPin.length === PIN_LENGTH;
  useAfterPause(isRepeating && repeatedPin === newPin, onChanged);

  // A full row is either right or shown as wrong: it takes no keys until that is over.
  const isFull = repeatedPin.length === PIN_LENGTH;

  const typeDigit = (digit: string) => {
    if (isFull) return;
    if (!isRepeating) return setNewPin(newPin + digit);
    const row = repeatedPin + digit;
    setRepeatedPin(row);
    if (row.length < PIN_LENGTH) return;
    if (row === newPin) setPin(row);
    else showWrongPin();
  };

  const clearDigit = () => {
    if (isFull) return;
    if (repeatedPin) setRepeatedPin(repeatedPin.slice(0, -1));
    else setNewPin(newPin.slice(0, -1));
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
      <PinCode currentPin={newPin} isWrongPin={isWrongPin} />
      <CollapsibleContent expanded={isRepeating} alignItems="center" paddingHorizontal="s12">
        <PinCode currentPin={repeatedPin} isWrongPin={isWrongPin} />
      </CollapsibleContent>
    </PinPage>
  );
}
