export { ConfirmQuestion } from './ConfirmQuestion';
export { ConfirmSheet, type ConfirmSheetProps } from './ConfirmSheet';
