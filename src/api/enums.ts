/** Creates an enumeration of the backend, in which each key is also its value. The keys keep the given order. */
function options<const Word extends string>(...words: Word[]) {
  // The object starts empty, so its type has to allow missing keys until the loop has run.
  // `Partial` says so here, and the cast at the end takes it away again.
  const all: Partial<Record<Word, Word>> = {};
  // The order of the writes becomes the order of `Object.keys` and `Object.values`, as long as no
  // word looks like a whole number: JavaScript would move a key such as '10' to the front. A word
  // given twice writes the same pair again and keeps its first position.
  for (const word of words) all[word] = word;
  // The cast is correct only because the loop has filled in all the words. It also ties a key to
  // its own literal, so `signIn` has the type 'signIn' and not `string`. Importers share this one
  // object, and freezing it makes an assignment in a module throw instead of changing the values
  // for everyone.
  return Object.freeze(all) as { readonly [W in Word]: W };
}

// Users, sign-up and verification

export const AuthTypeEnumOptions = options('registration', 'signIn', 'changePassword');
/**
 * A type and a constant may share a name, so one import serves both uses. As the keys equal the
 * values, `keyof typeof` yields the union of the values, here 'registration' | 'signIn' |
 * 'changePassword'. A word added to the call above widens the type by itself. Code that needs only
 * the union can use `import type`, as the account records do, and then loads nothing at run time.
 */
export type AuthTypeEnumOptions = keyof typeof AuthTypeEnumOptions;

/**
 * The word is both the key and the value, so renaming a key, for example changing the capitals in
 * `embeddediFrame`, also changes the string that is compared with the backend's.
 */
export const RegistrationMethodOptions = options('default', 'telegramBot', 'embeddediFrame');
export type RegistrationMethodOptions = keyof typeof RegistrationMethodOptions;

/**
 * There is no 'none' here: the neutral state is 'notVerified'. Code that treats 'none' as the
 * start in all enumerations would miss it.
 */
export const DbQFormStatusEnumOptions = options('notVerified', 'inReview', 'verified', 'rejected');
export type DbQFormStatusEnumOptions = keyof typeof DbQFormStatusEnumOptions;

export const DbQFormFlowTypeOptions = options('regular', 'kycForBonus');
export type DbQFormFlowTypeOptions = keyof typeof DbQFormFlowTypeOptions;

export const DbQFormProcessingKindOptions = options('none', 'manual', 'auto', 'external');
export type DbQFormProcessingKindOptions = keyof typeof DbQFormProcessingKindOptions;

/**
 * Two members report a completed run. A comparison with 'completed' alone does not match
 * 'completedAndSentToManual', so code that waits for the end has to name both, and 'error' as
 * well.
 */
export const DbQFormAutoProcessingStateEnumOptions = options(
  'none',
  'pending',
  'completed',
  'completedAndSentToManual',
  'error',
);
export type DbQFormAutoProcessingStateEnumOptions = keyof typeof DbQFormAutoProcessingStateEnumOptions;

/**
 * 'none' is a string that is not empty and therefore counts as true. `if (reason)` would take
 * 'none' for a reason to reject, so compare with the member instead.
 */
export const DbQFormAutoProcessingRejectReasonOptions = options(
  'none',
  'faceVerificationFailed',
  'documentTypeNotRecognized',
  'documentExpired',
  'textCouldNotBeRecognized',
  'securityChecksFailed',
  'documentTypesNotMatching',
  'documentHasNoAge',
  'ageIsTooLow',
  'idNumberExists',
  'unrecognizedProcessingError',
  'countryNotRegistered',
);
export type DbQFormAutoProcessingRejectReasonOptions = keyof typeof DbQFormAutoProcessingRejectReasonOptions;

export const DbQSchemaObjectOfProofKindOptions = options(
  'none',
  'identity',
  'address',
  'faceVerification',
  'questions',
);
export type DbQSchemaObjectOfProofKindOptions = keyof typeof DbQSchemaObjectOfProofKindOptions;

/**
 * With no neutral member, a question without a kind can only be expressed by a missing value.
 */
export const DbQSchemaObjectOfProofQuestionKindOptions = options('oneOption', 'multipleOptions', 'ownAnswer');
export type DbQSchemaObjectOfProofQuestionKindOptions =
  keyof typeof DbQSchemaObjectOfProofQuestionKindOptions;

