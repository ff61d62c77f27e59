import { BottomSheetHandle } from '@gorhom/bottom-sheet';
import { UNITS } from '@/ui/theme';
import { Box, type BoxProps } from '../Box';
import { BottomSheetHeader } from './BottomSheetHeader';
import { Sheet, type SheetProps } from './Sheet';

interface BottomSheetCustomHeaderAsHandleProps extends SheetProps {
  header?: string;
  wrapperProps?: BoxProps;
}

/** A sheet with its title inside the drag handle. */
export function BottomSheetCustomHeaderAsHandle({
  header,
  wrapperProps,
  children,
  ...sheet
}: BottomSheetCustomHeaderAsHandleProps) {
  return (
    <Sheet
      renderHandle={(handle, close) => (
        // The same side padding as the content, so that the close button lines up with it.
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
