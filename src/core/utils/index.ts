/** The front door of the shared functions. What stands behind it imports from files, never from here. */
export {
  analyticsLogEvent,
  setAnalyticsUserId,
  setAnalyticsUserProps,
} from '@/core/analytics/analytics';
export { dateKit } from '@/core/dates/dateKit';
export { formatDurationMs, formatTime, secToTime } from '@/core/dates/durations';
export { formatDate, formatDateUtc } from '@/core/dates/formatDate';
export { isNowInsideDayTimeRange } from '@/core/dates/isNowInsideDayTimeRange';
export { subtractYearsFromNow } from '@/core/dates/subtractYearsFromNow';
export { logError } from '@/core/errors/logError';
export { CustomEventEmitter, eventBus } from '@/core/events/eventBus';
export { getAllowedMimeTypeWithExtension } from '@/core/files/allowedMimeTypes';
export { blobToBase64 } from '@/core/files/blobToBase64';
export { detectMimeType } from '@/core/files/detectMimeType';
export { formatBytes } from '@/core/files/formatBytes';
export { getNewFileName, updateAndroidFilename } from '@/core/files/freePath';
export { copyDocumentsToSelectedDestination, saveBase64File, saveFile } from '@/core/files/saveFile';
export { API_URL, deleteTestEnv, setTestEnv } from '@/core/http/apiUrl';
export { checkMaintenance } from '@/core/http/checkMaintenance';
export {
  calculatePaymentAmount,
  calculatePaymentMethodFees,
  calculateStrategyEntryFee,
  calculateStrategyTotalFees,
  convertAmount,
} from '@/core/money/fees';
export { formatMoney } from '@/core/money/formatMoney';
export { getCurrencySign } from '@/core/money/getCurrencySign';
export { processError } from '@/core/notices/processError';
export { reportFailure } from '@/core/notices/reportFailure';
export { showToastMessage, type ToastType } from '@/core/notices/showToastMessage';
export {
  formatPhone,
  getPhoneSchemaValidation,
  isExactValidMobilePhoneNumber,
  phoneNumberFitRegexWhenNormalized,
} from '@/core/phone/phone';
export { initializePushNotifications } from '@/core/push/initializePushNotifications';
export { userOnesignalSubscribe } from '@/core/push/userOnesignalSubscribe';
export { getAccountBadgeColor, getAccountMetaLabel } from '@/core/units/accountLabels';
export {
  getShouldHideDeleteAccountButton,
  isDemoAccountDisabledBeforeContest,
} from '@/core/units/accountRules';
export { getUnitCurrency } from '@/core/units/getUnitCurrency';
export { getUnitName } from '@/core/units/getUnitName';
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
  getUnitType,
  isAccount,
  isInternalWallet,
  isLocalDepositor,
  isPsp,
  isStrategy,
  isWallet,
} from '@/core/units/unitKinds';
export { capitalize } from './capitalize';
export { colorShade } from './colorShade';
export { getLocalizedValue } from './getLocalizedValue';
export { validateEmailAddress } from './validateEmailAddress';
