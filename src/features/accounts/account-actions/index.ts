export { AccountActionsBottomSheet } from './AccountActionsBottomSheet';
export { DeleteAccountBottomSheet } from './DeleteAccountBottomSheet';
