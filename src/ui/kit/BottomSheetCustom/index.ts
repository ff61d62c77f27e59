export { BottomSheetBackdrop } from './BottomSheetBackdrop';
export { BottomSheetCustom, type BottomSheetCustomProps } from './BottomSheetCustom';
export { BottomSheetCustomHeaderAsHandle } from './BottomSheetCustomHeaderAsHandle';
export { BottomSheetHeader } from './BottomSheetHeader';
export { closeSheets, isQuestionOpen, isSheetOpen, Layer, useIsQuestionOpen } from './Layer';
export type { BottomSheetRef } from './Sheet';
export { SheetContent } from './SheetContent';
export { useSheet, useSheetFor } from './useSheet';
