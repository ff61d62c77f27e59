import Decimal from 'decimal.js';
import { type Area, perPerson } from '../../area';
import { move } from '../../ledger';
import { setFigures, sum } from '../../money';
import { standIn } from '../../outside';
import { accountOf, newPerson, type Person, VERIFIED, walletOf } from '../../people';
import { daysAgo } from '../../seeding';
import { VERA } from '../../startingPeople';
import { SIGNED_UP } from '../signIn';
import { positionsOf } from '../trading';
import {
  attach,
  type Connection,
  charge,
  chargeFirstFees,
  connectionsOf,
  detach,
  PARTNER_CODE,
} from './connections';
import { openPositionsOf } from './history';
import { investing } from './investing';
import { managing } from './managing';
import { drawnLogo, STRATEGY_PASSWORD, strategyOf } from './strategies';

export { investInStrategy, PARTNER_CODE, strategyDepositEnded } from './connections';
export { STRATEGY_PASSWORD, strategyOf } from './strategies';

export const ILSE = 'ilse@brimora.example';
export const MATEUS = 'mateus@brimora.example';

const copyTradingOf = perPerson(({ user, situation }) => ({
  isVisible: situation === SIGNED_UP || [VERA, ILSE, MATEUS].includes(user.email),
}));

interface Past extends Partial<Pick<Connection, 'coefficient' | 'agent' | 'earned'>> {
  amount: number;
  days: number;
}

/**
 * Adds a connection that started `days` ago with a deposit from the person's wallet, and has since traded and paid
 * fees.
 */
function followed(person: Person, name: string, { amount, days, earned = 0, ...given }: Past): Connection {
  const strategy = strategyOf(person.world, name);
  const connection = {
    ...attach(person, strategy, { ...given, attachedAt: daysAgo(days) }),
    deposited: amount,
    earned,
  };
  const { account, attachedAt } = connection;
  move(person, {
    from: walletOf(person),
    to: account,
    amount,
    createdAt: attachedAt,
    startsInvestment: true,
  });
  chargeFirstFees(connection);
  setFigures(account, { balance: sum([account.balance, earned]) });
  const performanceFee = Decimal.mul(earned, strategy.calc.performanceFee.percentage).div(100);
  charge(connection, 'performanceFee', performanceFee, daysAgo(days / 2));
  connectionsOf(person.world).push(connection);
  return connection;
}

function seedInvestor(ilse: Person) {
  const current = [
    followed(ilse, 'Steady Harbour', { amount: 2000, days: 140, earned: 312.4 }),
    followed(ilse, 'Carry Trade', { amount: 500, days: 38, earned: -41.85, coefficient: 2 }),
  ];
  for (const { id, strategy, account, coefficient } of current) {
    const positions = openPositionsOf(strategy, coefficient / 20);
    positionsOf(ilse)[id] = positions;
    setFigures(account, { profit: sum(positions.map(({ profit }) => profit)), margin: 60 });
  }
  detach(
    followed(ilse, 'Night Scalper', { amount: 300, days: 260, earned: 58.2, coefficient: 0.5 }),
    daysAgo(95),
  );
}

const FOLLOWERS = ['amara.okafor', 'jonas.weber', 'li.na', 'samir.haddad', 'elena.rossi', 'tomas.novak'];

function seedManager(mateus: Person) {
  const { world } = mateus;
  const run = (name: string, accountId: number, deletedAt?: string) => {
    const account = accountOf(mateus, accountId);
    if (!deletedAt) account.manager = { investorMetaServersEnabled: true };
    Object.assign(strategyOf(world, name), { manager: { person: mateus, account }, strangers: 0, deletedAt });
  };
  run('Northern Light', 691, daysAgo(20));
  run('Quiet Grid', 692);
  run('Yen Drift', 693);

  for (const [index, name] of FOLLOWERS.entries()) {
    // Followers are not in `world.people`, so they cannot sign in. Only the manager sees them.
    const follower = newPerson(world, {
      situation: '',
      user: { email: `${name}@mail.example` },
      wallets: [{ balance: 9000 }],
    });
    followed(follower, index < 4 ? 'Yen Drift' : 'Quiet Grid', {
      amount: 1000 + index * 750,
      days: 4 + index * 47,
      earned: 12.5 + index * 96.25,
      agent: index % 2 ? PARTNER_CODE : undefined,
    });
  }
}

export const copyTrading: Area = {
  handlers: {
    'user.ct.isVisible': ({ person }) => copyTradingOf(person).isVisible,
    ...investing,
    ...managing,
  },

  resources: {
    'user.ct.rating.getAvatar': ({ person, params }) => {
      const strategy = strategyOf(person.world, params.id);
      const { logo } = strategy;
      return logo
        ? { type: logo.type, data: Buffer.from(logo.data, 'base64') }
        : { type: 'image/svg+xml', data: drawnLogo(strategy) };
    },
  },

  pages: { '/outside/copy-trading-terms': () => standIn('Terms of copy trading', {}) },
  settings: { COPY_TRADING_TERMS_URL: (address) => `${address}/outside/copy-trading-terms` },

  people: [
    {
      situation: `invests in strategies (their password is ${STRATEGY_PASSWORD}, a partner code ${PARTNER_CODE})`,
      user: { ...VERIFIED, email: ILSE, firstName: 'Ilse', lastName: 'Brandt' },
      wallets: [{ balance: 5800 }],
    },
    {
      situation: 'manages strategies',
      user: { ...VERIFIED, email: MATEUS, firstName: 'Mateus', lastName: 'Figueira' },
      accounts: [
        { id: 691, name: 'Spare', balance: 1250 },
        { id: 692, name: 'Grid', balance: 18_400 },
        { id: 693, name: 'Yen', balance: 7320.5 },
      ],
    },
  ],

  seed(world) {
    seedInvestor(world.person(ILSE));
    seedManager(world.person(MATEUS));
  },
};
