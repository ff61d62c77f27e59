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
import { recentDeals } from './deals';
import { thirtyAccounts } from './thirtyAccounts';
import { recentTransactions } from './transactions';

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

const confirmed = {
  status: 'verified',
  additionalStatus: 'verified',
  confirmation: { email: true, phone: true, profile: true },
  regulation: { canDepositWithoutKyc: true, canOpenRealAccountWithoutKyc: true },
  isFirstDepositMade: true,
  hasAutoDemoAccountCreated: true,
  hasAutoRealAccountCreated: true,
} as const;

export function startingPeople(): Person[] {
  const verified = newPerson(1, 'Trader123!', {
    ...confirmed,
    email: 'vera@brimora.example',
    firstName: 'Vera',
    lastName: 'Lindqvist',
    phone: '+447400123456',
  });
  verified.situation = 'verified, with money and a history';
  verified.seesCopyTrading = true;
  verified.wallets = [newWallet(11, 1840.55)];
  verified.transactions = recentTransactions();
  verified.unreadMails = 3;
  verified.deals = { 101: recentDeals(101), 102: recentDeals(102) };
  verified.accounts = [
    newAccount({
      id: 101,
      login: 5100101,
      name: 'Main',
      type: 'Standard',
      typeId: 1,
      platform: 'meta5',
      balance: 12480.37,
      profit: -126.4,
      margin: 310,
    }),
    newAccount({
      id: 102,
      login: 4100102,
      name: 'Cents',
      type: 'Cent',
      typeId: 3,
      platform: 'meta4',
      currency: 'USC',
      balance: 25013,
    }),
    newAccount({
      id: 103,
      login: 5900103,
      name: 'Practice',
      type: 'Standard',
      typeId: 4,
      platform: 'meta5',
      balance: 50000,
      ...DEMO,
    }),
  ];

  const fresh = newPerson(2, 'Newcomer123!', {
    email: 'nico@brimora.example',
    firstName: 'Nico',
    lastName: 'Adeyemi',
  });
  fresh.situation = 'new and unverified';

  const invited = newPerson(3, 'Invited123!', {
    email: 'paula@brimora.example',
    firstName: 'Paula',
    lastName: 'Santos',
    preRegistration: true,
    registrationMethod: 'telegramBot',
  });
  invited.situation = 'pre-registered, yet to complete it';

  const rich = newPerson(4, 'Collector123!', {
    ...confirmed,
    email: 'theo@brimora.example',
    firstName: 'Theo',
    lastName: 'Vandermeersch',
    isLd: true,
  });
  rich.situation = 'verified, with thirty accounts of every kind';
  rich.accounts = thirtyAccounts(newAccount);
  rich.wallets = [
    newWallet(41, 1_284_990.1),
    newWallet(42, 20_500, 'localDepository'),
    newWallet(43, 75, 'brimoraInternal'),
  ];
  rich.unreadMails = 128;

  return [verified, fresh, invited, rich];
}
