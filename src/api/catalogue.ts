import type { PagedResult } from '@/core/http/types';
import type {
  BonusProgramToUserStatusOptions,
  BonusProgramTypeEnumOptions,
  DbTransTypeEnumOptions,
  UserCheckResultOptions,
} from './enums';
import { body, type TypesOf, takes } from './operation';
import type {
  InvestorMetaAccountInfo,
  MetaAccount,
  MetaAccountDeal,
  MetaDealFilter,
  MetaInfo,
  NewMetaAccount,
} from './records/accounts';
import type {
  ApplyBonusPromoCodeResult,
  AvailableBonusesFilter,
  BonusProgram,
  BonusProgramToUser,
} from './records/bonuses';
import type { CallableUser, CallRecord, CallTimes } from './records/calls';
import type {
  ApplicationQuery,
  ApplicationRecord,
  CtAccessUpdate,
  CtCreateStrategyRequest,
  CtDeal,
  CtInvestor,
  CtManagerInvestorFilter,
  CtManagerInvestorsPage,
  CtManagerStrategy,
  CtManagerStrategyDetails,
  CtPasswordSettings,
  CtPositionsPage,
  CtRatingFilter,
  CtStrategy,
  CtStrategyDetails,
  CtStrategyPassword,
  CtYieldChartRequest,
  CtYieldPoint,
} from './records/copyTrading';
import type {
  CommissionTransferRequest,
  DepositRequest,
  FundsTransaction,
  TransactionFilter,
  TransferFromAccountRequest,
  TransferRequest,
  Wallet,
  WalletOperationsFilter,
  WalletOperationsReport,
  WithdrawalBankAccount,
  WithdrawalBreakdown,
  WithdrawalForm,
  WithdrawalRequest,
} from './records/funds';
import type { KycAnswerSubmission, KycFormData, KycRecord, KycSettings, QFormRecord } from './records/kyc';
import type {
  LpGood,
  LpGoodsOrder,
  LpOperation,
  LpOrder,
  LpProductImage,
  LpRule,
  LpService,
} from './records/loyalty';
import type {
  MailFilter,
  MailMessage,
  MailMessageDetails,
  NewVoiceMessage,
  NotificationGroupFlags,
  NotificationGroupSettings,
  NotificationLanguageSettings,
  PushRegistration,
  RecipientFilter,
  RecipientOption,
  VoiceInboxFilter,
  VoiceInboxItem,
  VoiceMessage,
  VoiceMessageFilter,
  VoiceMessageUpdate,
  VoiceMetaData,
} from './records/messages';
import type {
  MainIbSummary,
  MonthlyVolume,
  PartnerCashbackStatus,
  PartnerInfo,
  PartnerReportFilter,
  PartnerReportSummary,
  TelegramBot,
  TelegramTokenCheck,
} from './records/partnership';
import type {
  CentaurumInstructions,
  ConversionRates,
  GlobxpayLookups,
  GlobxpayRegistration,
  GlobxpayWallets,
  KoraPayV2DepositResult,
  LomaBank,
  MoreBranch,
  PaymentHotBank,
  PayportInvoice,
  ProviderOption,
  Psp,
  PspDepositAnswer,
  PspMaintenanceState,
} from './records/payments';
import type { LocalizableText, MFileRef, Period } from './records/shared';
import type {
  MarketingMaterial,
  NewTicket,
  NewTicketComment,
  Ticket,
  TicketDetails,
  TicketRangeFilter,
} from './records/support';
import type {
  Captcha,
  CaptchaAnswer,
  CaptchaRequirement,
  CodeVerdict,
  ConfirmedProfile,
  Country,
  GlobalNotification,
  Language,
  LegalLinks,
  Manager,
  MarketingConsent,
  OneTimeCode,
  ProfileUpdate,
  Registration,
  RegistrationCompletion,
  ShippingAddress,
  SignInResult,
  UserInfo,
  UserRights,
} from './records/users';

/**
 * All operations of the backend. The key is the operation's name and also its path. `takes` lists the arguments in
 * the order of the server. Types that the app does not use are `unknown`.
 */
