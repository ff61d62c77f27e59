import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { translate } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import { triggerHapticFeedback } from '@/ui/kit';

export const PIN_LENGTH = 4;

/**
 * The state of one row of typed digits. A busy device delivers several touches before the next render, so each key
 * press reads the ref `typed` and not the rendered `digits`.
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
    /** Adds a digit and returns the row if it is complete now. A full row ignores further digits. */
    type: (digit: string) => {
      if (isFull()) return undefined;
      fill(typed.current + digit);
      return isFull() ? typed.current : undefined;
    },
    /** Deletes the last digit and returns whether there was one. */
    erase: () => {
      const hadDigit = typed.current !== '';
      fill(typed.current.slice(0, -1));
      return hadDigit;
    },
  };
}

const SHOWN_MS = 1000;

/**
 * Returns whether a wrong entry is being shown, and a function that shows it. `onShown` is called when the display
 * has ended.
 */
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

/** Calls `goOn` shortly after the entry is correct, so that the user sees the last dot. */
export function useAfterPause(isRight: boolean, goOn: () => void) {
  const next = useEffectEvent(goOn);
  useEffect(() => {
    if (!isRight) return;
    const timer = setTimeout(() => next(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isRight]);
}
