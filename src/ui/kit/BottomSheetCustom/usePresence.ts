import type { BottomSheetModal, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { createStore } from 'zustand';
import { backButton } from '@/platform/back-button';

type Events = Pick<BottomSheetModalProps, 'onAnimate' | 'onChange' | 'onDismiss'>;

/** Opens and closes the library's sheet, and gives it the back button from the moment it is asked for. */
export function usePresence({ onAnimate, onChange, onDismiss }: Events) {
  const modal = useRef<BottomSheetModal>(null);
  // Dismissed before it moves, the library's sheet either opens all the same or never opens again. Presented while
  // it stands, it takes itself for closed if its content changes height meanwhile.
  const stage = useRef<'away' | 'asked' | 'shown'>('away');
  const isCalledOff = useRef(false);
  const comesBack = useRef(false);
  // The library draws nothing of its owner's in a sheet that it is closing, so the sheet listens to this by itself.
  const [leaving] = useState(() => createStore(() => false));
  const [hearsBack, setHearsBack] = useState(false);

  const present = useCallback(() => {
    // Asked for while it slides away, the sheet must have gone before it can come back.
    if (stage.current === 'shown' && isCalledOff.current) comesBack.current = true;
    isCalledOff.current = false;
    if (stage.current !== 'away') return;
    stage.current = 'asked';
    // A press leaves the keyboard up, and the sheet would open behind it.
    Keyboard.dismiss();
    setHearsBack(true);
    modal.current?.present();
  }, []);
  const dismiss = useCallback(() => {
    comesBack.current = false;
    isCalledOff.current = stage.current !== 'away';
    if (stage.current !== 'shown') return;
    leaving.setState(true, true);
    modal.current?.dismiss();
  }, [leaving]);

  // A sheet that has not moved yet would outlive its owner, and its backdrop would cover the app for good.
  useLayoutEffect(
    () => () => {
      if (stage.current === 'asked') modal.current?.dismiss();
    },
    [],
  );

  useEffect(() => {
    if (!hearsBack) return;
    return backButton.listen(() => {
      dismiss();
      return true;
    });
  }, [hearsBack, dismiss]);

  const events: Events = {
    onAnimate: (from, to, ...positions) => {
      if (to >= 0) stage.current = 'shown';
      onAnimate?.(from, to, ...positions);
    },
    onChange: (index, ...rest) => {
      setHearsBack(index >= 0);
      if (index >= 0) {
        stage.current = 'shown';
        if (isCalledOff.current) dismiss();
      }
      onChange?.(index, ...rest);
    },
    onDismiss: () => {
      stage.current = 'away';
      isCalledOff.current = false;
      leaving.setState(false, true);
      setHearsBack(false);
      onDismiss?.();
      if (comesBack.current) present();
      comesBack.current = false;
    },
  };
  return { modal, present, dismiss, leaving, events };
}
