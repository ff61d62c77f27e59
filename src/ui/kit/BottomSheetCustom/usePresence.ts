import type { BottomSheetModal, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { backButton } from '@/platform/back-button';
import { layOnTop } from './Layer';

/**
 * Opens and closes the library's sheet, and gives it the back button for as long as it is there. What the owner
 * wants is kept until the library can follow:
 * - Dismissed before it has moved, its sheet either opens all the same or never opens again.
 * - Presented while it stands, it takes itself for closed if its content changes height meanwhile.
 * - Presented while it slides away, it must have gone before it can come back.
 */
export function usePresence({ onChange, onDismiss }: Pick<BottomSheetModalProps, 'onChange' | 'onDismiss'>) {
  const modal = useRef<BottomSheetModal>(null);
  const isWanted = useRef(false);
  const stage = useRef<'away' | 'asked' | 'shown' | 'leaving'>('away');
  const [isThere, setIsThere] = useState(false);

  const present = useCallback(() => {
    isWanted.current = true;
    if (stage.current !== 'away') return;
    stage.current = 'asked';
    setIsThere(true);
    // A press leaves the keyboard up, and the sheet would open behind it.
    Keyboard.dismiss();
    modal.current?.present();
  }, []);
  const dismiss = useCallback(() => {
    isWanted.current = false;
    if (stage.current === 'away' || stage.current === 'asked') return;
    stage.current = 'leaving';
    modal.current?.dismiss();
  }, []);

  // A sheet that has not moved yet would outlive its owner, and its backdrop would cover the app for good.
  useLayoutEffect(
    () => () => {
      if (stage.current === 'asked') modal.current?.dismiss();
    },
    [],
  );

  useEffect(() => {
    if (isThere) {
      return backButton.listen(() => {
        dismiss();
        return true;
      });
    }
    // Asked for while it slid away.
    if (isWanted.current) present();
  }, [isThere, present, dismiss]);

  useEffect(() => (isThere ? layOnTop(modal) : undefined), [isThere]);

  const follow = (place: number) => {
    if (place < 0) return;
    if (stage.current !== 'leaving') stage.current = 'shown';
    if (!isWanted.current) dismiss();
  };
  const events: Pick<BottomSheetModalProps, 'onAnimate' | 'onChange' | 'onDismiss'> = {
    onAnimate: (_, to) => follow(to),
    // With animations switched off, this may be all that is heard.
    onChange: (place, ...rest) => {
      follow(place);
      onChange?.(place, ...rest);
    },
    onDismiss: () => {
      // Dragged away, it is no longer wanted either.
      if (stage.current !== 'leaving') isWanted.current = false;
      stage.current = 'away';
      setIsThere(false);
      onDismiss?.();
    },
  };
  return { modal, present, dismiss, events };
}
