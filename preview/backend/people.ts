import type {
  CtPosition,
  FundsTransaction,
  KycSettings,
  MarketingConsent,
  MetaAccount,
  MetaDeal,
  UserInfo,
  UserRights,
  Wallet,
} from '@/api';

/** Someone who can sign in, with all that is theirs. */
export interface Person {
  /** Said at start: in which situation this person is. */
  situation: string;
  password: string;
  user: UserInfo;
  rights: UserRights;
  accounts: MetaAccount[];
  /** Closed trades by the account's id, the newest first. */
  deals: Record<number, MetaDeal[]>;
  /** Open trades by the id that links an account to its strategy. */
  positions: Record<number, CtPosition[]>;
  wallets: Wallet[];
  seesCopyTrading: boolean;
  /** Movements of money, the newest first. */
  transactions: FundsTransaction[];
  kycSettings: KycSettings;
  marketingConsent: MarketingConsent;
  unreadMails: number;
}

const rights: UserRights = {
  canDeposit: true,
  canWithdraw: true,
  canUseKycForBonusFlowAsync: false,
  featureRights: { allowCalls: false, voiceMessages: false },
  partnerToolsRights: {
    telegramBot: false,
    telegramBotsAmountLimit: 0,
    registrationBlock: false,
    registrationModal: false,
  },
};

/** Someone who has just signed up. */
export function newPerson(id: number, password: string, user: Partial<UserInfo>): Person {
  return {
    situation: 'signed up here',
    password,
    user: {
      id,
      email: '',
      firstName: '',
      lastName: '',
      countryId: 1,
      domain: 'my.brimora.example',
      status: 'notVerified',
      additionalStatus: 'notVerified',
      confirmation: { email: false, phone: false, profile: false },
      regulation: { canDepositWithoutKyc: false, canOpenRealAccountWithoutKyc: false },
      preRegistration: false,
      registrationMethod: 'default',
      isInsider: false,
      isFirstDepositMade: false,
      hasAutoDemoAccountCreated: false,
      hasAutoRealAccountCreated: false,
      isLd: false,
      isBdManager: false,
      hasAccountManager: false,
      hasBdManager: false,
      isAgreed: false,
      isLoyaltyProgramAssigned: false,
      ...user,
    },
    rights: structuredClone(rights),
    accounts: [],
    deals: {},
    positions: {},
    wallets: [newWallet(id * 10, 0)],
    seesCopyTrading: false,
    transactions: [],
    kycSettings: { processingKind: 'manual', currentKycFlowType: 'regular' },
    marketingConsent: { hasConsent: false, shouldShowPopup: false },
    unreadMails: 0,
  };
}

export function newWallet(id: number, balance: number, type: Wallet['type'] = 'primary'): Wallet {
  return {
    id,
    type,
    balance,
    balanceInUsd: balance,
    currency: 'USD',
    available: balance,
    availableInUsd: balance,
  };
}

/** What one unit of a currency is worth in US dollars. */
export const IN_USD: Record<string, number> = { USD: 1, USC: 0.01, EUR: 1.1 };

/** All that follows from the money of an account. */
export function figuresOf({
  balance = 0,
  credit = 0,
  profit = 0,
  margin = 0,
  currency = 'USD',
}: Partial<MetaAccount>) {
  const rate = IN_USD[currency] ?? 1;
  const equity = balance + credit + profit;
  const available = Math.max(0, balance + profit - margin);
  return {
    balance,
    balanceInUsd: balance * rate,
    credit,
    creditInUsd: credit * rate,
    profit,
    profitInUsd: profit * rate,
    margin,
    marginInUsd: margin * rate,
    equity,
    equityInUsd: equity * rate,
    availableForWithdrawal: available,
    availableForWithdrawalInUsd: available * rate,
  };
}

/** What demo accounts have in common: their money stays where it is. */
export const DEMO = {
  isDemo: true,
  isDepositAllowed: false,
  isWithdrawalAllowed: false,
  canTransferFrom: false,
  canTransferTo: false,
  server: 'BrimoraIntl-Demo',
} as const;

/** A trading account without open trades. */
export const newAccount = (
  account: Pick<MetaAccount, 'id' | 'login' | 'name' | 'type' | 'typeId' | 'platform'> & Partial<MetaAccount>,
): MetaAccount => ({
  server: account.platform === 'meta5' ? 'BrimoraIntl-Live2' : 'BrimoraIntl-Live4',
  currency: 'USD',
  leverage: 500,
  isDemo: false,
  isBonus: false,
  isInvestor: false,
  metaServerEnabled: true,
  canTransferFrom: true,
  canTransferTo: true,
  isDepositAllowed: true,
  isWithdrawalAllowed: true,
  minDeposit: 10,
  ...figuresOf(account),
  ...account,
});
