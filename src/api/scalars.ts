import type {
  DbLpRuleImageEnumOptions,
  DbQFormFlowTypeOptions,
  DownloadTypeFileEnumOptions,
  KoraPayV2DepositAuthTypeOptions,
  ReportTypeEnumOptions,
} from './enums';

/**
 * The scalar arguments by the name of their query parameter. Each type is a tuple with one element, because editors
 * show the label of the element as the name of the argument.
 */
export interface Scalars {
  accessToken: [accessToken: string];
  accountId: [accountId: number];
  additional: [additional: string];
  alias: [alias: string];
  amount: [amount: number];
  amountInUsd: [amountInUsd: number];
  area: [area: string];
  authType: [authType: KoraPayV2DepositAuthTypeOptions];
  bonusOperationId: [bonusOperationId: number];
  bonusProgramId: [bonusProgramId: number];
  botId: [botId: number];
  contestId: [contestId: number];
  countryId: [countryId: number];
  ctManagerId: [ctManagerId: number];
  currency: [currency: string];
  depositoryImageId: [depositoryImageId: number];
  documentTypePageId: [documentTypePageId: number];
  email: [email: string];
  enabledOnly: [enabledOnly: boolean];
  fileId: [fileId: number];
  fileType: [fileType: DownloadTypeFileEnumOptions];
  firstName: [firstName: string];
  flowType: [flowType: DbQFormFlowTypeOptions];
  from: [from: string];
  fromId: [fromId: number];
  id: [id: number];
  image: [image: DbLpRuleImageEnumOptions];
  imageId: [imageId: number];
  investorId: [investorId: number];
  isMobileApplication: [isMobileApplication: boolean];
  langCode: [langCode: string];
  languageId: [languageId: number];
  lastName: [lastName: string];
  level: [level: number];
  leverage: [leverage: number];
  limit: [limit: number];
  login: [login: number];
  managerId: [managerId: number];
  metaAccountId: [metaAccountId: number];
  name: [name: string];
  newName: [newName: string];
  newPassword: [newPassword: string];
  newStartTime: [newStartTime: string];
  oldPassword: [oldPassword: string];
  oneSignalId: [oneSignalId: string];
  otpCode: [otpCode: string];
  pageId: [pageId: number];
  participantId: [participantId: number];
  partnerId: [partnerId: number];
  password: [password: string];
  phone: [phone: string];
  pin: [pin: string];
  productId: [productId: number];
  programId: [programId: number | undefined];
  promoCode: [promoCode: string];
  pspId: [pspId: number];
  publicKey: [publicKey: string];
  recipientId: [recipientId: number];
  refCode: [refCode: string];
  rememberMe: [rememberMe: boolean];
  reportType: [reportType: ReportTypeEnumOptions];
  ruleId: [ruleId: number];
  search: [search: string];
  searchString: [searchString: string];
  secret: [secret: string];
  skip: [skip: number];
  take: [take: number];
  to: [to: string];
  toId: [toId: number];
  toUserId: [toUserId: number];
  transId: [transId: number];
  transactionId: [transactionId: number];
  type: [type: string];
  userId: [userId: number];
  voucherId: [voucherId: number];
  walletId: [walletId: number];
}
