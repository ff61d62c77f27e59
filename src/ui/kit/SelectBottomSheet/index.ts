export { MultiSelectOnChangeActions } from './MultiSelectOnChangeActions';
export { SelectBottomSheet, type SelectBottomSheetProps } from './SelectBottomSheet';
export { SelectBottomSheetView } from './SelectBottomSheetView';
