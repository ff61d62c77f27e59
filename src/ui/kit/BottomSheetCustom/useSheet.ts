import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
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

/** One sheet for many things: `open` says which. It stays known while the sheet slides away. */
export function useSheetFor<Item>() {
  const sheet = useRef<BottomSheetRef>(null);
  const [item, setItem] = useState<Item>();
  const open = useCallback((chosen: Item) => {
    setItem(chosen);
    sheet.current?.present();
  }, []);
  return [sheet, item, open] as const;
}
