/** Sheets and pieces that several features show, with those that a feature has at home. */
export { DebugMenu } from '@/app/debug/DebugMenu';
export { DeleteAccountBottomSheet } from '@/features/accounts/account-actions/DeleteAccountBottomSheet';
export { HubSpotConsent } from '@/features/accounts/home/consent/HubSpotConsent';
export { ReviewPopup } from '@/features/accounts/home/consent/ReviewPopup';
export { TradeButton } from '@/features/accounts/trade/TradeButton';
export { SelectUnit } from '@/features/accounts/unit-picker/SelectUnit';
export { PaymentHistory } from '@/features/payments/history/PaymentHistory';
export { PaymentHistoryList } from '@/features/payments/history/PaymentHistoryList';
export * from './DateFilter';
export * from './FullScreenBottomSheet';
export * from './HistoryListEmptyState';
export * from './HistoryListSkeleton';
export * from './MenuItemsBottomSheet';
export * from './RangeInput';
export * from './SwitchOption';
