export { DeleteAccountBottomSheet } from './DeleteAccountBottomSheet';
