import { BottomSheetView } from '@gorhom/bottom-sheet';
import { Box, type BoxProps } from '../Box';

/** The content of a sheet that does not scroll, with the sheet's margins. */
export const SheetContent = (box: BoxProps) => (
  <BottomSheetView>
    <Box paddingHorizontal="s16" paddingBottom="s32" {...box} />
  </BottomSheetView>
);
