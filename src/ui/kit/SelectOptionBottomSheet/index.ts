export { type SelectOption, SelectOptionBottomSheet } from './SelectOptionBottomSheet';
