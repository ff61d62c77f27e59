/**
 * The public index of the sheets and other components that several features use. Some of them belong to a feature or
 * to `app`.
 */
export { DebugMenu } from '@/app/debug/DebugMenu';
export {
  BonusCreditOutBottomSheet,
  DisconnectInvestorBottomSheet,
  LeaveContestFundsModal,
} from '@/features/payments/components/warnings';
export { DateFilter, type Period, type PeriodName, usePeriodDates } from './DateFilter';
export { DeleteAccountBottomSheet } from './DeleteAccountBottomSheet';
export {
  LocalDepositorAttachDocument,
  LocalDepositorImage,
  RichGreetingText,
} from './Depositor';
export { FullScreenBottomSheet } from './FullScreenBottomSheet';
export { HistoryListEmptyState } from './HistoryListEmptyState';
export { HistoryListSkeleton } from './HistoryListSkeleton';
export { HubSpotConsent } from './HubSpotConsent';
export { type MenuItem, MenuItemsBottomSheet } from './MenuItemsBottomSheet';
export { OldBalancesNotice } from './OldBalancesNotice';
export { PaymentHistory, PaymentHistoryDetails, PaymentHistoryList } from './PaymentHistory';
export { RangeInput } from './RangeInput';
export { ReviewPopup } from './ReviewPopup';
export { SelectUnit } from './SelectUnit';
export { SwitchOption } from './SwitchOption';
export { DefaultAvatar, NotificationsButton, TabScreen } from './TabScreen';
export { TradeButton, type TradeTriggerProps } from './TradeButton';
