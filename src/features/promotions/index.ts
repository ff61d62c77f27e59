export {
  getBonusAmount,
  getPeriodText,
  getPromocodeResultKey,
  getPromocodeResultText,
  getRequiredLots,
  getValidityText,
  getVoucherRequiredLots,
  getVoucherValidityText,
  isBonusVisibleButNotStarted,
} from './bonuses';