export const DbQSchemaSectionFieldKindEnumOptions = options(
  'none',
  'firstName',
  'lastName',
  'phone',
  'city',
  'localName',
  'idNumber',
  'address',
  'dateOfBirth',
);
export type DbQSchemaSectionFieldKindEnumOptions = keyof typeof DbQSchemaSectionFieldKindEnumOptions;

/**
 * This list has a single 'number' and a 'date'. `DbDynamicFilterFieldTypeEnumOptions` has
 * 'integer', 'real' and 'dateTime' in their place, so the two field types need a mapping and
 * cannot be passed for one another.
 */
export const DbQSchemaSectionFieldTypeEnumOptions = options(
  'none',
  'string',
  'number',
  'date',
  'boolean',
  'splitter',
  'signature',
);
export type DbQSchemaSectionFieldTypeEnumOptions = keyof typeof DbQSchemaSectionFieldTypeEnumOptions;

export const DbSumsubReviewAnswerOptions = options('none', 'green', 'red');
export type DbSumsubReviewAnswerOptions = keyof typeof DbSumsubReviewAnswerOptions;

export const DbSumsubReviewRejectTypeOptions = options('none', 'retry', 'final');
export type DbSumsubReviewRejectTypeOptions = keyof typeof DbSumsubReviewRejectTypeOptions;

export const DbDocumentTypeEnumOptions = options('none', 'other', 'passport', 'utilityBill');
export type DbDocumentTypeEnumOptions = keyof typeof DbDocumentTypeEnumOptions;

export const DbUserGenderEnumOptions = options('none', 'male', 'female');
export type DbUserGenderEnumOptions = keyof typeof DbUserGenderEnumOptions;

export const PhoneTypeEnumOptions = options('none', 'sms', 'call');
export type PhoneTypeEnumOptions = keyof typeof PhoneTypeEnumOptions;

// Money movement, wallets and payment providers

export const DbTransTypeEnumOptions = options(
  'none',
  'pspToWallet',
  'pspToMeta',
  'pspToInvestor',
  'walletToWallet',
  'walletToPsp',
  'walletToMeta',
  'walletToInvestor',
  'metaToWallet',
  'metaToPsp',
  'metaToMeta',
);
/**
 * The keys read as source, 'To', destination, but not all pairs exist. 'walletToInvestor' is a
 * member, while 'metaToInvestor' and 'pspToPsp' are not, and no key starts with the investor. A
 * key put together from two ends must therefore be checked before use.
 */
export type DbTransTypeEnumOptions = keyof typeof DbTransTypeEnumOptions;

/**
 * These are words, not numbers, and `<` compares them by letters: 'first' < 'second' < 'zero',
 * which puts 'zero' last. To compare steps, use their position in `Object.keys`, which gives 0, 1
 * and 2.
 */
export const DbTransStepEnumOptions = options('zero', 'first', 'second');
export type DbTransStepEnumOptions = keyof typeof DbTransStepEnumOptions;

/**
 * 'completed' does not tell how a transaction ended. Success, error, rejection and cancellation
 * are members of `DbTransResultEnumOptions`.
 */
export const DbTransStatusEnumOptions = options('none', 'inProgress', 'completed');
export type DbTransStatusEnumOptions = keyof typeof DbTransStatusEnumOptions;

/**
 * 'cancelled' has a double l here, whereas the loyalty operations, the loyalty orders and the
 * contests use 'canceled'. A helper shared between them must know both strings.
 */
export const DbTransResultEnumOptions = options('none', 'success', 'error', 'rejected', 'cancelled');
export type DbTransResultEnumOptions = keyof typeof DbTransResultEnumOptions;

/**
 * The compiler compares these types by their strings, not by their names. 'rejected' is also a
 * transaction result, so comparing a review with `DbTransResultEnumOptions.rejected` compiles and
 * can be true.
 */
export const DbTransReviewEnumOptions = options('none', 'approved', 'rejected');
export type DbTransReviewEnumOptions = keyof typeof DbTransReviewEnumOptions;

export const DbPspOperationTypeEnumOptions = options('none', 'deposit', 'withdrawal');
export type DbPspOperationTypeEnumOptions = keyof typeof DbPspOperationTypeEnumOptions;

/**
 * 'error' and 'exception' are separate values, so a check for a failed operation that names only
 * one of them lets the other pass.
 */
export const DbPspOperationStatusEnumOptions = options('none', 'pending', 'completed', 'error', 'exception');
export type DbPspOperationStatusEnumOptions = keyof typeof DbPspOperationStatusEnumOptions;

