/**
 * The public index of the shared functions. The files behind it import each other directly and never this index,
 * because that would create import cycles.
 */
export {
  analyticsLogEvent,
  logNavigation,
  setAnalyticsUserId,
  setAnalyticsUserProps,
} from '@/core/analytics/analytics';
export { dateKit } from '@/core/dates/dateKit';
export { formatDurationMs, formatTime, secToTime } from '@/core/dates/durations';
export { formatDate, formatDateUtc, formatDay, transformApiDate } from '@/core/dates/formatDate';
export { groupByDay } from '@/core/dates/groupByDay';
export { isNowInsideDayTimeRange, subtractYearsFromNow } from '@/core/dates/now';
export { CRASH_REPORT_DSN, logError, warn } from '@/core/errors/logError';
export { CustomEventEmitter, eventBus } from '@/core/events/eventBus';
export {
  blobToBase64,
  detectMimeType,
  formatBytes,
  getAllowedMimeTypeWithExtension,
} from '@/core/files/fileContent';
export { toFileRef, UnreadableFileError } from '@/core/files/pickedFiles';
export { type Photo, pickPhoto } from '@/core/files/pickPhoto';
export {
  copyDocumentsToSelectedDestination,
  getNewFileName,
  saveBase64File,
  saveFile,
  updateAndroidFilename,
} from '@/core/files/saveFile';
export { API_URL, deleteTestEnv, setTestEnv } from '@/core/http/apiUrl';
export { checkMaintenance } from '@/core/http/checkMaintenance';
export { openInAppBrowser } from '@/core/links/openInAppBrowser';
export { isWebAddress, openOutside } from '@/core/links/openOutside';
export {
  calculatePaymentAmount,
  calculatePaymentMethodFees,
  calculateStrategyEntryFee,
  calculateStrategyTotalFees,
  convertAmount,
} from '@/core/money/fees';
export {
  formatMoney,
  formatUsd,
  formatWithCode,
  getCurrencySign,
  leastAccepted,
} from '@/core/money/formatMoney';
export { copyText } from '@/core/notices/copyText';
export { processError, reportFailure } from '@/core/notices/processError';
export { showToastMessage, type ToastType } from '@/core/notices/showToastMessage';
export {
  formatPhone,
  getPhoneSchemaValidation,
  isExactValidMobilePhoneNumber,
  phoneNumberFitRegexWhenNormalized,
  validatePhoneNumber,
} from '@/core/phone/phone';
export {
  initializePushNotifications,
  ONESIGNAL_APP_ID,
  userOnesignalSubscribe,
} from '@/core/push/pushNotifications';
export {
  copiesOnMt4,
  getAccountBadgeColor,
  getAccountMetaLabel,
  getShouldHideDeleteAccountButton,
  getWithdrawable,
  isDemoAccountDisabledBeforeContest,
  isInvestorAccount,
  platformTabOf,
} from '@/core/units/accountRules';
export { openMetatraderAccount } from '@/core/units/openMetatraderAccount';
export {
  getTransactionDirection,
  getTransactionStatus,
  getTransactionType,
  getTransactionTypeString,
  TransactionTypes,
} from '@/core/units/transactions';
export {
  type FinancialUnit,
  FinancialUnitTypes,
  getUnitCurrency,
  getUnitName,
  getUnitType,
  isAccount,
  isInternalWallet,
  isLocalDepositor,
  isPsp,
  isSameUnit,
  isStrategy,
  isWallet,
  unitKey,
} from '@/core/units/units';
export { i18nInstance } from '@/i18n/runtime';
export { translate } from '@/i18n/translate';
export { useLanguage } from '@/i18n/useLanguage';
export { colorShade } from './colorShade';
export { capitalize, escapeHtml, fullNameOf, getLocalizedValue, validateEmailAddress } from './text';
