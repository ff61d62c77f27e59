import { useRef, useState } from 'react';
import { PIN_LENGTH } from './pinLength';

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