export const DbWalletTypeEnumOptions = options(
  'none',
  'primary',
  'commission',
  'localDepository',
  'brimoraInternal',
  'brimoraDepository',
  'contestEntryFee',
);
export type DbWalletTypeEnumOptions = keyof typeof DbWalletTypeEnumOptions;

export const DbContestTransactionTypeEnumOptions = options('takeEntryFee', 'returnEntryFee', 'reward');
export type DbContestTransactionTypeEnumOptions = keyof typeof DbContestTransactionTypeEnumOptions;

export const DbCtInvestorReportTypeEnumOptions = options(
  'none',
  'entryFee',
  'subscriptionFee',
  'performanceFee',
);
export type DbCtInvestorReportTypeEnumOptions = keyof typeof DbCtInvestorReportTypeEnumOptions;

export const DbCardTypeEnumOptions = options('none', 'visa', 'masterCard');
export type DbCardTypeEnumOptions = keyof typeof DbCardTypeEnumOptions;

/**
 * All three members also occur in `DbQFormStatusEnumOptions`, which has 'rejected' in addition. A
 * card status is therefore accepted where a form status is expected, but not the other way round.
 */
export const DbCardStatusEnumOptions = options('notVerified', 'inReview', 'verified');
export type DbCardStatusEnumOptions = keyof typeof DbCardStatusEnumOptions;

/**
 * The loyalty of the compiler is to the strings: `DbLdAreaEnumOptions` and
 * `DbCtManagerAreaEnumOptions` have the same three members, so it does not notice when one area is
 * passed for another.
 */
export const DbDepositoryAreaEnumOptions = options('none', 'all', 'onlyReferrals');
export type DbDepositoryAreaEnumOptions = keyof typeof DbDepositoryAreaEnumOptions;

/**
 * `in` is a reserved word. Reading the member with a dot works, but destructuring has to rename
 * it, as in `const { in: incoming } = ...`. The same holds for `new`, `enum`, `public` and
 * `protected` in other enumerations.
 */
export const QDepositoryCellOperationDirectionOptions = options('in', 'out');
export type QDepositoryCellOperationDirectionOptions = keyof typeof QDepositoryCellOperationDirectionOptions;

export const DbLdAreaEnumOptions = options('none', 'all', 'onlyReferrals');
export type DbLdAreaEnumOptions = keyof typeof DbLdAreaEnumOptions;

export const VuLdCellOperationDirectionOptions = options('in', 'out');
export type VuLdCellOperationDirectionOptions = keyof typeof VuLdCellOperationDirectionOptions;

export const CentaurumPaymentInstructionsStatusOptions = options(
  'awaitingPaymentInstructions',
  'paymentInstructionsReady',
);
export type CentaurumPaymentInstructionsStatusOptions =
  keyof typeof CentaurumPaymentInstructionsStatusOptions;

/**
 * Lookups are case-sensitive. `stK_PROMPT` must be written with exactly these capitals, and a key
 * in another spelling yields `undefined`.
 */
export const KoraPayV2DepositAuthTypeOptions = options('otp', 'stK_PROMPT', 'redirect');
export type KoraPayV2DepositAuthTypeOptions = keyof typeof KoraPayV2DepositAuthTypeOptions;

/**
 * The result has three outcomes and all are non-empty strings, so it cannot be used as a yes or
 * no. 'notExists' would count as true.
 */
export const UserCheckResultOptions = options('notExists', 'notVerified', 'existsAndVerified');
export type UserCheckResultOptions = keyof typeof UserCheckResultOptions;

// Trading

export const DbMetaTypeEnumOptions = options('none', 'meta4', 'meta5');
export type DbMetaTypeEnumOptions = keyof typeof DbMetaTypeEnumOptions;

/**
 * The members equal those of `TP_MT_Report_Contracts_DbMetaDealTypeEnumOptions`, so the two types
 * can stand in for each other. That ends once a word is added to only one of them: the wider type
 * no longer fits the narrower one, and the compiler reports where they meet. The deals of the
 * account records use this one.
 */
export const Crm_Model_Domain_Meta_DbMetaDealTypeEnumOptions = options('none', 'balance', 'credit', 'trade');
export type Crm_Model_Domain_Meta_DbMetaDealTypeEnumOptions =
  keyof typeof Crm_Model_Domain_Meta_DbMetaDealTypeEnumOptions;

export const Crm_Model_Domain_Meta_DbMetaDealEntryEnumOptions = options(
  'none',
  'in',
  'out',
  'inOut',
  'outBy',
);
export type Crm_Model_Domain_Meta_DbMetaDealEntryEnumOptions =
  keyof typeof Crm_Model_Domain_Meta_DbMetaDealEntryEnumOptions;

