import { BottomSheetHandle } from '@gorhom/bottom-sheet';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UNITS } from '@/ui/theme';
import { Box, type BoxProps } from '../Box';
import { BottomSheetHeader } from './BottomSheetHeader';
import { Sheet, type SheetProps } from './Sheet';

export interface BottomSheetCustomHeaderAsHandleProps extends SheetProps {
  header?: string;
  wrapperProps?: BoxProps;
}

/** A sheet that stays below the status bar, however high its content is. */
export function BottomSheetCustomHeaderAsHandle({
  header,
  topInset,
  wrapperProps,
  children,
  ...sheet
}: BottomSheetCustomHeaderAsHandleProps) {
  const insets = useSafeAreaInsets();
  return (
    <Sheet
      renderHandle={(handle, close) => (
        // As far from the sides as the content, so that the close button stands in line with it.
        <BottomSheetHandle {...handle} style={{ paddingHorizontal: UNITS.s16 }}>
          {header ? <BottomSheetHeader title={header} onClose={close} /> : null}
        </BottomSheetHandle>
      )}
      topInset={topInset ?? insets.top}
      {...sheet}
    >
      <Box flexShrink={1} {...wrapperProps}>
        {children}
      </Box>
    </Sheet>
  );
}
