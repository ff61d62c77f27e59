import { BottomSheetHandle } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { Box } from '../Box';
import { BottomSheetTitle } from './BottomSheetTitle';
import { Sheet, type SheetProps } from './Sheet';

export interface BottomSheetCustomProps extends SheetProps {
  /** A text becomes the title row with its close button; anything else is drawn as it is. */
  header?: ReactNode;
}

/**
 * A sheet that slides up from the bottom. Its content stands in one of the sheet kit's own views
 * (`BottomSheetView`, `BottomSheetScrollView`, …), by which the sheet learns its height.
 */
export function BottomSheetCustom({ header, children, ...sheet }: BottomSheetCustomProps) {
  return (
    <Sheet
      renderHandle={(handle, close) => (
        <>
          <BottomSheetHandle {...handle} />
          {typeof header === 'string' ? (
            <BottomSheetTitle title={header} onClose={close} marginBottom="s16" paddingHorizontal="s16" />
          ) : (
            header
          )}
        </>
      )}
      {...sheet}
    >
      <Box flexShrink={1}>{children}</Box>
    </Sheet>
  );
}
