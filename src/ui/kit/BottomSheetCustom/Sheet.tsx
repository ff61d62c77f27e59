import {
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  type BottomSheetModalProps,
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

function MadeSheet({
  ref,
  renderHandle = plainHandle,
  onChange,
  children,
  ...settings
}: SheetWithHandleProps) {
  const modal = useRef<BottomSheetModal>(null);
  const present = useCallback(() => modal.current?.present(), []);
  const dismiss = useCallback(() => modal.current?.dismiss(), []);
  useImperativeHandle(ref, () => ({ present, dismiss }), [present, dismiss]);

  const [open, setOpen] = useState(false);
  useEffect(() => {
    if (!open) return;
    return backButton.listen(() => {
      dismiss();
      return true;
    });
  }, [open, dismiss]);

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
      enableDynamicSizing
      handleIndicatorStyle={{ backgroundColor: COLORS.greyButton }}
      backdropComponent={backdrop}
      handleComponent={Handle}
      {...settings}
      onChange={(index, ...rest) => {
        setOpen(index >= 0);
        onChange?.(index, ...rest);
      }}
    >
      <OnLight>{children}</OnLight>
    </BottomSheetModal>
  );
}
