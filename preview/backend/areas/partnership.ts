import Decimal from 'decimal.js';
import type { Period, TelegramBot, TelegramTokenCheck, WalletOperationsRow } from '@/api';
import { type Area, pageOf, perPerson } from '../area';
import { move } from '../ledger';
import { sum } from '../money';
import { addWallet, type Person, VERIFIED, walletOf } from '../people';
import { Refusal } from '../refusal';
import { DAY_MS } from '../seeding';

export const PETRA = 'petra@brimora.example';

/** An example of a valid token. The check accepts every token of this form. */
export const BOT_TOKEN = '7001:preview';

// biome-ignore format: a table
const SECURITIES = [
  'Forex Majors', 'Metals', 'Forex Minors', 'US Indices', 'Energies', 'Crypto',
  'EU Indices', 'US Shares', 'Forex Exotics', 'Asian Indices', 'EU Shares', 'Agriculture',
];
const REBATE_PER_LOT = 3.5;
const LEVELS = [
  { id: 1, lotsInUsd: 50, commissionInUsd: 50 },
  { id: 2, lotsInUsd: 200, commissionInUsd: 250 },
  { id: 3, lotsInUsd: 500, commissionInUsd: 750 },
  { id: 4, lotsInUsd: 1000, commissionInUsd: 2000 },
];

/** One day in a partner's network: the new clients and the trades. */
interface Day {
  /** For example "2026-03-01". */
  date: string;
  newClients: number;
  trades: { securityName: string; lots: number; isAssigned: boolean }[];
}

/** The days of the person's network, the newest first. */
const daysOf = perPerson((): Day[] => []);
export const botsOf = perPerson((): (TelegramBot & { token: string })[] => []);

const dateOf = (moment: number) => new Date(moment).toISOString().slice(0, 10);
const lotsOf = (trades: Day['trades']) => sum(trades.map(({ lots }) => lots));
const rebateOf = (lots: number) => Decimal.mul(lots, REBATE_PER_LOT).toDecimalPlaces(2).toNumber();
const isWithin = (date: string, { from = '', to = '9999' }: Period) =>
  date >= from.slice(0, 10) && date <= to.slice(0, 10);

/** Returns the lots traded from the first day of the date's month to the end of the date. */
const lotsUpTo = (person: Person, date: string) =>
  lotsOf(
    daysOf(person)
      .filter((day) => isWithin(day.date, { from: `${date.slice(0, 7)}-01`, to: date }))
      .flatMap(({ trades }) => trades),
  );

const commissionAt = (lots: number) =>
  LEVELS.findLast(({ lotsInUsd }) => lotsInUsd <= lots)?.commissionInUsd ?? 0;

const commissionWalletOf = ({ wallets }: Person) => wallets.find(({ type }) => type === 'commission');

/**
 * Returns one row for each day with trades or withdrawals, the newest first. The withdrawals come from the ledger.
 */
function rowsOf(person: Person): WalletOperationsRow[] {
  const walletId = commissionWalletOf(person)?.id;
  const withdrawals = person.transactions.filter(({ from }) => walletId && from.walletId === walletId);
  const days = daysOf(person);
  const dates = new Set([
    ...days.map(({ date }) => date),
    ...withdrawals.map(({ createdAt }) => createdAt.slice(0, 10)),
  ]);
  return [...dates]
    .sort()
    .map((date, index) => {
      const trades = days.find((day) => day.date === date)?.trades ?? [];
      const [lots, ofMonth] = [lotsOf(trades), lotsUpTo(person, date)];
      return {
        id: index + 1,
        reportFor: date,
        rebate: sum(trades.map((trade) => rebateOf(trade.lots))),
        cashback: Math.floor(lots / 10) / 2,
        additionalCommission: commissionAt(ofMonth) - commissionAt(sum([ofMonth, -lots])),
        withdrawal: sum(
          withdrawals.filter(({ createdAt }) => createdAt.startsWith(date)).map(({ from }) => -from.amount),
        ),
      };
    })
    .reverse();
}

const earnedIn = (rows: WalletOperationsRow[]) =>
  sum(rows.flatMap(({ rebate, cashback, additionalCommission }) => [rebate, cashback, additionalCommission]));

function checkToken(person: Person, token: string): TelegramTokenCheck {
  const [, botId] = /^(\d+):[\w-]+$/.exec(token) ?? [];
  if (!botId) return { isValid: 'invalid' };
  if (botsOf(person).some((bot) => bot.token === token)) return { isValid: 'alreadyUsed' };
  return { isValid: 'valid', botShareLink: `https://bots.brimora.example/partner_${botId}_bot` };
}

