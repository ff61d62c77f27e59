export {
  ACCOUNTS,
  AUTH,
  CALLS_AUTHENTICATION,
  GLOBAL_NOTIFICATIONS,
  SETTINGS,
  USER_INFO,
} from '@/core/storage/persistStorage';
export { FONT_FAMILIES, LAYOUT, RV, scaleHeightSize, scaleWidthSize, UNITS } from '@/ui/theme';
export { CT_COEFFICIENTS } from './copyTradingCoefficients';
export { DATE_VALUES } from './dateValues';
export { getDefaultPspCurrency } from './getDefaultPspCurrency';
export { MAX_FILE_SIZE } from './maxFileSize';
export { paymentTypes } from './paymentTypes';
export { NON_BREAKABLE_SPACE, THIN_SPACE } from './spaces';
