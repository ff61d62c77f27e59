/** Sheets and pieces that several features show, with those that a feature has at home. */
export { DebugMenu } from '@/app/debug/DebugMenu';
export {
  BonusCreditOutBottomSheet,
  DisconnectInvestorBottomSheet,
  LeaveContestFundsModal,
} from '@/features/payments/components/warnings';
export {
  DateFilter,
  type DateFilterProps,
  type DatePeriodOption,
  type DatePeriodOptions,
  type DateRangeSelection,
} from './DateFilter';
export { DeleteAccountBottomSheet } from './DeleteAccountBottomSheet';
export { LocalDepositorAttachDocument, LocalDepositorImage } from './Depositor';
export { FullScreenBottomSheet, type FullScreenBottomSheetProps } from './FullScreenBottomSheet';
export { HistoryListEmptyState, type HistoryListEmptyStateProps } from './HistoryListEmptyState';
export { HistoryListSkeleton } from './HistoryListSkeleton';
export { HubSpotConsent } from './HubSpotConsent';
export { type MenuItem, MenuItemsBottomSheet, type MenuItemsBottomSheetProps } from './MenuItemsBottomSheet';
export { PaymentHistory, PaymentHistoryList } from './PaymentHistory';
export { RangeInput, type RangeInputProps } from './RangeInput';
export { ReviewPopup } from './ReviewPopup';
export { SelectUnit } from './SelectUnit';
export { SwitchOption, type SwitchOptionProps } from './SwitchOption';
export { DefaultAvatar, NotificationsButton, TabHeader } from './TabHeader';
export { TradeButton, type TradeTriggerProps } from './TradeButton';