export const partnership: Area = {
  people: [
    {
      situation: `a partner with a year of commissions and all tools (a bot's token: ${BOT_TOKEN})`,
      user: { ...VERIFIED, email: PETRA, firstName: 'Petra', lastName: 'Novak' },
      rights: {
        partnerToolsRights: {
          telegramBot: true,
          telegramBotsAmountLimit: 2,
          registrationBlock: true,
          registrationModal: true,
        },
      },
      accounts: [{ balance: 1500 }],
    },
  ],

  seed(world) {
    const petra = world.person(PETRA);
    for (let ago = 0; ago < 365; ago++) {
      daysOf(petra).push({
        date: dateOf(Date.now() - ago * DAY_MS),
        newClients: ago % 4 === 0 ? 1 : 0,
        trades: [0, 1, 2].map((turn) => ({
          securityName: SECURITIES[(ago + turn * 5) % SECURITIES.length] ?? '',
          // The lots grow from day to day, because the network has grown over the year.
          lots: Math.round(((150 + ((ago * 137 + turn * 311) % 900)) * 100) / (100 + ago)) / 100,
          isAssigned: turn === 0,
        })),
      });
    }
    const rows = rowsOf(petra);
    const wallet = addWallet(petra, { type: 'commission', balance: earnedIn(rows) });
    // On the first day of each month, Petra has withdrawn last month's commission, rounded down to whole hundreds.
    for (const { reportFor } of rows.filter((row) => row.reportFor.endsWith('-01'))) {
      const month = dateOf(Date.parse(reportFor) - DAY_MS).slice(0, 7);
      const amount = 100 * Math.floor(earnedIn(rows.filter((row) => row.reportFor.startsWith(month))) / 100);
      if (amount > 0)
        move(petra, { from: wallet, to: walletOf(petra), amount, createdAt: `${reportFor}T00:00:00.000Z` });
    }
  },

  handlers: {
    'user.partner.getInfo': ({ person: { user } }) => {
      const referralCode = `BR${user.id}`;
      // The link has the broker's general host, which the app replaces with the person's own domain.
      return {
        referralCode,
        referralLink: `http://brimora.example/register?ib=${referralCode}`,
        isMain: false,
      };
    },

    'user.partner.report.summary.getSummary': ({ person, body }) => {
      const days = daysOf(person).filter(({ date }) => isWithin(date, body));
      const trades = days
        .flatMap((day) => day.trades)
        .filter(({ isAssigned }) => isAssigned || !body.showOnlyAssignedAccounts);
      const clients = sum(days.map(({ newClients }) => newClients));
      return {
        securities: SECURITIES.flatMap((securityName) => {
          const own = trades.filter((trade) => trade.securityName === securityName);
          const commissionEarned = sum(own.map(({ lots }) => rebateOf(lots)));
          return own.length ? [{ securityName, commissionEarned, totalVolumeInLotsUsd: lotsOf(own) }] : [];
        }),
        numberClientOfReferrals: clients,
        numberAccountOfReferrals: 2 * clients,
      };
    },

    'user.partnership.report.summaryPartnerToMib': ({ person }) => {
      const now = new Date();
      return [0, 1, 2].map((ago) => {
        const lastDay = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - ago + 1, 0));
        return { month: lastDay.getUTCMonth(), lotsInUsd: lotsUpTo(person, dateOf(lastDay.getTime())) };
      });
    },

    'user.partner.brimora.main.ib.getSummary': ({ person }) => {
      const lotsInUsd = lotsUpTo(person, dateOf(Date.now()));
      return { levels: LEVELS, lotsInUsd, commissionInUsd: commissionAt(lotsInUsd) };
    },

    'user.wallet.querySingle': ({ person, body }) =>
      person.wallets.find(({ type }) => type === body.type) ?? null,

    'user.partner.cashback.isEnabled': ({ person }) => {
      const isPartner = Boolean(commissionWalletOf(person));
      return { isRecipient: isPartner, isDistributor: isPartner };
    },

    'user.wallet.report.operations.getRange': ({ person, params, body: { filter, ...period } }) => {
      const rows = rowsOf(person)
        .filter((row) => isWithin(row.reportFor, period) && (filter === 'all' || row[filter] !== 0))
        .map((row) =>
          filter === 'all'
            ? row
            : {
                ...row,
                rebate: 0,
                cashback: 0,
                additionalCommission: 0,
                withdrawal: 0,
                [filter]: row[filter],
              },
        );
      const summary = {
        total: earnedIn(rows),
        totalRebate: sum(rows.map(({ rebate }) => rebate)),
        totalCashback: sum(rows.map(({ cashback }) => cashback)),
        totalAdditionalCommission: sum(rows.map(({ additionalCommission }) => additionalCommission)),
      };
      const page = pageOf(rows, params);
      const items = page.items.map((row) => ({ ...row, reportFor: `${row.reportFor}T00:00:00Z` }));
      return { ...page, items, summary };
    },

    'user.partner.embedded.getBlockPartnerSecret': ({ person }) => `block/${person.user.id}+a=`,
    'user.partner.embedded.getModalPartnerSecret': ({ person }) => `modal/${person.user.id}+a=`,

    'user.partner.telegram.bots.getAll': ({ person }) =>
      botsOf(person).map(({ id, shareLinkUrl }) => ({ id, shareLinkUrl })),
    'user.partner.telegram.bots.validateAccessToken': ({ person, params }) =>
      checkToken(person, params.accessToken),
    'user.partner.telegram.bots.create': ({ person, world, params: { accessToken: token } }) => {
      const { botShareLink } = checkToken(person, token);
      if (!botShareLink) throw new Refusal('WrongToken', 'This token cannot be used');
      if (botsOf(person).length >= (person.rights.partnerToolsRights?.telegramBotsAmountLimit ?? 0)) {
        throw new Refusal('TooManyBots', 'You cannot have more bots');
      }
      botsOf(person).push({ id: world.nextId(), shareLinkUrl: botShareLink, token });
    },
    'user.partner.telegram.bots.delete': ({ person, params }) => {
      const index = botsOf(person).findIndex(({ id }) => id === Number(params.botId));
      if (index < 0) throw new Refusal('BotNotFound', 'There is no such bot');
      botsOf(person).splice(index, 1);
    },
  },
};