export const Crm_Model_Domain_Meta_DbMetaDirectionEnumOptions = options('none', 'buy', 'sell');
export type Crm_Model_Domain_Meta_DbMetaDirectionEnumOptions =
  keyof typeof Crm_Model_Domain_Meta_DbMetaDirectionEnumOptions;

/**
 * There is no 'none' for a deal without a reason, and `reasonEnum` in `MetaAccountDeal` is not
 * optional. By its type, a deal therefore always has one of these eight reasons.
 */
export const Crm_Model_Domain_Meta_DbMetaDealReasonEnumOptions = options(
  'client',
  'expert',
  'dealer',
  'signal',
  'gateway',
  'mobile',
  'web',
  'api',
);
export type Crm_Model_Domain_Meta_DbMetaDealReasonEnumOptions =
  keyof typeof Crm_Model_Domain_Meta_DbMetaDealReasonEnumOptions;

export const TP_MT_Report_Contracts_DbMetaDealTypeEnumOptions = options('none', 'balance', 'credit', 'trade');
export type TP_MT_Report_Contracts_DbMetaDealTypeEnumOptions =
  keyof typeof TP_MT_Report_Contracts_DbMetaDealTypeEnumOptions;

export const TP_MT_Report_Contracts_DbMetaDealEntryEnumOptions = options(
  'none',
  'in',
  'out',
  'inOut',
  'outBy',
);
export type TP_MT_Report_Contracts_DbMetaDealEntryEnumOptions =
  keyof typeof TP_MT_Report_Contracts_DbMetaDealEntryEnumOptions;

export const TP_MT_Report_Contracts_DbMetaDirectionEnumOptions = options('none', 'buy', 'sell');
export type TP_MT_Report_Contracts_DbMetaDirectionEnumOptions =
  keyof typeof TP_MT_Report_Contracts_DbMetaDirectionEnumOptions;

export const TP_MT_Report_Contracts_DbMetaDealReasonEnumOptions = options(
  'client',
  'expert',
  'dealer',
  'signal',
  'gateway',
  'mobile',
  'web',
  'api',
);
export type TP_MT_Report_Contracts_DbMetaDealReasonEnumOptions =
  keyof typeof TP_MT_Report_Contracts_DbMetaDealReasonEnumOptions;

export const MuPositionTypeEnumOptions = options('none', 'buy', 'sell');
export type MuPositionTypeEnumOptions = keyof typeof MuPositionTypeEnumOptions;

/**
 * A member joins side and kind, which `OrderSideEnumOptions` and `OrderTypeEnumOptions` keep
 * apart: 'buy' and 'limit' correspond to 'op_buy_limit'. This works for 'limit' and 'stop' only.
 * 'market' has no counterpart here, so 'op_buy_market' would not be a member.
 */
export const MuOrderTypeEnumOptions = options(
  'none',
  'op_buy_limit',
  'op_sell_limit',
  'op_buy_stop',
  'op_sell_stop',
);
export type MuOrderTypeEnumOptions = keyof typeof MuOrderTypeEnumOptions;

export const OrderTypeEnumOptions = options('none', 'limit', 'stop', 'market');
export type OrderTypeEnumOptions = keyof typeof OrderTypeEnumOptions;

export const OrderSideEnumOptions = options('none', 'buy', 'sell');
export type OrderSideEnumOptions = keyof typeof OrderSideEnumOptions;

// Copy trading

export const DbCtCommissionTypeEnumOptions = options('none', 'percentage', 'amountInUsd');
/**
 * The share is called 'percentage' here but 'percent' in `BonusProgramTransactionEnumOptions`, so
 * the two cannot share a comparison.
 */
export type DbCtCommissionTypeEnumOptions = keyof typeof DbCtCommissionTypeEnumOptions;

export const DbCtSubscriptionPeriodEnumOptions = options('none', 'week', 'month');
export type DbCtSubscriptionPeriodEnumOptions = keyof typeof DbCtSubscriptionPeriodEnumOptions;

export const DbCtInvestorWithdrawalPolicyEnumOptions = options('none', 'noLimit', 'onlyProfit');
export type DbCtInvestorWithdrawalPolicyEnumOptions = keyof typeof DbCtInvestorWithdrawalPolicyEnumOptions;

export const DbCtManagerAreaEnumOptions = options('none', 'all', 'onlyReferrals');
export type DbCtManagerAreaEnumOptions = keyof typeof DbCtManagerAreaEnumOptions;

