export { type MultiSelectOnChangeAction, MultiSelectOnChangeActions } from './MultiSelectOnChangeActions';
export { SelectBottomSheet, type SelectBottomSheetProps } from './SelectBottomSheet';
export { SelectBottomSheetView, type SelectBottomSheetViewProps } from './SelectBottomSheetView';
