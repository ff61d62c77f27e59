import {
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet';
import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import { backButton } from '@/platform/back-button';
import { COLORS } from '@/ui/theme';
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

interface SheetWithHeadProps extends SheetProps {
  /**
   * What stands above the content. It is part of the handle, because a sheet that takes the height of its
   * content counts the handle and the content only.
   */
  head: (close: () => void) => ReactNode;
}

export function Sheet({
  ref,
  head,
  handleComponent: Handle = BottomSheetHandle,
  onChange,
  children,
  ...settings
}: SheetWithHeadProps) {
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
  const HandleWithHead = useLiveComponent((handle: BottomSheetHandleProps) => (
    <View>
      {Handle && <Handle {...handle} />}
      {head(dismiss)}
    </View>
  ));

  return (
    <BottomSheetModal
      ref={modal}
      // Otherwise a screen reader takes the whole sheet for one control.
      accessible={false}
      enableDynamicSizing
      handleIndicatorStyle={{ backgroundColor: COLORS.greyButton }}
      backdropComponent={backdrop}
      {...settings}
      handleComponent={HandleWithHead}
      onChange={(index, ...rest) => {
        setOpen(index >= 0);
        onChange?.(index, ...rest);
      }}
    >
      {children}
    </BottomSheetModal>
  );
}
