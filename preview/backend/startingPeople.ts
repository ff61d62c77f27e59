import { recentDeals } from './deals';
import { DEMO, newAccount, newPerson, newWallet, type Person } from './people';
import { thirtyAccounts } from './thirtyAccounts';
import { recentTransactions } from './transactions';

const confirmed = {
  status: 'verified',
  additionalStatus: 'verified',
  confirmation: { email: true, phone: true, profile: true },
  regulation: { canDepositWithoutKyc: true, canOpenRealAccountWithoutKyc: true },
  isFirstDepositMade: true,
  hasAutoDemoAccountCreated: true,
  hasAutoRealAccountCreated: true,
} as const;

/** Who can sign in from the start, each in another situation. */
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
  rich.accounts = thirtyAccounts();
  rich.wallets = [
    newWallet(41, 1_284_990.1),
    newWallet(42, 20_500, 'localDepository'),
    newWallet(43, 75, 'brimoraInternal'),
  ];
  rich.unreadMails = 128;

  return [verified, fresh, invited, rich];
}
