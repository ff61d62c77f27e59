import type { MetaAccount, MetaDeal, UserInfo, UserRights, Wallet } from '@/api';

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
  wallets: Wallet[];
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
    wallets: [newWallet(id * 10, 0)],
  };
}

export function newWallet(id: number, balance: number): Wallet {
  return {
    id,
    type: 'primary',
    balance,
    balanceInUsd: balance,
    currency: 'USD',
    available: balance,
    availableInUsd: balance,
  };
}

/** What one unit of a currency is worth in US dollars. */
export const IN_USD: Record<string, number> = { USD: 1, USC: 0.01, EUR: 1.1 };

/** A trading account without open trades. */
export function newAccount(
  account: Pick<MetaAccount, 'id' | 'login' | 'name' | 'type' | 'typeId' | 'platform'> & Partial<MetaAccount>,
): MetaAccount {
  const { balance = 0, credit = 0, profit = 0, margin = 0, currency = 'USD' } = account;
  const rate = IN_USD[currency] ?? 1;
  const equity = balance + credit + profit;
  const available = Math.max(0, balance + profit - margin);
  return {
    server: account.platform === 'meta5' ? 'BrimoraIntl-Live2' : 'BrimoraIntl-Live4',
    currency,
    leverage: 500,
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
    isDemo: false,
    isBonus: false,
    isInvestor: false,
    metaServerEnabled: true,
    canTransferFrom: true,
    canTransferTo: true,
    isDepositAllowed: true,
    isWithdrawalAllowed: true,
    minDeposit: 10,
    ...account,
  };
}

const confirmed = {
  status: 'verified',
  confirmation: { email: true, phone: true, profile: true },
  regulation: { canDepositWithoutKyc: true, canOpenRealAccountWithoutKyc: true },
  isFirstDepositMade: true,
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
  verified.wallets = [newWallet(11, 1840.55)];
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
      isDemo: true,
      isDepositAllowed: false,
      isWithdrawalAllowed: false,
      canTransferFrom: false,
      canTransferTo: false,
      server: 'BrimoraIntl-Demo',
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

  return [verified, fresh, invited];
}
