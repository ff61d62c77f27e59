/** Sheets and pieces that several features show, with those that a feature has at home. */
export { DebugMenu } from '@/app/debug/DebugMenu';
export { DeleteAccountBottomSheet } from '@/features/accounts/account-actions/DeleteAccountBottomSheet';
export { HubSpotConsent } from '@/features/accounts/home/consent/HubSpotConsent';
export { ReviewPopup } from '@/features/accounts/home/consent/ReviewPopup';
export { TradeButton } from '@/features/accounts/trade/TradeButton';
export { SelectUnit } from '@/features/accounts/unit-picker/SelectUnit';
export { PaymentHistory } from '@/features/payments/history/PaymentHistory';
export { PaymentHistoryList } from '@/features/payments/history/PaymentHistoryList';
export {
  DateFilter,
  type DateFilterProps,
  type DatePeriodOption,
  type DatePeriodOptions,
  type DateRangeSelection,
} from './DateFilter';
export { FullScreenBottomSheet, type FullScreenBottomSheetProps } from './FullScreenBottomSheet';
export { HistoryListEmptyState, type HistoryListEmptyStateProps } from './HistoryListEmptyState';
export { HistoryListSkeleton } from './HistoryListSkeleton';
export { type MenuItem, MenuItemsBottomSheet, type MenuItemsBottomSheetProps } from './MenuItemsBottomSheet';
export { RangeInput, type RangeInputProps } from './RangeInput';
export { SwitchOption, type SwitchOptionProps } from './SwitchOption';
