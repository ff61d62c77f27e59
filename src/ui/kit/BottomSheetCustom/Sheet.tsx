import {
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet';
import {
  type ComponentProps,
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { backButton } from '@/platform/back-button';
import { COLORS } from '@/ui/theme';
import { OnLight } from '../OnLight';
import { BottomSheetBackdrop } from './BottomSheetBackdrop';
import { useLiveComponent } from './useLiveComponent';

/** What the owner of a sheet holds of it. Both do nothing before the sheet has mounted. */
export interface BottomSheetRef {
  present(): void;
  dismiss(): void;
}

export interface SheetProps extends Omit<BottomSheetModalProps, 'ref' | 'children'> {
  ref?: Ref<BottomSheetRef>;
  children?: ReactNode;
}

interface SheetWithHandleProps extends SheetProps {
  /**
   * Draws the handle with what stands above the content: a sheet that takes the height of its content counts
   * the handle and the content only.
   */
  renderHandle?: (handle: ComponentProps<typeof BottomSheetHandle>, close: () => void) => ReactNode;
}

const plainHandle = (handle: ComponentProps<typeof BottomSheetHandle>): ReactNode => (
  <BottomSheetHandle {...handle} />
);

/** A screen may own dozens of sheets, so one is made when it is first asked for. */
export function Sheet({ ref, ...sheet }: SheetWithHandleProps) {
  const made = useRef<BottomSheetRef>(null);
  const [isWanted, setIsWanted] = useState(false);
  useImperativeHandle(
    ref,
    () => ({
      present: () => {
        setIsWanted(true);
        made.current?.present();
      },
      dismiss: () => made.current?.dismiss(),
    }),
    [],
  );
  useEffect(() => {
    if (isWanted) made.current?.present();
  }, [isWanted]);

  return isWanted && <MadeSheet ref={made} {...sheet} />;
}

function MadeSheet({ ref, renderHandle = plainHandle, children, ...settings }: SheetWithHandleProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { modal, present, dismiss, events } = usePresence(settings);
  useImperativeHandle(ref, () => ({ present, dismiss }), [present, dismiss]);

  const backdrop = useCallback(() => <BottomSheetBackdrop onPress={dismiss} />, [dismiss]);
  const Handle = useLiveComponent((handle: BottomSheetHandleProps) => (
    <OnLight>
      {renderHandle(
        // The bar is no control of its own for a screen reader.
        { ...handle, accessible: false, accessibilityRole: null, accessibilityLabel: null },
        dismiss,
      )}
    </OnLight>
  ));

  return (
    <BottomSheetModal
      ref={modal}
      // Otherwise a screen reader takes the whole sheet for one control.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      // A sheet opened from another one lies over it.
      stackBehavior="push"
      enableDynamicSizing
      handleIndicatorStyle={{ backgroundColor: COLORS.greyButton }}
      backdropComponent={backdrop}
      handleComponent={Handle}
      // The app is drawn from edge to edge. A sheet keeps clear of both bars, so its content need not.
      topInset={top}
      bottomInset={bottom}
      containerComponent={WithFoot}
      keyboardBlurBehavior="restore"
      enableBlurKeyboardOnGesture
      {...settings}
      {...events}
    >
      <AboveKeyboard />
      <OnLight>{children}</OnLight>
    </BottomSheetModal>
  );
}

/** Opens and closes the library's sheet, and gives it the back button from the moment it is asked for. */
function usePresence({ onAnimate, onChange, onDismiss }: SheetProps) {
  const modal = useRef<BottomSheetModal>(null);
  // Dismissed before it moves, the library's sheet either opens all the same or never opens again.
  const stage = useRef<'away' | 'asked' | 'shown'>('away');
  const isCalledOff = useRef(false);
  const [hearsBack, setHearsBack] = useState(false);

  const present = useCallback(() => {
    // A press leaves the keyboard up, and the sheet would open behind it.
    if (stage.current === 'away') {
      Keyboard.dismiss();
      stage.current = 'asked';
    }
    isCalledOff.current = false;
    setHearsBack(true);
    modal.current?.present();
  }, []);
  const dismiss = useCallback(() => {
    isCalledOff.current = stage.current !== 'away';
    if (stage.current === 'shown') modal.current?.dismiss();
  }, []);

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

  const events: Pick<SheetProps, 'onAnimate' | 'onChange' | 'onDismiss'> = {
    onAnimate: (from, to, ...positions) => {
      if (to >= 0) stage.current = 'shown';
      onAnimate?.(from, to, ...positions);
    },
    onChange: (index, ...rest) => {
      setHearsBack(index >= 0);
      if (index >= 0) {
        stage.current = 'shown';
        if (isCalledOff.current) modal.current?.dismiss();
      }
      onChange?.(index, ...rest);
    },
    onDismiss: () => {
      stage.current = 'away';
      isCalledOff.current = false;
      setHearsBack(false);
      onDismiss?.();
    },
  };
  return { modal, present, dismiss, events };
}

/** Carries the sheet's colour on under the navigation bar. */
function WithFoot({ children }: { children?: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      {children}
      <View style={[styles.foot, { height: bottom }]} />
    </>
  );
}

/** No view has this tag. */
const ANY_FIELD = -1;

/** The library gives way to the keyboard only while it knows of a focused field, and it knows only its own. */
function AboveKeyboard() {
  const { animatedKeyboardState: keyboard } = useBottomSheetInternal();
  useAnimatedReaction(
    () => keyboard.get().target,
    (target) => {
      if (!target) keyboard.set({ ...keyboard.get(), target: ANY_FIELD });
    },
    [keyboard],
  );
  return null;
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', start: 0, end: 0, bottom: 0, backgroundColor: COLORS.white },
});
