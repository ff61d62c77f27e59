/** What other features use of the accounts. The screens are in `screens.ts`. */
export { DeleteAccountBottomSheet } from './account-actions/DeleteAccountBottomSheet';
export { DefaultAvatar } from './components/DefaultAvatar';
export { NotificationsButton } from './components/NotificationsButton';
export { TradeButton } from './trade/TradeButton';
export { SelectUnit } from './unit-picker/SelectUnit';
