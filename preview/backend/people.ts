import type { FundsTransaction, MetaAccount, UserInfo, UserRights, Wallet } from '@/api';
import { figuresOf, walletFiguresOf } from './money';
import { byId, Refusal } from './refusal';
import type { World } from './world';

/** A person who can sign in, with the data that all areas share. An area keeps its own data with `perPerson`. */
export interface Person {
  readonly world: World;
  /** The description that the preview lists beside the email address and the password. */
  situation: string;
  password: string;
  user: UserInfo;
  rights: UserRights;
  accounts: MetaAccount[];
  wallets: Wallet[];
  /** The person's money movements, the newest first. */
  transactions: FundsTransaction[];
}

/** How a person differs from one who has just signed up. Default: an empty wallet and no trading account. */
export interface NewPerson {
  situation: string;
  password?: string;
  user: Partial<UserInfo> & { email: string };
  rights?: Partial<UserRights>;
  wallets?: Partial<Wallet>[];
  accounts?: Partial<MetaAccount>[];
}

export const VERIFIED = {
  status: 'verified',
  additionalStatus: 'verified',
  confirmation: { email: true, phone: true, profile: true },
  regulation: { canDepositWithoutKyc: true, canOpenRealAccountWithoutKyc: true },
  isFirstDepositMade: true,
  hasAutoDemoAccountCreated: true,
  hasAutoRealAccountCreated: true,
} as const;

const RIGHTS: UserRights = {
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

/** Returns whether the person is verified, or may do this without verification. */
export const isCleared = ({ user }: Person, exemption: keyof UserInfo['regulation']) =>
  user.status === 'verified' || user.regulation[exemption];

export function newPerson(world: World, given: NewPerson): Person {
  // The areas change these objects, so each world needs its own copy.
  const {
    situation,
    password = 'Trader123!',
    user,
    rights,
    wallets = [{}],
    accounts = [],
  } = structuredClone(given);
  const person: Person = {
    world,
    situation,
    password,
    user: {
      id: world.nextId(),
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
    rights: { ...structuredClone(RIGHTS), ...rights },
    accounts: [],
    wallets: [],
    transactions: [],
  };
  for (const wallet of wallets) addWallet(person, wallet);
  for (const account of accounts) addAccount(person, account);
  return person;
}

/** Adds a wallet. Default: an empty primary wallet in US dollars. */
export function addWallet({ world, wallets }: Person, given: Partial<Wallet> = {}): Wallet {
  const wallet: Wallet = { id: world.nextId(), type: 'primary', ...given, ...walletFiguresOf(given) };
  wallets.push(wallet);
  return wallet;
}

/** The fields that all demo accounts share. Their money cannot be moved. */
export const DEMO = {
  isDemo: true,
  isDepositAllowed: false,
  isWithdrawalAllowed: false,
  canTransferFrom: false,
  canTransferTo: false,
  server: 'BrimoraIntl-Demo',
} as const;

/** Adds a trading account. Default: an empty real Standard account on MT5 in US dollars. */
export function addAccount({ world, accounts }: Person, given: Partial<MetaAccount> = {}): MetaAccount {
  const { id = world.nextId(), platform = 'meta5' } = given;
  const account: MetaAccount = {
    id,
    login: (platform === 'meta5' ? 5_100_000 : 4_100_000) + id,
    name: '',
    type: 'Standard',
    typeId: 1,
    platform,
    server: platform === 'meta5' ? 'BrimoraIntl-Live2' : 'BrimoraIntl-Live4',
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
    minDeposit: given.balance ? 0 : 10,
    ...given,
    ...figuresOf(given),
  };
  accounts.push(account);
  return account;
}

export const accountOf = ({ accounts }: Person, id: string | number): MetaAccount => byId(accounts, id);

/** Returns the wallet with this id or type. */
export function walletOf({ wallets }: Person, which: string | number = 'primary'): Wallet {
  const wallet = wallets.find(({ id, type }) => type === which || id === Number(which));
  if (!wallet) throw new Refusal('WalletNotFound', 'There is no such wallet');
  return wallet;
}
