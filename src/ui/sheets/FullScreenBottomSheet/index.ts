export { FullScreenBottomSheet, type FullScreenBottomSheetProps } from './FullScreenBottomSheet';