export const DbCtManagerAccessEnumOptions = options('none', 'public', 'protected');
export type DbCtManagerAccessEnumOptions = keyof typeof DbCtManagerAccessEnumOptions;

/**
 * A refusal is 'declined' here and a positive decision is 'approved', whereas the forms use
 * 'rejected' and 'verified'. A common status label needs a mapping for each enumeration.
 */
export const DbCtManagerStatusEnumOptions = options('notVerified', 'inReview', 'declined', 'approved');
export type DbCtManagerStatusEnumOptions = keyof typeof DbCtManagerStatusEnumOptions;

export const VuCtManagerInvestorTypeEnumOptions = options('all', 'attached', 'detached');
export type VuCtManagerInvestorTypeEnumOptions = keyof typeof VuCtManagerInvestorTypeEnumOptions;

export const TimeFrameEnumOptions = options('hour', 'day', 'week', 'month');
export type TimeFrameEnumOptions = keyof typeof TimeFrameEnumOptions;

export const DynamicOrderDirectionEnumOptions = options('none', 'asc', 'desc');
export type DynamicOrderDirectionEnumOptions = keyof typeof DynamicOrderDirectionEnumOptions;

export const DbDynamicFilterFieldTypeEnumOptions = options(
  'none',
  'string',
  'integer',
  'real',
  'enum',
  'dateTime',
  'boolean',
);
export type DbDynamicFilterFieldTypeEnumOptions = keyof typeof DbDynamicFilterFieldTypeEnumOptions;

export const DbApplicationTypeEnumOptions = options('none', 'ctManagerNewStartTime', 'ctManagerNewLogo');
export type DbApplicationTypeEnumOptions = keyof typeof DbApplicationTypeEnumOptions;

export const DbApplicationStatusEnumOptions = options('none', 'new', 'approved', 'declined');
export type DbApplicationStatusEnumOptions = keyof typeof DbApplicationStatusEnumOptions;

// Bonuses and promo codes

export const BonusProgramToUserStatusOptions = options(
  'active',
  'inProgress',
  'workedOff',
  'archived',
  'none',
);
/**
 * 'none' stands last in this enumeration, while it comes first in the others that have it.
 * Dropping the neutral member by position, as with `slice(1)`, would remove 'active' and keep
 * 'none', so filter by the word.
 */
export type BonusProgramToUserStatusOptions = keyof typeof BonusProgramToUserStatusOptions;

export const BonusProgramTypeEnumOptions = options(
  'none',
  'metaAccount',
  'transaction',
  'transactionWithCreditTransfer',
  'voucher',
);
export type BonusProgramTypeEnumOptions = keyof typeof BonusProgramTypeEnumOptions;

export const BonusProgramTransactionEnumOptions = options('fixedAmount', 'percent');
export type BonusProgramTransactionEnumOptions = keyof typeof BonusProgramTransactionEnumOptions;

export const BonusProgramVoucherTypeEnumOptions = options('individual', 'general', 'random');
export type BonusProgramVoucherTypeEnumOptions = keyof typeof BonusProgramVoucherTypeEnumOptions;

/**
 * 'workedOff' is also a member of `BonusProgramToUserStatusOptions`, and `MetaAccountBonus`
 * carries both statuses. Reading the wrong one of the two fields still compiles in a comparison
 * with 'workedOff'.
 */
export const DbBonusOperationStatusEnumOptions = options('none', 'creditedIn', 'workedOff', 'creditedOut');
export type DbBonusOperationStatusEnumOptions = keyof typeof DbBonusOperationStatusEnumOptions;

export const DbBonusOperationResultEnumOptions = options('none', 'success', 'error');
export type DbBonusOperationResultEnumOptions = keyof typeof DbBonusOperationResultEnumOptions;

/**
 * Two members mean success: 'success' and 'voucherSuccess'. Code that tests only the first would
 * show an accepted voucher as a failure. The keys are also the strings to compare with, including
 * `voucherUsageLimitRiched` and `voucherMetaMaintence`, so they must stay as they are.
 */
export const ApplyBonusPromoCodeResultOptions = options(
  'required',
  'success',
  'invalid',
  'completeKyc',
  'noAvailable',
  'notAvailableByCountry',
  'alreadyApplied',
  'downloadMobileApp',
  'kycForBonusRequired',
  'voucherSuccess',
  'voucherNotBelongsToUser',
  'voucherUsageLimitRiched',
  'voucherAlreadyUsed',
  'voucherExpiredOrInvalid',
  'voucherReachedMaxTradeAccountLimit',
  'voucherMetaMaintence',
  'voucherNoAvailableAccountType',
);
export type ApplyBonusPromoCodeResultOptions = keyof typeof ApplyBonusPromoCodeResultOptions;

