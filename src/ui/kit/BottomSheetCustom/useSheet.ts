import { type Ref, useImperativeHandle, useRef } from 'react';
import type { BottomSheetRef } from './Sheet';

/**
 * A sheet that its owner holds by `ref` and that its own content opens or closes too. `prepare` runs before the
 * owner opens it.
 */
export function useSheet(ref?: Ref<BottomSheetRef>, prepare?: () => void) {
  const sheet = useRef<BottomSheetRef>(null);
  useImperativeHandle(ref, () => ({
    present: () => {
      prepare?.();
      sheet.current?.present();
    },
    dismiss: () => sheet.current?.dismiss(),
  }));
  return sheet;
}
