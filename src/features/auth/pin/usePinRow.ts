import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { translate } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import { triggerHapticFeedback } from '@/ui/kit';

export const PIN_LENGTH = 4;

/**
 * One row of typed digits. A busy phone hands over several touches at once, before the first of them is drawn,
 * so each key goes by what was typed last and not by what is on screen.
 */
export function usePinRow() {
  const [digits, draw] = useState('');
  const typed = useRef('');

  const fill = (row: string) => {
    typed.current = row;
    draw(row);
  };
  const isFull = () => typed.current.length === PIN_LENGTH;

  return {
    digits,
    fill,
    isFull,
    /** Gives the row once this digit has completed it. A full row takes no more. */
    type: (digit: string) => {
      if (isFull()) return undefined;
      fill(typed.current + digit);
      return isFull() ? typed.current : undefined;
    },
    /** Takes the last digit away, and says whether there was one. */
    erase: () => {
      const hadDigit = typed.current !== '';
      fill(typed.current.slice(0, -1));
      return hadDigit;
    },
  };
}

const SHOWN_MS = 1000;

/** Whether a wrong entry is being shown, and the function that shows one. */
export function useWrongPin(onShown?: () => void) {
  const [isWrongPin, setIsWrongPin] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const showWrongPin = () => {
    triggerHapticFeedback('notificationError');
    screenReader.say(translate('pin:wrongPin'));
    setIsWrongPin(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      setIsWrongPin(false);
      onShown?.();
    }, SHOWN_MS);
  };
  return [isWrongPin, showWrongPin] as const;
}

const PAUSE_MS = 500;

/** Goes on shortly after the entry was right, so that its last dot is seen. */
export function useAfterPause(isRight: boolean, goOn: () => void) {
  const next = useEffectEvent(goOn);
  useEffect(() => {
    if (!isRight) return;
    const timer = setTimeout(() => next(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isRight]);
}
