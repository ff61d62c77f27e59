import { DEMO, type NewPerson, VERIFIED } from './people';
import { thirtyAccounts } from './thirtyAccounts';

export const VERA = 'vera@brimora.example';
export const NICO = 'nico@brimora.example';
export const PAULA = 'paula@brimora.example';
export const THEO = 'theo@brimora.example';

/** People whom several areas use, each in a different situation. */
export const STARTING_PEOPLE: NewPerson[] = [
  {
    situation: 'verified, with money and a history',
    password: 'Trader123!',
    user: {
      ...VERIFIED,
      id: 1,
      email: VERA,
      firstName: 'Vera',
      lastName: 'Lindqvist',
      phone: '+447400123456',
    },
    wallets: [{ id: 11, balance: 1840.55 }],
    accounts: [
      { id: 101, login: 5100101, name: 'Main', balance: 12480.37, profit: -126.4, margin: 310 },
      {
        id: 102,
        login: 4100102,
        name: 'Cents',
        type: 'Cent',
        typeId: 3,
        platform: 'meta4',
        currency: 'USC',
        balance: 25013,
      },
      { ...DEMO, id: 103, login: 5900103, name: 'Practice', typeId: 4, balance: 50000 },
    ],
  },
  {
    situation: 'new and unverified',
    password: 'Newcomer123!',
    user: { id: 2, email: NICO, firstName: 'Nico', lastName: 'Adeyemi' },
  },
  {
    situation: 'pre-registered, yet to complete it',
    password: 'Invited123!',
    user: {
      id: 3,
      email: PAULA,
      firstName: 'Paula',
      lastName: 'Santos',
      preRegistration: true,
      registrationMethod: 'telegramBot',
    },
  },
  {
    situation: 'verified, with thirty accounts of every kind',
    password: 'Collector123!',
    user: { ...VERIFIED, id: 4, email: THEO, firstName: 'Theo', lastName: 'Vandermeersch', isLd: true },
    wallets: [
      { id: 41, balance: 1_284_990.1 },
      { id: 42, balance: 20_500, type: 'localDepository' },
      { id: 43, balance: 75, type: 'brimoraInternal' },
    ],
    accounts: thirtyAccounts(),
  },
];
