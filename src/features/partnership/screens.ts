export { WalletHistoryScreen } from './history/WalletHistoryScreen';
export { PartnershipScreen } from './PartnershipScreen';
export { ShareReferaalScreen } from './referral/ShareReferaalScreen';
