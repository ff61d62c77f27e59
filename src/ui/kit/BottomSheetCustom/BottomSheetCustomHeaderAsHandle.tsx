import { BottomSheetHandle } from '@gorhom/bottom-sheet';
import { UNITS } from '@/ui/theme';
import { Box, type BoxProps } from '../Box';
import { BottomSheetHeader } from './BottomSheetHeader';
import { Sheet, type SheetProps } from './Sheet';

export interface BottomSheetCustomHeaderAsHandleProps extends SheetProps {
  header?: string;
  wrapperProps?: BoxProps;
}

/** A sheet whose title is part of its handle. */
export function BottomSheetCustomHeaderAsHandle({
  header,
  wrapperProps,
  children,
  ...sheet
}: BottomSheetCustomHeaderAsHandleProps) {
  return (
    <Sheet
      renderHandle={(handle, close) => (
        // As far from the sides as the content, so that the close button stands in line with it.
        <BottomSheetHandle {...handle} style={{ paddingHorizontal: UNITS.s16 }}>
          {header ? <BottomSheetHeader title={header} onClose={close} /> : null}
        </BottomSheetHandle>
      )}
      {...sheet}
    >
      <Box flexShrink={1} {...wrapperProps}>
        {children}
      </Box>
    </Sheet>
  );
}
