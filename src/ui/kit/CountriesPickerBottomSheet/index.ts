export {
  CountriesPickerBottomSheet,
  type CountriesPickerBottomSheetProps,
} from './CountriesPickerBottomSheet';
