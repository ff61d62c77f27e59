export { CountriesPickerBottomSheet } from './CountriesPickerBottomSheet';
