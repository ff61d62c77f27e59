export { BonusDetailsScreen } from './details/BonusDetailsScreen';
export { VoucherDetailsScreen } from './details/VoucherDetailsScreen';
export { PromotionsScreen } from './list/PromotionsScreen';
