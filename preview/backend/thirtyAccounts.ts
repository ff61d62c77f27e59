import type { MetaAccount } from '@/api';
import { inDays } from './seeding';

type Kind = Pick<MetaAccount, 'name' | 'type' | 'typeId' | 'platform'> & Partial<MetaAccount>;

const TOMORROW = inDays(1).slice(0, 19);

const contest = {
  id: 12,
  contestName: 'Spring Cup',
  displayName: { translations: { en: 'Spring Cup' } },
  startDate: TOMORROW,
  disabledBeforeRunningContest: true,
  depositForbidden: true,
  withdrawalForbidden: true,
};

const self = 'theo@brimora.example';

const kinds: Kind[] = [
  { name: 'Everyday', type: 'Standard', typeId: 1, platform: 'meta5', balance: 1_250.5, profit: 12.4 },
  {
    name: 'The one with the very long name',
    type: 'ECN',
    typeId: 2,
    platform: 'meta5',
    balance: 12_345_678.91,
  },
  { name: 'Cents', type: 'Cent', typeId: 3, platform: 'meta4', currency: 'USC', balance: 1_999_999.99 },
  { name: 'Euro', type: 'Standard', typeId: 1, platform: 'meta5', currency: 'EUR', balance: 640 },
  { name: 'Overdrawn', type: 'Standard', typeId: 1, platform: 'meta4', balance: -18.25 },
  {
    name: 'In maintenance',
    type: 'Pro',
    typeId: 1,
    platform: 'meta4',
    balance: 300,
    metaServerEnabled: false,
  },
  { name: 'Contest', type: 'Standard', typeId: 1, platform: 'meta5', balance: 1000, contest },
  {
    name: 'Own partner',
    type: 'Standard',
    typeId: 1,
    platform: 'meta4',
    balance: 71,
    partnerEmail: self,
    userEmail: self,
  },
  { name: 'Copies', type: 'Investor', typeId: 1, platform: 'meta4', balance: 2_400, isInvestor: true },
  { name: 'Practice', type: 'Standard', typeId: 4, platform: 'meta5', balance: 50_000, isDemo: true },
];

/** Returns three accounts of each kind that an account list can contain. */
export const thirtyAccounts = () =>
  [0, 1, 2].flatMap((round) =>
    kinds.map((kind, index) => ({ ...structuredClone(kind), id: 400 + round * kinds.length + index })),
  );
