import { BottomSheetHandle } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { Box } from '../Box';
import { BottomSheetTitle } from './BottomSheetTitle';
import { Sheet, type SheetProps } from './Sheet';

export interface BottomSheetCustomProps extends SheetProps {
  /** A string is rendered as a title row with a close button. Any other node is rendered unchanged. */
  header?: ReactNode;
}

/**
 * A sheet that slides up from the bottom. Its content must be one of the views of @gorhom/bottom-sheet 5.2
 * (`BottomSheetView`, `BottomSheetScrollView`, …), because only these report their height to the sheet.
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