export const operations = {
  'def.user.user.prolongToken': takes('rememberMe').gives<string>(),
  'def.user.user.ensure': takes(body()),
  'def.user.user.getCurrentUserInfo': takes().gives<UserInfo>(),
  'def.user.user.createFirstAdmin': takes('email', 'firstName', 'lastName', 'password'),
  'def.user.user.captchaRequired': takes('email').gives<CaptchaRequirement>().but({ reads: true }),
  'def.user.user.signIn': takes(
    'email',
    'password',
    body<CaptchaAnswer>(),
    'rememberMe',
  ).gives<SignInResult>(),
  'def.user.tag.getAll': takes('type'),
  'def.user.tag.getRange': takes('skip', 'take', body()),
  'def.user.tag.getSingle': takes('id'),
  'def.user.tag.create': takes('type', 'name', body()),
  'def.user.tag.update': takes('id', body()),
  'def.user.tag.rename': takes('id', 'name'),
  'def.user.tag.delete': takes('id'),
  'def.user.language.getLanguages': takes().gives<Language[]>(),
  'def.user.language.getLogo': takes('id'),
  'def.user.language.setLanguage': takes('id'),
  'def.user.language.getLanguage': takes().gives<{ languages: Language[] }>(),
  'def.user.language.getTranslations': takes('area', 'languageId'),

  'user.captcha.generate': takes('email').gives<Captcha>(),

  'user.notification.global.getAll': takes()
    .gives<GlobalNotification[]>()
    .but({ refusedToPreRegistered: true }),

  'user.currency.getAll': takes(),
  'user.content.getSingle': takes('name'),
  'user.pspWire.downloadDepositInvoice': takes('id'),
  'user.schema.getSingle': takes(),
  'user.analysis.agree': takes(),
  'user.external.getInfo': takes(),
  'user.rights.get': takes().gives<UserRights>().but({ refusedToPreRegistered: true }),
  'user.summary.get': takes(),

  'user.user.changePassword': takes('oldPassword', 'newPassword'),
  'user.user.register': takes(body<Registration>()),
  'user.user.completeRegistration': takes(body<RegistrationCompletion>()),
  'user.user.confirmation': takes('id', 'secret'),
  'user.user.getNodes': takes(),
  'user.user.sendRecoveryPasswordLink': takes('email', body<CaptchaAnswer>()),
  'user.user.checkOneTimeLink': takes('id', 'secret'),
  'user.user.setPassword': takes('id', 'secret', 'password'),

  'user.confirmation.email.send': takes().gives<OneTimeCode>(),
  'user.confirmation.email.verify': takes('id', 'secret', 'pin').gives<CodeVerdict>(),
  'user.confirmation.phone.isVerificationRequired': takes().gives<boolean>(),
  'user.confirmation.phone.getVerificationType': takes('countryId')
    .gives<{ codeLength?: number } | null>()
    .but({ mayBeEmpty: true }),
  'user.confirmation.phone.generatePin': takes('phone', 'countryId').gives<OneTimeCode>(),
  'user.confirmation.phone.verifyPin': takes('id', 'secret', 'pin').gives<CodeVerdict>(),
  'user.confirmation.phone.save': takes('phone', 'countryId'),
  'user.confirmation.profile.getSingle': takes().gives<ConfirmedProfile | null>().but({ mayBeEmpty: true }),
  'user.confirmation.profile.update': takes(body<ProfileUpdate>()),
  'user.confirmation.profile.confirm': takes(),

  'user.profile.getDocument': takes('id'),
  'user.profile.getCurrentUserProfile': takes().gives<{ phone?: string; email?: string }>(),
  'user.profile.getShippingAddress': takes().gives<ShippingAddress | null>().but({ mayBeEmpty: true }),
  'user.profile.updateShippingAddress': takes(body<ShippingAddress>()),

  'user.country.getAllIdNameItems': takes('enabledOnly').gives<{ id: number; name: string }[]>(),
  'user.country.update': takes('countryId'),
  'user.hubspot.agree': takes(),
  'user.hubspot.dismiss': takes(),
  'user.hubspot.getStatus': takes().gives<MarketingConsent>().but({ refusedToPreRegistered: true }),
  'user.account.manager.my.tryGet': takes().gives<Manager | null>().but({ mayBeEmpty: true }),
  'user.account.manager.my.tryGetPhoto': takes(),
  'user.bd.manager.my.tryGet': takes().gives<Manager | null>().but({ mayBeEmpty: true }),
  'user.bd.manager.my.tryGetPhoto': takes(),

  'user.card.getSingle': takes('id'),
  'user.card.getFile': takes('id'),
  'user.card.verify': takes('type', body()),
  'user.card.getAll': takes(),
  'user.card.getRange': takes('skip', 'take'),

  'user.mobile.hasOpenedApp': takes().gives<boolean | null>().but({ mayBeEmpty: true }),
  'user.mobile.commitAppOpening': takes(),
  'user.mobile.calls.generateToken': takes()
    .gives<{ token: string }>()
    .but({ path: 'generateTokenAsync', reads: true }),
  'user.mobile.calls.syncUserAsync': takes(),
  'user.mobile.calls.createCallAsync': takes('toUserId').but({ query: false, mutation: false }),
  'user.mobile.calls.callsHistoryAsync': takes(body<{ skip: number; take: number }>())
    .gives<{ totalCount: number; calls: CallRecord[] }>()
    .but({ reads: true }),
  'user.mobile.calls.searchAsync': takes('search').gives<{ users: CallableUser[] }>().but({ reads: true }),
  'user.mobile.calls.updateCallTimesAsync': takes(body<CallTimes>()),
  'user.mobile.calls.reportMissedCallAsync': takes(body()),

  'user.lp.goods.getRange': takes('skip', 'take').gives<PagedResult<LpGood>>(),
  'user.lp.goods.getSingle': takes('id').gives<LpGood>(),
  'user.lp.goods.order': takes('id', body<LpGoodsOrder>()).gives<number>(),
  'user.lp.operation.getRange': takes('skip', 'take', body<Period>()).gives<PagedResult<LpOperation>>(),
  'user.lp.order.getRange': takes('skip', 'take').gives<PagedResult<LpOrder>>(),
  'user.lp.order.getSingle': takes('id').gives<LpOrder>(),
  'user.lp.order.submitDelivery': takes('id'),
  'user.lp.product.image.getContent': takes('id'),
  'user.lp.product.image.getProductImages': takes('productId').gives<LpProductImage[]>(),
  'user.lp.rule.getAll': takes().gives<LpRule[]>().but({ changesWithMoney: true }),
  'user.lp.rule.claim': takes('ruleId'),
  'user.lp.rule.getLogo': takes('ruleId', 'image'),
  'user.lp.services.getRange': takes('skip', 'take').gives<PagedResult<LpService>>(),
  'user.lp.services.getSingle': takes('id').gives<LpService>(),
  'user.lp.services.order': takes('id'),
  'user.lp.getPoints': takes().gives<number>(),
  'user.lp.getTermsAndConditionsUrl': takes().gives<{ termsAndConditionsUrl: LocalizableText }>(),

  'user.regulator.getRegulatorLegalLinks': takes('countryId')
    .gives<LegalLinks>()
    .but({ refusedToPreRegistered: true }),
  'user.regulator.getDefaultRegulatorLegalLinks': takes().gives<LegalLinks>(),

  'user.funds.generateCryptoAddressForMeta': takes('pspId', 'metaAccountId'),
  'user.funds.generateOtp': takes().gives<OneTimeCode>().but({ reads: true }),
  'user.funds.fromPspToWallet': takes('fromId', 'toId', body<DepositRequest>()).gives<PspDepositAnswer>(),
  'user.funds.fromPspToMeta': takes('fromId', 'toId', body<DepositRequest>()).gives<PspDepositAnswer>(),
  'user.funds.fromWalletToPsp': takes('fromId', 'toId', body<WithdrawalRequest>()).gives<PspDepositAnswer>(),
  'user.funds.fromMetaToPsp': takes('fromId', 'toId', body<WithdrawalRequest>()).gives<PspDepositAnswer>(),
  'user.funds.fromMetaToMeta': takes('fromId', 'toId', body<TransferFromAccountRequest>()),
  'user.funds.fromWalletToWallet': takes(
    'fromId',
    'toId',
    body<TransferRequest | CommissionTransferRequest>(),
  ),
  'user.funds.fromMetaToWallet': takes('fromId', 'toId', body<TransferFromAccountRequest>()),
  'user.funds.fromWalletToMeta': takes('fromId', 'toId', body<TransferRequest>()),
  'user.funds.fromPspToInvestor': takes('fromId', 'toId', body<DepositRequest>()).gives<PspDepositAnswer>(),
  'user.funds.fromWalletToInvestor': takes(
    'fromId',
    'toId',
    body<DepositRequest>(),
  ).gives<PspDepositAnswer>(),
  'user.funds.getWithdrawalBreakdown': takes()
    .gives<WithdrawalBreakdown | null>()
    .but({ mayBeEmpty: true, changesWithMoney: true }),
  'user.funds.canWithdrawMoneyWithoutCtInvestorDisconnect': takes('metaAccountId', 'amountInUsd')
    .gives<boolean>()
    .but({ changesWithMoney: true }),
  'user.funds.getWithdrawalBankAccounts': takes('pspId').gives<WithdrawalBankAccount[]>(),
  'user.funds.trans.getRange': takes('skip', 'take', body<TransactionFilter>())
    .gives<PagedResult<FundsTransaction>>()
    .but({ changesWithMoney: true }),
  'user.funds.trans.getSingle': takes('id').gives<FundsTransaction>().but({ changesWithMoney: true }),
  'user.funds.withdrawal.getApprovalDocument': takes('transId'),

  'user.wallet.getAll': takes()
    .gives<Wallet[]>()
    .but({ changesWithMoney: true, refusedToPreRegistered: true }),
  'user.wallet.getSingle': takes('id'),
  'user.wallet.querySingle': takes(body<Pick<Wallet, 'type'>>())
    .gives<Wallet | null>()
    .but({ mayBeEmpty: true, changesWithMoney: true }),
  'user.wallet.operation.getRange': takes('skip', 'take', body()),
  'user.wallet.report.operations.getRange': takes('skip', 'take', body<WalletOperationsFilter>())
    .gives<WalletOperationsReport>()
    .but({ changesWithMoney: true }),
  'user.wallet.report.operations.getRangeReportFile': takes(body(), 'fileType'),

  'user.meta.account.getAll': takes()
    .gives<MetaAccount[]>()
    .but({ changesWithMoney: true, refusedToPreRegistered: true }),
  'user.meta.account.getSingle': takes('id').gives<MetaAccount>().but({ changesWithMoney: true }),
  'user.meta.account.create': takes(body<NewMetaAccount>()).gives<MetaAccount>(),
  'user.meta.account.rename': takes('id', 'newName'),
  'user.meta.account.delete': takes('id'),
  'user.meta.account.getInvestorMetaAccountsInfo': takes()
    .gives<InvestorMetaAccountInfo[]>()
    .but({ changesWithMoney: true }),
  'user.meta.account.synchronize': takes('id'),
  'user.meta.account.deal.getRange': takes('skip', 'take', body<MetaDealFilter>())
    .gives<PagedResult<MetaAccountDeal>>()
    .but({ changesWithMoney: true }),
  'user.meta.account.deal.getPositions': takes('skip', 'take', 'accountId'),
  'user.meta.account.deal.getOrders': takes('skip', 'take', 'accountId'),
  'user.meta.getInfo': takes().gives<MetaInfo>(),
  'user.meta.getRange': takes('skip', 'take'),
  'user.meta.changeLeverage': takes('id', 'leverage'),
  'user.meta.checkMasterPassword': takes('id', 'password'),
  'user.meta.changeMasterPassword': takes('id', 'password'),
  'user.meta.changeInvestorPassword': takes('id', 'password'),

  'user.report.deals.parentalTree.getAll': takes(body()),
  'user.report.deals.parentalTree.getRange': takes('skip', 'take', body()),

  'user.ticket.create': takes(body<NewTicket>()),
  'user.ticket.getSingle': takes('id').gives<TicketDetails>(),
  'user.ticket.getRange': takes('skip', 'take', body<TicketRangeFilter>()).gives<PagedResult<Ticket>>(),
  'user.ticket.close': takes('id'),
  'user.ticket.reopen': takes('id'),
  'user.ticket.needAttention': takes(),
  'user.ticket.comment.create': takes('id', body<NewTicketComment>()),
  'user.ticket.comment.getFile': takes('id'),
  'user.ticket.comment.file.getSingle': takes('id'),
  'user.ticket.comment.file.getSingleRef': takes('id').gives<MFileRef>(),

  'user.marketing.marketingmaterial.getAllCategories': takes(),
  'user.marketing.marketingmaterial.getAll': takes(body<Record<string, never>>())
    .gives<MarketingMaterial[]>()
    .but({ refusedToPreRegistered: true }),
  'user.marketing.marketingmaterial.getRange': takes('skip', 'take', body()),
  'user.marketing.marketingmaterial.getImage': takes('id'),
  'user.marketing.common.getImageSizes': takes(),
  'user.marketing.common.getLogoTypes': takes(),
  'user.marketing.common.generateImageIdentifier': takes('imageId'),
  'user.marketing.common.getImageForUser': takes('id'),
  'user.marketing.common.getImage': takes('id'),
  'user.marketing.common.getAll': takes(),

  'user.application.getRange': takes('skip', 'take', body()),
  'user.application.getSingle': takes('id'),
  'user.application.tryGetLast': takes(body<ApplicationQuery>())
    .gives<ApplicationRecord | null>()
    .but({ mayBeEmpty: true }),
  'user.application.submitCtManagerNewStartTime': takes('ctManagerId', 'newStartTime'),
  'user.application.submitCtManagerNewLogo': takes('ctManagerId', body<MFileRef>()),

  'user.psp.pending': takes('id', 'secret'),
  'user.psp.pendingEx': takes('id', 'secret', 'additional'),
  'user.psp.success': takes('id', 'secret'),
  'user.psp.callback': takes('id', 'secret'),
  'user.psp.redirect': takes('id', 'secret'),
  'user.psp.getRange': takes('skip', 'take', body()),
  'user.psp.download': takes(body()),
  'user.psp.getConversionRates': takes().gives<ConversionRates>(),
  'user.psp.getAll': takes().gives<Psp[]>(),
  'user.psp.getSingle': takes('id', 'type', 'amount', 'currency').gives<
    Psp,
    { type: DbTransTypeEnumOptions }
  >(),
  'user.psp.getMaintenanceState': takes('pspId').gives<PspMaintenanceState>(),
  'user.psp.getLogo': takes('id'),
  'user.psp.crypto.node.callback': takes('secret', body()),
  'user.psp.ezyway.callback': takes(body()),
  'user.psp.ezyway.depositCallback': takes(),
  'user.psp.happypay.callback': takes(body()),
  'user.psp.ninepay.callback': takes(),
  'user.psp.paymenthot.getBankList': takes().gives<PaymentHotBank[]>().but({ mutation: false }),
  'user.psp.one2pay.depositCallback': takes(),
  'user.psp.operation.getRange': takes('skip', 'take', body()),
  'user.psp.qris.depositCallback': takes(),
  'user.psp.smilepayz.callback': takes(),
  'user.psp.touchngo.depositCallback': takes(),
  'user.psp.wallet.generateAddress': takes('pspId', 'walletId'),
  'user.psp.globxpay.provideOtp': takes('transId', 'otpCode'),
  'user.psp.globxpay.userExists': takes().gives<UserCheckResultOptions>(),
  'user.psp.globxpay.register': takes(body<GlobxpayRegistration>()),
  'user.psp.globxpay.getLookupsData': takes('langCode').gives<GlobxpayLookups>(),
  'user.psp.globxpay.getWallets': takes().gives<GlobxpayWallets>(),
  'user.psp.globxpay.getTradingAccount': takes(body()),
  'user.psp.globxpay.depositNotification': takes(body()),
  'user.psp.centaurum.getPaymentInstructions': takes('transId').gives<CentaurumInstructions>(),
  'user.psp.centaurum.callback': takes(),
  'user.psp.dev.deposit': takes(body()),
  'user.psp.dev.withdrawal': takes(body()),
  'user.psp.dev.check': takes(body()),
  'user.psp.korapay.getDepositState': takes('transId'),
  'user.psp.korapay.provideOtp': takes('transId', 'otpCode').gives<KoraPayV2DepositResult>(),
  'user.psp.korapay.confirmStkPrompt': takes('transId').gives<KoraPayV2DepositResult>(),
  'user.psp.korapay.resendAuthToken': takes('transId', 'authType'),
  'user.psp.korapay.callback': takes(),
  'user.psp.loma.getBanks': takes('pspId').gives<LomaBank[]>(),
  'user.psp.loma.getUserBankAccounts': takes('pspId').gives<WithdrawalBankAccount[]>(),
  'user.psp.more.callback': takes(),
  'user.psp.more.getPaymentMethods': takes('transactionId', 'publicKey'),
  'user.psp.more.updatePayment': takes('transactionId', 'publicKey', body()),
  'user.psp.more.getBranches': takes('pspId').gives<MoreBranch[]>(),
  'user.psp.more.getPayerRules': takes('pspId'),
  'user.psp.nexa.getDepositBanks': takes('pspId').gives<ProviderOption[]>(),
  'user.psp.nexa.getWithdrawalBanks': takes('pspId').gives<ProviderOption[]>(),
  'user.psp.payport.checkActiveInvoice': takes('pspId').gives<PayportInvoice>(),
  'user.psp.payport.withdrawalCallback': takes(),
  'user.psp.payport.getWithdrawalUrl': takes('transactionId'),
  'user.psp.payport.initiateWalletWithdrawal': takes('walletId', 'pspId', body<WithdrawalForm>()).gives<{
    url: string;
  }>(),
  'user.psp.payport.initiateMetaWithdrawal': takes('metaAccountId', 'pspId', body<WithdrawalForm>()).gives<{
    url: string;
  }>(),
  'user.psp.toppayment.getDepositMethods': takes('pspId').gives<ProviderOption[]>(),
  'user.psp.toppayment.getWithdrawalBanks': takes('pspId').gives<ProviderOption[]>(),
  'user.psp.xcoins.callback': takes(body()),
  'user.psp.xcoins.returnToSite': takes('transactionId'),

  'user.ld.cell.operation.getRange': takes('skip', 'take', body()),
  'user.ld.cell.getSingle': takes(),
  'user.ld.payment.confirmation.create': takes('transId', body<MFileRef>()),
  'user.ld.payment.confirmation.canCreate': takes('transId').gives<boolean>(),
  'user.ld.payment.confirmation.getContent': takes('transId'),
  'user.ld.payment.method.create': takes(body()),
  'user.ld.payment.method.getAll': takes(),
  'user.ld.payment.method.getSingle': takes('id'),
  'user.ld.payment.method.delete': takes('id'),
  'user.ld.payment.method.enable': takes('id'),
  'user.ld.payment.method.disable': takes('id'),
  'user.ld.payment.method.updateSingle': takes('id', body()),
  'user.ld.payment.method.deleteImage': takes('id'),
  'user.ld.payment.method.getDepositoryImage': takes('id'),
  'user.ld.psp.operation.getRange': takes('skip', 'take', body()),
  'user.ld.psp.operation.getSingle': takes('id'),
  'user.ld.psp.operation.approve': takes('id'),
  'user.ld.psp.operation.decline': takes('id'),
  'user.ld.psp.operation.download': takes(body()),
  'user.ld.getSingle': takes(),
  'user.ld.updateArea': takes('area'),
  'user.ld.updateRates': takes(body()),

  'user.qd.payment.confirmation.create': takes('transId', body<MFileRef>()),
  'user.qd.payment.confirmation.canCreate': takes('transId'),
  'user.qd.payment.confirmation.getContent': takes('transId'),
  'user.qd.payment.method.getDepositoryImage': takes('id'),
  'user.qd.payment.method.getImage': takes('depositoryImageId'),

  'user.kyc.getSingle': takes().gives<KycRecord>().but({ refusedToPreRegistered: true }),
  'user.kyc.sendForVerification': takes(),
  'user.kyc.switchKycSchema': takes('flowType'),
  'user.kyc.getSettings': takes().gives<KycSettings>().but({ refusedToPreRegistered: true }),
  'user.kyc.additional.getSingle': takes().gives<KycRecord>(),
  'user.kyc.additional.sendForVerification': takes(),
  'user.kyc.additional.getSettings': takes(),
  'user.kyc.object.of.proof.submit': takes('id'),
  'user.kyc.object.of.proof.submitAndComplete': takes('id'),
  'user.kyc.object.of.proof.additional.submit': takes('id'),
  'user.kyc.object.of.proof.additional.submitAndComplete': takes('id'),
  'user.kyc.object.of.proof.question.submitAnswers': takes(body<KycAnswerSubmission[]>()),
  'user.kyc.sumsub.startSession': takes().gives<{ token: string }>().but({ reads: true }),

  'user.qform.getSingle': takes().gives<QFormRecord | null>().but({ mayBeEmpty: true }),
  'user.qform.update': takes(body<KycFormData>()),
  'user.qform.verify': takes(body()),
  'user.qform.additional.getSingle': takes(),
  'user.qform.additional.update': takes(body<KycFormData>()),
  'user.qform.additional.verify': takes(body()),
  'user.qform.document.page.getAll': takes(),
  'user.qform.document.page.upload': takes('documentTypePageId', body<MFileRef>()),
  'user.qform.document.page.uploadBase64': takes('documentTypePageId', body()),
  'user.qform.document.page.getSingle': takes('id'),
  'user.qform.document.page.tryGetSingleByDocumentPage': takes('pageId'),
  'user.qform.document.page.additional.getAll': takes(),
  'user.qform.document.page.additional.upload': takes('documentTypePageId', body<MFileRef>()),
  'user.qform.document.page.additional.getSingle': takes('id'),
  'user.qform.document.page.additional.tryGetSingleByDocumentPage': takes('pageId'),
  'user.qform.faceImage.upload': takes(body<MFileRef>()),
  'user.qform.faceImage.uploadBase64': takes(body()),
  'user.qform.faceImage.isUploaded': takes().gives<boolean>(),
  'user.qform.faceImage.getSingle': takes(),
  'user.qform.faceImage.tryGetSingle': takes(),

  'user.ct.isVisible': takes().gives<boolean>().but({ query: 'useIsVisible', mutation: false }),
  'user.ct.investor.getAllMetaAccountsThatAreReadyToBeInvestors': takes(),
  'user.ct.investor.getAll': takes().gives<CtInvestor[]>().but({ changesWithMoney: true }),
  'user.ct.investor.getSingle': takes('id').gives<CtInvestor>().but({ changesWithMoney: true }),
  'user.ct.investor.update': takes('id'),
  'user.ct.investor.attach': takes('id', 'managerId'),
  'user.ct.investor.detach': takes('id'),
  'user.ct.investor.deal.getRange': takes('skip', 'take', body<{ investorId: number }>())
    .gives<PagedResult<CtDeal>>()
    .but({ changesWithMoney: true }),
  'user.ct.investor.deal.getPositions': takes('skip', 'take', 'investorId')
    .gives<CtPositionsPage>()
    .but({ changesWithMoney: true }),
  'user.ct.investor.deal.getOrders': takes('skip', 'take', 'investorId'),
  'user.ct.manager.getAllMetaAccountsThatAreReadyToBeManagers': takes()
    .gives<MetaAccount[]>()
    .but({ changesWithMoney: true }),
  'user.ct.manager.createNewAccount': takes(body()),
  'user.ct.manager.convertExistingAccount': takes(body<CtCreateStrategyRequest>()),
  'user.ct.manager.getAll': takes().gives<CtManagerStrategy[]>(),
  'user.ct.manager.getSingle': takes('id').gives<CtManagerStrategyDetails>(),
  'user.ct.manager.archive': takes('id'),
  'user.ct.manager.update': takes('id', body<CtAccessUpdate>()),
  'user.ct.manager.checkPassword': takes('id', 'password').gives<boolean>().but({ reads: true }),
  'user.ct.manager.deal.getRange': takes('skip', 'take', body<{ managerId: number }>()).gives<
    PagedResult<CtDeal>
  >(),
  'user.ct.manager.investor.getRange': takes(
    'skip',
    'take',
    body<CtManagerInvestorFilter>(),
  ).gives<CtManagerInvestorsPage>(),
  'user.ct.manager.investor.detach': takes('id'),
  'user.ct.manager.password.create': takes('ctManagerId', body<CtPasswordSettings>()),
  'user.ct.manager.password.getRange': takes('skip', 'take', body<{ ctManagerId: number }>()).gives<
    PagedResult<CtStrategyPassword>
  >(),
  'user.ct.manager.password.getSingle': takes('id'),
  'user.ct.manager.password.update': takes('id', body<CtPasswordSettings>()),
  'user.ct.manager.password.usage.getRange': takes('skip', 'take', body()),
  'user.ct.manager.password.usage.getSingle': takes('id'),
  'user.ct.manager.report.getRange': takes('skip', 'take', body()),
  'user.ct.rating.getColumns': takes(),
  'user.ct.rating.setColumns': takes(body()),
  'user.ct.rating.getRange': takes('skip', 'take', body<CtRatingFilter>()).gives<PagedResult<CtStrategy>>(),
  'user.ct.rating.download': takes(body()),
  'user.ct.rating.getTop': takes(body()),
  'user.ct.rating.getSingle': takes('id').gives<CtStrategyDetails>().but({ changesWithMoney: true }),
  'user.ct.rating.getAvatar': takes('id'),
  'user.ct.rating.getYieldChart': takes(body<CtYieldChartRequest>()).gives<CtYieldPoint[]>(),

  'user.bonus.program.getRange': takes(body<{ statuses: BonusProgramToUserStatusOptions[] }>())
    .gives<BonusProgramToUser[]>()
    .but({ changesWithMoney: true }),
  'user.bonus.program.getImage': takes('bonusProgramId'),
  'user.bonus.program.deactivateBonus': takes('bonusOperationId'),
  'user.bonus.program.transferCreditToBalance': takes('bonusOperationId'),
  'user.bonus.program.getBonusForKycProgramDetails': takes().gives<BonusProgram>(),
  'user.bonus.program.getAvailableBonuses': takes(body<AvailableBonusesFilter>())
    .gives<BonusProgram[]>()
    .but({ changesWithMoney: true }),
  'user.bonus.program.calculateBonus': takes(body()),
  'user.bonus.applyPromoCode': takes('promoCode', 'isMobileApplication', 'type').gives<
    ApplyBonusPromoCodeResult,
    { type?: BonusProgramTypeEnumOptions }
  >(),
  'user.bonus.createAccountForTransactionBonus': takes('bonusProgramId').gives<number>(),
  'user.bonus.activateBonusProgram': takes('bonusProgramId'),
  'user.bonus.activateVoucher': takes('bonusProgramId', 'voucherId'),

  'user.mail.getRange': takes('skip', 'take', body<MailFilter>())
    .gives<PagedResult<MailMessage>>()
    .but({ refusedToPreRegistered: true }),
  'user.mail.markAsSeen': takes('id'),
  'user.mail.getSingle': takes('id').gives<MailMessageDetails>(),
  'user.mail.delete': takes('id'),

  'user.notification.group.user.settings.isEnabled': takes('userId').gives<boolean>(),
  'user.notification.group.user.settings.get': takes('userId').gives<NotificationGroupSettings[]>(),
  'user.notification.group.user.settings.update': takes(body<NotificationGroupFlags>()),
  'user.notification.languages.settings.tryGet': takes()
    .gives<NotificationLanguageSettings | null>()
    .but({ mayBeEmpty: true }),
  'user.notification.languages.settings.update': takes(body<NotificationLanguageSettings>()),

  'user.onesignal.user.create': takes(body<PushRegistration>()),
  'user.onesignal.user.getByOneSignalId': takes('oneSignalId')
    .gives<{ isExisting: boolean } | null>()
    .but({ mayBeEmpty: true }),
  'user.onesignal.user.get': takes(),
  'user.onesignal.user.delete': takes(),

  'user.voice.inbox.getRange': takes(body<VoiceInboxFilter>())
    .gives<PagedResult<VoiceInboxItem>>()
    .but({ paged: true }),
  'user.voice.inbox.getFile': takes('id').gives<MFileRef>(),
  'user.voice.inbox.markAsRead': takes('id'),
  'user.voice.inbox.delete': takes('id'),
  'user.voice.inbox.getMetaData': takes(body<{ inboxIds: number[] }>()).gives<
    { inboxId: number; data: VoiceMetaData }[]
  >(),
  'user.voice.recipients.getAvailablePartnersTree': takes(body<RecipientFilter>()).gives<
    Record<string, number>
  >(),
  'user.voice.recipients.getAvailablePartnersLevel': takes(
    'level',
    'skip',
    'take',
    body<RecipientFilter>(),
  ).gives<RecipientOption[]>(),
  'user.voice.recipients.getAvailableClients': takes(body<RecipientFilter>()).gives<RecipientOption[]>(),
  'user.voice.getRange': takes(body<VoiceMessageFilter>())
    .gives<PagedResult<VoiceMessage>>()
    .but({ paged: true }),
  'user.voice.getSingle': takes('id').gives<VoiceMessage>(),
  'user.voice.getFile': takes('id').gives<MFileRef>(),
  'user.voice.getMetaData': takes(body<{ voiceIds: number[] }>()).gives<
    { voiceMessageId: number; data: VoiceMetaData }[]
  >(),
  'user.voice.create': takes(body<NewVoiceMessage>()),
  'user.voice.update': takes(body<VoiceMessageUpdate>()),
  'user.voice.sendToReview': takes('id'),
  'user.voice.sendToRecipients': takes('id'),

  'user.file.custom.getSingle': takes('name'),
  'user.file.system.getSingle': takes('type'),
  'user.file.system.getFavicon': takes(),
  'user.file.system.getMenuLogo': takes(),
  'user.file.transformation.transformFile': takes(body()),
  'user.file.transformation.transformBytes': takes(body()),
  'user.file.transformation.transform': takes(body()),

  'user.partner.report.summary.getSummary': takes(body<PartnerReportFilter>()).gives<PartnerReportSummary>(),
  'user.partner.embedded.getBlockPartnerSecret': takes().gives<string>(),
  'user.partner.embedded.getModalPartnerSecret': takes().gives<string>(),
  'user.partner.cashback.isEnabled': takes().gives<PartnerCashbackStatus>(),
  'user.partner.operation.getRange': takes('skip', 'take', body()),
  'user.partner.recipient.action.getRange': takes('skip', 'take', body()),
  'user.partner.recipient.create': takes(body()),
  'user.partner.recipient.getRange': takes('skip', 'take', body()),
  'user.partner.recipient.getSingle': takes('id'),
  'user.partner.recipient.update': takes('recipientId', body()),
  'user.partner.recipient.delete': takes('recipientId'),
  'user.partner.recipient.search': takes('searchString', 'limit'),
  'user.partner.referral.note.getRange': takes('skip', 'take', body()),
  'user.partner.referral.note.create': takes(body()),
  'user.partner.referral.note.update': takes('id', body()),
  'user.partner.referral.note.delete': takes('id'),
  'user.partner.referral.setAlias': takes('id', 'alias'),
  'user.partner.referral.getInformation': takes('id'),
  'user.partner.referral.getGeneral': takes('id'),
  'user.partner.referral.getFinance': takes('id'),
  'user.partner.referral.getTrading': takes('id'),
  'user.partner.telegram.bots.validateAccessToken': takes('accessToken').gives<TelegramTokenCheck>(),
  'user.partner.telegram.bots.create': takes('accessToken'),
  'user.partner.telegram.bots.getAll': takes().gives<TelegramBot[]>(),
  'user.partner.telegram.bots.get': takes('botId'),
  'user.partner.telegram.bots.checkStatus': takes('botId'),
  'user.partner.telegram.bots.delete': takes('botId'),
  'user.partner.tree.getTree': takes(),
  'user.partner.brimora.main.ib.getSummary': takes('programId')
    .gives<MainIbSummary | null>()
    .but({ mayBeEmpty: true }),
  'user.partner.getInfo': takes().gives<PartnerInfo>(),
  'user.partner.isReferralCodeValid': takes('refCode').gives<boolean>(),
  'user.partner.getRange': takes('skip', 'take', body()),

  'user.distributor.partner.operation.cashback.getRange': takes('skip', 'take', body()),

  'user.partnership.prize.getLogo': takes('id'),
  'user.partnership.prize.getSnapshot': takes(),
  'user.partnership.prize.acquire': takes('id'),
  'user.partnership.report.by.account.v2.getRange': takes('skip', 'take', body()),
  'user.partnership.report.by.account.v2.getRangeReportFile': takes(body(), 'fileType'),
  'user.partnership.report.by.clientsactivity.v2.getRange': takes('skip', 'take', body()),
  'user.partnership.report.by.clientsactivity.v2.getRangeReportFile': takes(body(), 'fileType'),
  'user.partnership.report.by.client.v2.getRange': takes('skip', 'take', body()),
  'user.partnership.report.by.client.v2.getRangeReportFile': takes(body(), 'fileType'),
  'user.partnership.report.networks.v2.getRange': takes('skip', 'take', body()),
  'user.partnership.report.networks.v2.getRangeReportFile': takes(body(), 'fileType'),
  'user.partnership.report.rebates.v2.getRange': takes('skip', 'take', body()),
  'user.partnership.report.rebates.v2.getRangeReportFile': takes(body(), 'fileType'),
  'user.partnership.report.getDefaultLevelsByReport': takes('reportType', 'from', 'to'),
  'user.partnership.report.summaryPartnerToMib': takes('partnerId').gives<MonthlyVolume[]>(),

  'user.recipient.partner.operation.cashback.getRange': takes('skip', 'take', body()),

  'guest.ct.rating.getTop': takes(body()),
  'guest.ct.rating.getRange': takes('skip', 'take', body()),
  'guest.ct.rating.getSingle': takes('id'),
  'guest.ct.rating.getAvatar': takes('id'),
  'guest.ct.rating.getColumns': takes(),
  'guest.ct.rating.setColumns': takes(body()),
  'guest.ct.rating.download': takes(body()),

  'guest.site.getInfo': takes(),
  'guest.schema.getAll': takes(),
  'guest.country.getLogo': takes('id'),
  'guest.country.getSnapshot': takes().gives<{ countries: Country[] }>(),
  'service.meta.getState': takes('name'),
  'service.meta.updateDeals': takes(body()),
  'service.meta.updateAccounts': takes(body()),
  'external.partner.findByMetaAccount': takes('login'),
};

type OperationName = keyof typeof operations;

/** The types of each operation by its name, for example `OperationTypes['user.meta.account.getAll']['response']`. */
export type OperationTypes = { [Name in OperationName]: TypesOf<(typeof operations)[Name]> };
