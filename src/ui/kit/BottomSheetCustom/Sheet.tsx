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

/** Opens and closes a sheet. Both methods do nothing before the `Sheet` component has mounted. */
export interface BottomSheetRef {
  present(): void;
  dismiss(): void;
}

export interface SheetProps extends Omit<BottomSheetModalProps, 'ref' | 'children' | 'onAnimate'> {
  ref?: Ref<BottomSheetRef>;
  children?: ReactNode;
  /** Neither a drag nor a press beside the sheet closes it. The user has to choose one of its buttons or go back. */
  isInsistent?: boolean;
}

interface SheetWithHandleProps extends SheetProps {
  /**
   * Renders the handle together with everything that is shown above the content. For a sheet that adapts to its
   * content, @gorhom/bottom-sheet 5.2 calculates the height from the handle and the content only.
   */
  renderHandle?: (handle: ComponentProps<typeof BottomSheetHandle>, close: () => void) => ReactNode;
}

const plainHandle = (handle: ComponentProps<typeof BottomSheetHandle>): ReactNode => (
  <BottomSheetHandle {...handle} />
);

/** A screen may own dozens of sheets, so the `BottomSheetModal` is only mounted on the first call of `present`. */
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
  const { modal, present, dismiss, events } = usePresence({ isInsistent, ...settings });
  useImperativeHandle(ref, () => ({ present, dismiss }), [present, dismiss]);

  const backdrop = useCallback(
    () => <BottomSheetBackdrop onPress={isInsistent ? undefined : dismiss} />,
    [isInsistent, dismiss],
  );
  const Handle = useLiveComponent((handle: BottomSheetHandleProps) => (
    <OnLight>
      {renderHandle(
        // By default, @gorhom/bottom-sheet 5.2 makes the handle a separate control for screen readers.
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
      // By default, @gorhom/bottom-sheet 5.2 makes the whole sheet a single control for screen readers.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      // A sheet that is opened from another sheet lies on top of it.
      stackBehavior="push"
      enableDynamicSizing
      handleIndicatorStyle={{ backgroundColor: COLORS.greyButton }}
      backdropComponent={backdrop}
      enablePanDownToClose={!isInsistent}
      handleComponent={Handle}
      backgroundComponent={Background}
      // The app extends behind the system's status and navigation bars. The insets keep the sheet clear of both, so
      // its content needs no padding for them.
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

/** Replaces the background of @gorhom/bottom-sheet 5.2, which screen readers announce as a slider. */
const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[styles.background, style]} />
);

interface FailedSheetProps {
  onRetry: () => void;
  /** Adds a close button, for a sheet that cannot be closed in another way. */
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

/** Covers the content while the sheet slides away, so that its buttons cannot be pressed by mistake. */
function LeavingGuard() {
  const { animatedAnimationState: animation } = useBottomSheetInternal();
  // In @gorhom/bottom-sheet 5.2, `nextIndex` is -1 while the sheet closes, also after a drag, and changes when the
  // user catches the sheet.
  const reach = useAnimatedStyle(() => ({
    pointerEvents: animation.get().nextIndex === -1 ? 'auto' : 'none',
  }));
  return <Animated.View collapsable={false} style={[StyleSheet.absoluteFill, reach]} />;
}

/** A tag that no native view has. */
const ANY_FIELD = -1;

/**
 * Makes the sheet keep clear of the keyboard for every text field. @gorhom/bottom-sheet 5.2 only does so while
 * `target` is set, and only its own text fields set it.
 */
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
  /** Continues the sheet's colour behind the system's navigation bar. */
  foot: { position: 'absolute', start: 0, end: 0, bottom: 0, backgroundColor: COLORS.white },
});
