import type { BottomSheetModal, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { backButton } from '@/platform/back-button';
import { layOnTop } from './Layer';

/**
 * Opens and closes a `BottomSheetModal`, and closes it when the back button is pressed. The last call of `present` or
 * `dismiss` is remembered until the modal can follow it, because @gorhom/bottom-sheet 5.2 fails in these cases:
 * - `dismiss` before the sheet has moved: it either opens nevertheless or never opens again.
 * - `present` while the sheet is open: it considers itself closed if its content changes height at that moment.
 * - `present` while the sheet slides away: it can only open again after it has closed completely.
 */
export function usePresence({
  isInsistent,
  onChange,
  onDismiss,
}: Pick<BottomSheetModalProps, 'onChange' | 'onDismiss'> & { isInsistent: boolean }) {
  const modal = useRef<BottomSheetModal>(null);
  const isWanted = useRef(false);
  const stage = useRef<'away' | 'asked' | 'shown' | 'leaving'>('away');
  const [isThere, setIsThere] = useState(false);

  const present = useCallback(() => {
    isWanted.current = true;
    if (stage.current !== 'away') return;
    stage.current = 'asked';
    setIsThere(true);
    // A press does not close the keyboard, and the sheet would open behind it.
    Keyboard.dismiss();
    modal.current?.present();
  }, []);
  const dismiss = useCallback(() => {
    isWanted.current = false;
    if (stage.current === 'away' || stage.current === 'asked') return;
    stage.current = 'leaving';
    modal.current?.dismiss();
  }, []);

  // @gorhom/bottom-sheet 5.2 does not remove a sheet that has not moved yet when its owner unmounts. The backdrop
  // would cover the app permanently.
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
    // `present` was called while the sheet was sliding away.
    if (isWanted.current) present();
  }, [isThere, present, dismiss]);

  useEffect(
    () => (isThere ? layOnTop({ sheet: modal, isInsistent, dismiss }) : undefined),
    [isThere, isInsistent, dismiss],
  );

  const follow = (index: number) => {
    if (index < 0) return;
    if (stage.current !== 'leaving') stage.current = 'shown';
    if (!isWanted.current) dismiss();
  };
  const events: Pick<BottomSheetModalProps, 'onAnimate' | 'onChange' | 'onDismiss'> = {
    onAnimate: (_, to) => follow(to),
    // With animations disabled, @gorhom/bottom-sheet 5.2 may call `onChange` without calling `onAnimate` first.
    onChange: (index, ...rest) => {
      follow(index);
      onChange?.(index, ...rest);
    },
    onDismiss: () => {
      // The user has dragged the sheet away, so it must not open again.
      if (stage.current !== 'leaving') isWanted.current = false;
      stage.current = 'away';
      setIsThere(false);
      onDismiss?.();
    },
  };
  return { modal, present, dismiss, events };
}
