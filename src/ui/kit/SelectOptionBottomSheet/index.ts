export {
  type SelectOption,
  SelectOptionBottomSheet,
  type SelectOptionBottomSheetProps,
} from './SelectOptionBottomSheet';
