import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import type { BottomSheetRef } from './Sheet';

/**
 * Returns the ref for a sheet that is opened and closed both by its owner, through `ref`, and by its own content.
 * `prepare` runs before the owner opens the sheet.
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

/**
 * One sheet that shows a different item each time. `open(item)` sets the item and opens the sheet. The item is kept
 * afterwards, because it is still visible while the sheet slides away.
 */
export function useSheetFor<Item>() {
  const sheet = useRef<BottomSheetRef>(null);
  const [item, setItem] = useState<Item>();
  const open = useCallback((chosen: Item) => {
    setItem(chosen);
    sheet.current?.present();
  }, []);
  return [sheet, item, open] as const;
}