// Loyalty programme and market

export const DbLpRulePeriodicityEnumOptions = options('anyTime', 'day', 'week', 'month', 'year', 'once');
/**
 * Only the four members from 'day' to 'year' name a calendar period. 'anyTime' and 'once' need
 * their own case wherever a period is turned into a length of time.
 */
export type DbLpRulePeriodicityEnumOptions = keyof typeof DbLpRulePeriodicityEnumOptions;

export const LpRuleProgressTypeEnumOptions = options('none', 'lots', 'clients');
export type LpRuleProgressTypeEnumOptions = keyof typeof LpRuleProgressTypeEnumOptions;

export const DbLpRuleConditionConsiderEnumOptions = options('own', 'directClients', 'directClientsSum');
export type DbLpRuleConditionConsiderEnumOptions = keyof typeof DbLpRuleConditionConsiderEnumOptions;

/**
 * Several members lie close together but are different conditions: 'kyc' and 'verification',
 * 'deposit' and 'firstDeposit'. A `switch` needs a case for both of a pair.
 */
export const DbLpRuleConditionEnumOptions = options(
  'kyc',
  'firstDeposit',
  'registration',
  'registrationAnniversary',
  'verification',
  'birthday',
  'mobileAppInstallation',
  'deposit',
  'openTrades',
  'firstTrade',
  'tradedLots',
);
export type DbLpRuleConditionEnumOptions = keyof typeof DbLpRuleConditionEnumOptions;

export const DbLpRuleImageEnumOptions = options('activeLogo', 'inactiveLogo');
export type DbLpRuleImageEnumOptions = keyof typeof DbLpRuleImageEnumOptions;

/**
 * The sizes are given from the smallest to the largest, and `Object.keys` keeps that order.
 * Sorting them as text would give l, m, s, xl, xs, xxl, xxxl, so sort by position in this list.
 */
export const ProductSizeOptions = options('xs', 's', 'm', 'l', 'xl', 'xxl', 'xxxl');
export type ProductSizeOptions = keyof typeof ProductSizeOptions;

/**
 * Only 'available' permits the purchase. Comparing with it, rather than listing the obstacles,
 * also refuses an obstacle that is added later.
 */
export const LpProductBuyAvailabilityOptions = options(
  'available',
  'notEnoughMoney',
  'limitAmountExceeded',
  'limitDurationAwaited',
  'verificationRequired',
  'kycRequired',
);
export type LpProductBuyAvailabilityOptions = keyof typeof LpProductBuyAvailabilityOptions;

export const DbLpProductMediaTypeEnumOptions = options('image', 'youtubeVideo');
export type DbLpProductMediaTypeEnumOptions = keyof typeof DbLpProductMediaTypeEnumOptions;

export const LpOperationTypeEnumOptions = options(
  'accured',
  'received',
  'spent',
  'expired',
  'waitingForClaim',
  'canceled',
);
export type LpOperationTypeEnumOptions = keyof typeof LpOperationTypeEnumOptions;

/**
 * The positions do not measure progress. 'rejected' is at 2, before 'processing' at 3, and
 * 'canceled' is at 7, after 'delivered' at 6. A test for "at least shipped" by position would
 * include canceled orders.
 */
export const DbLpOrderStateOptions = options(
  'none',
  'created',
  'rejected',
  'processing',
  'preparingForShipping',
  'shipped',
  'delivered',
  'canceled',
);
export type DbLpOrderStateOptions = keyof typeof DbLpOrderStateOptions;

// Partnership

export const DbPartnerOperationStatusEnumOptions = options(
  'none',
  'calculated',
  'transferred',
  'error',
  'preCalculated',
  'aggregated',
);
/**
 * The order is not that of a process: 'preCalculated' is at position 4, after 'calculated' at 1
 * and 'transferred' at 2. Compare with the members themselves and not by position.
 */
export type DbPartnerOperationStatusEnumOptions = keyof typeof DbPartnerOperationStatusEnumOptions;

export const DbPartnershipPrizeStatusEnumOptions = options('none', 'achieved', 'requested', 'received');
export type DbPartnershipPrizeStatusEnumOptions = keyof typeof DbPartnershipPrizeStatusEnumOptions;

