export { FullScreenBottomSheet } from './FullScreenBottomSheet';
