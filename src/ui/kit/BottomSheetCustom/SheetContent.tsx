import { BottomSheetView } from '@gorhom/bottom-sheet';
import { Box, type BoxProps } from '../Box';

/** What a sheet holds when that need not scroll, within the sheet's margins. */
export const SheetContent = (box: BoxProps) => (
  <BottomSheetView>
    <Box paddingHorizontal="s16" paddingBottom="s32" {...box} />
  </BottomSheetView>
);