export const WalletOperationsFilterByEnumOptions = options(
  'all',
  'rebate',
  'cashback',
  'additionalCommission',
  'withdrawal',
);
export type WalletOperationsFilterByEnumOptions = keyof typeof WalletOperationsFilterByEnumOptions;

export const ReportTypeEnumOptions = options('directClients', 'directAccounts', 'rebates');
export type ReportTypeEnumOptions = keyof typeof ReportTypeEnumOptions;

export const DownloadTypeFileEnumOptions = options('excel', 'csv');
export type DownloadTypeFileEnumOptions = keyof typeof DownloadTypeFileEnumOptions;

/**
 * A used token is not reported as 'invalid'. To refuse both, test for anything other than 'valid'.
 * To explain the refusal, tell the two apart.
 */
export const AccessTokenValidationStateOptions = options('valid', 'invalid', 'alreadyUsed');
export type AccessTokenValidationStateOptions = keyof typeof AccessTokenValidationStateOptions;

// Messages, notices, support and marketing

export const DbMailUserStatusEnumOptions = options('none', 'seen');
export type DbMailUserStatusEnumOptions = keyof typeof DbMailUserStatusEnumOptions;

export const MmGlobalNotificationUserEnumOptions = options('success', 'error', 'warning', 'info');
export type MmGlobalNotificationUserEnumOptions = keyof typeof MmGlobalNotificationUserEnumOptions;

/**
 * The names read like flags, but the values are strings, so 'isIosPush' is never `true` or
 * `false`. They also differ from 'iosPush' and 'androidPush' in `TypeEnumOptions`, and a direct
 * comparison of the two never matches.
 */
export const OneSignalNotificationTypeOptions = options('isIosPush', 'isAndroidPush');
export type OneSignalNotificationTypeOptions = keyof typeof OneSignalNotificationTypeOptions;

/**
 * Not all members are push channels: 'email' and 'sms' are in the list too. The other eleven end
 * in 'Push', and this ending tells them apart.
 */
export const TypeEnumOptions = options(
  'iosPush',
  'androidPush',
  'fireOSPush',
  'chromeExtensionPush',
  'chromePush',
  'windowsPush',
  'safariLegacyPush',
  'firefoxPush',
  'macOSPush',
  'huaweiPush',
  'safariPush',
  'email',
  'sms',
);
export type TypeEnumOptions = keyof typeof TypeEnumOptions;

/**
 * 'rejected' comes after 'sent', at position 6 after 5, so a later position does not mean that a
 * message has gone out.
 */
export const DbVoiceMessageStatusEnumOptions = options(
  'none',
  'notReviewed',
  'inReview',
  'approved',
  'sending',
  'sent',
  'rejected',
);
export type DbVoiceMessageStatusEnumOptions = keyof typeof DbVoiceMessageStatusEnumOptions;

export const DbVoiceMessageRecipientsTypeEnumOptions = options('none', 'countries', 'clients', 'partners');
export type DbVoiceMessageRecipientsTypeEnumOptions = keyof typeof DbVoiceMessageRecipientsTypeEnumOptions;

export const DbTicketStatusEnumOptions = options('open', 'closed', 'pending');
export type DbTicketStatusEnumOptions = keyof typeof DbTicketStatusEnumOptions;

export const MaterialTypeEnumOptions = options('banner', 'logo', 'text');
export type MaterialTypeEnumOptions = keyof typeof MaterialTypeEnumOptions;

/**
 * The word in front lets the keys be read with a dot, as in `.size9X16`, which a name that begins
 * with a digit would not allow. The X is a capital, so a ratio written as '9x16' must be converted
 * first.
 */
export const DbMmImageTypesEnumOptions = options('none', 'size9X16', 'size1X1', 'size16X9');
export type DbMmImageTypesEnumOptions = keyof typeof DbMmImageTypesEnumOptions;

export const DbMmConditionEnumOptions = options('none', 'activeBonus', 'neverConnectedToStrategy');
export type DbMmConditionEnumOptions = keyof typeof DbMmConditionEnumOptions;

export const DbSystemFileTypeEnumOptions = options('none', 'favicon', 'menuLogo');
export type DbSystemFileTypeEnumOptions = keyof typeof DbSystemFileTypeEnumOptions;

// The contest service

export const ContestStatusOptions = options(
  'new',
  'upcoming',
  'registrationOpen',
  'comingSoon',
  'running',
  'finished',
  'canceled',
  'deleted',
);
/**
 * 'canceled' and 'deleted' follow 'finished', at positions 6 and 7 after 5. A test by position for
 * contests that have at least started, from 'running' at 4, would therefore also take in contests
 * that were canceled or deleted.
 */
