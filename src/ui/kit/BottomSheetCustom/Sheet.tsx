import {
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  BottomSheetView,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet';
import {
  type ComponentProps,
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { COLORS } from '@/ui/theme';
import { Button } from '../Button';
import { DoubleTapGuard } from '../DoubleTapGuard';
import { PartBoundary } from '../ErrorBoundary/PartBoundary';
import { LoadingFailed } from '../LoadingFailed';
import { OnLight } from '../OnLight';
import { BottomSheetBackdrop } from './BottomSheetBackdrop';
import { Layer } from './Layer';
import { useLiveComponent } from './useLiveComponent';
import { usePresence } from './usePresence';

/** What the owner of a sheet holds of it. Both do nothing before the sheet has mounted. */
export interface BottomSheetRef {
  present(): void;
  dismiss(): void;
}

export interface SheetProps extends Omit<BottomSheetModalProps, 'ref' | 'children' | 'onAnimate'> {
  ref?: Ref<BottomSheetRef>;
  children?: ReactNode;
  /** Wants one of its own answers: neither a drag nor a press beside it closes it. */
  isInsistent?: boolean;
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

function MadeSheet({
  ref,
  renderHandle = plainHandle,
  children,
  isInsistent = false,
  ...settings
}: SheetWithHandleProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { modal, present, dismiss, events } = usePresence(settings);
  useImperativeHandle(ref, () => ({ present, dismiss }), [present, dismiss]);

  const backdrop = useCallback(
    () => <BottomSheetBackdrop onPress={isInsistent ? undefined : dismiss} />,
    [isInsistent, dismiss],
  );
  const Handle = useLiveComponent((handle: BottomSheetHandleProps) => (
    <OnLight>
      {renderHandle(
        // The bar is no control of its own for a screen reader.
        { ...handle, accessible: false, accessibilityRole: null, accessibilityLabel: null },
        dismiss,
      )}
    </OnLight>
  ));

  const Container = useLiveComponent(({ children }: { children?: ReactNode }) => (
    <Layer sheet={modal} style={[StyleSheet.absoluteFill, styles.container]}>
      {children}
      <View style={[styles.foot, { height: bottom }]} />
    </Layer>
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
      enablePanDownToClose={!isInsistent}
      handleComponent={Handle}
      backgroundComponent={Background}
      // The app is drawn from edge to edge. A sheet keeps clear of both bars, so its content need not.
      topInset={top}
      bottomInset={bottom}
      containerComponent={Container}
      keyboardBlurBehavior="restore"
      enableBlurKeyboardOnGesture
      {...settings}
      {...events}
    >
      <AboveKeyboard />
      <OnLight>
        <PartBoundary
          name="Sheet"
          renderFailure={(retry) => (
            <FailedSheet onRetry={retry} onClose={isInsistent ? dismiss : undefined} />
          )}
        >
          {children}
        </PartBoundary>
      </OnLight>
      <DoubleTapGuard />
      <LeavingGuard />
    </BottomSheetModal>
  );
}

/** The library's own is called a slider by a screen reader. */
const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[styles.background, style]} />
);

interface FailedSheetProps {
  onRetry: () => void;
  /** For a sheet that has no other way out. */
  onClose?: () => void;
}

function FailedSheet({ onRetry, onClose }: FailedSheetProps) {
  const { t } = useTranslation('tickets');
  return (
    <BottomSheetView>
      <LoadingFailed onRetry={onRetry} />
      {onClose && (
        <Button size="md" marginBottom="s32" onPress={onClose}>
          {t('close.close')}
        </Button>
      )}
    </BottomSheetView>
  );
}

/** Lies over what a sheet holds while it slides away: whoever has just closed it no longer means its buttons. */
function LeavingGuard() {
  const { animatedAnimationState: animation } = useBottomSheetInternal();
  // Also when it is dragged away, and no longer when it is caught on its way.
  const reach = useAnimatedStyle(() => ({
    pointerEvents: animation.get().nextIndex === -1 ? 'auto' : 'none',
  }));
  return <Animated.View collapsable={false} style={[StyleSheet.absoluteFill, reach]} />;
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
  container: { pointerEvents: 'box-none' },
  background: { backgroundColor: COLORS.white, borderRadius: 15 },
  /** Carries the sheet's colour on under the navigation bar. */
  foot: { position: 'absolute', start: 0, end: 0, bottom: 0, backgroundColor: COLORS.white },
});