export type ContestStatusOptions = keyof typeof ContestStatusOptions;

/**
 * 'markedToDisqualify' is also the beginning of the two members for start and finish. `startsWith`
 * finds all three marks, while an equality test finds only the plain one. Neither matches
 * 'disqualified', which needs its own check.
 */
export const ContestParticipantStatusOptions = options(
  'joined',
  'left',
  'markedToDisqualifyOnStart',
  'markedToDisqualify',
  'markedToDisqualifyOnFinish',
  'disqualified',
);
export type ContestParticipantStatusOptions = keyof typeof ContestParticipantStatusOptions;

/**
 * All members name an obstacle, and none says that the validation has passed.
 * 'balanceBelowRequiredMinimum' is also the beginning of the member that ends in 'WithEntryFee',
 * so match the whole string and not its start.
 */
export const ContestValidationEnumOptions = options(
  'depositDuringContest',
  'withdrawalDuringContest',
  'balanceBelowRequiredMinimum',
  'balanceExceedsRequiredMaximum',
  'balanceNotMeetRequirements',
  'openTradesNotAllowed',
  'creditNotAllowed',
  'minimumRequiredValueNotReached',
  'minimumClosedTradesNotReached',
  'maxAllowedDrawDownExceeded',
  'totalTradingResultShouldBePositive',
  'maxParticipantsCountReached',
  'balanceBelowRequiredMinimumWithEntryFee',
  'participatingInAnotherContest',
  'participatingInThisContest',
  'registrationClosed',
  'contestFinished',
  'contestCanceled',
);
export type ContestValidationEnumOptions = keyof typeof ContestValidationEnumOptions;

/**
 * The units are plural here, while `TimeFrameEnumOptions` has 'hour' and 'day'. The two
 * enumerations have no value in common.
 */
export const ContestPeriodOptions = options('hours', 'days');
export type ContestPeriodOptions = keyof typeof ContestPeriodOptions;

export const ContestWinningConditionsOptions = options('absoluteProfit', 'tradedLots', 'growth');
export type ContestWinningConditionsOptions = keyof typeof ContestWinningConditionsOptions;

export const ContestPrizeStatusOptions = options('inReview', 'waitingForDelivery', 'rewarded');
export type ContestPrizeStatusOptions = keyof typeof ContestPrizeStatusOptions;

export const ContestPrizeTypeOptions = options('fixedAmount', 'dynamicRatio', 'physicalPrize', 'prizePool');
export type ContestPrizeTypeOptions = keyof typeof ContestPrizeTypeOptions;

/**
 * The positive decision is 'approved', not 'verified' as for the forms, and there is no
 * 'inReview'. Code written for the status of a form would miss an approval here.
 */
export const ContestPersonalDataStatusOptions = options('notVerified', 'approved', 'rejected');
export type ContestPersonalDataStatusOptions = keyof typeof ContestPersonalDataStatusOptions;

export const ContestGroupRewardTypeOptions = options('noReward', 'fixedAmount', 'multiplier');
export type ContestGroupRewardTypeOptions = keyof typeof ContestGroupRewardTypeOptions;

/**
 * A group without a reward is 'groupHasNoReward' here but 'noReward' in
 * `ContestGroupRewardTypeOptions`, so the status and the type cannot be compared directly.
 * 'notEligible' is a separate case.
 */
export const ContestGroupRewardDtoStatusOptions = options(
  'paid',
  'pendingPayment',
  'pendingContest',
  'notEligible',
  'groupHasNoReward',
);
export type ContestGroupRewardDtoStatusOptions = keyof typeof ContestGroupRewardDtoStatusOptions;

export const ContestTypeOptions = options('standard', 'extended');
export type ContestTypeOptions = keyof typeof ContestTypeOptions;

/**
 * Four results also occur in `ApplyBonusPromoCodeResultOptions`: 'required', 'success',
 * 'downloadMobileApp' and 'alreadyApplied'. 'notFound' does not, as the bonus codes have
 * 'invalid', so a shared handler needs a case of its own for it.
 */
export const ApplyContestPromoCodeResultOptions = options(
  'required',
  'success',
  'notFound',
  'downloadMobileApp',
  'alreadyApplied',
);
export type ApplyContestPromoCodeResultOptions = keyof typeof ApplyContestPromoCodeResultOptions;
