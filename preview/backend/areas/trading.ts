import Decimal from 'decimal.js';
import type { CtPosition, MetaAccount, MetaAccountDeal } from '@/api';
import { ACCOUNT_TYPES } from '../accountTypes';
import { type Area, pageOf, perPerson } from '../area';
import { recentDeals } from '../deals';
import { availableOn, broker, move } from '../ledger';
import { setFigures } from '../money';
import { standIn } from '../outside';
import { accountOf, addAccount, DEMO, isCleared, type Person, walletOf } from '../people';
import { Refusal } from '../refusal';
import { VERA } from '../startingPeople';

/** The person's closed trades, by the account's id. Each list has the newest first. */
export const dealsOf = perPerson((): Record<number, MetaAccountDeal[]> => ({}));
/** The open trades of each account that copies a strategy, by the id of the connection. */
export const positionsOf = perPerson((): Record<number, CtPosition[]> => ({}));

function emptyIntoWallet(person: Person, account: MetaAccount) {
  const amount = availableOn(account);
  if (amount > 0) move(person, { from: account, to: walletOf(person), amount });
}

const widget = (name = '') => `
document.getElementById('${name}').innerHTML =
  '<h2 style="padding: 0 16px">${name}</h2><p style="padding: 0 16px">The analysis in ' + LOCALE + ' appears here.</p>';`;

function checkPassword(password: string, { platform }: Pick<MetaAccount, 'platform'>) {
  const rules = [/^.{8,15}$/, /[a-z]/, /[A-Z]/, /\d/, ...(platform === 'meta5' ? [/[^\w\s`~]/] : [])];
  if (!rules.every((rule) => rule.test(password))) {
    throw new Refusal('WeakPassword', 'This password is too weak');
  }
}

function bonusOf(person: Person, operationId: string) {
  for (const account of person.accounts) {
    const bonus = account.bonuses?.find(({ bonusOperationId }) => bonusOperationId === Number(operationId));
    if (bonus && bonus.bonusOperationStatus !== 'creditedOut') return { account, bonus };
  }
  throw new Refusal('BonusNotFound', 'There is no such bonus');
}

/** Operations on trading accounts, and the accounts' trades. */
export const trading: Area = {
  handlers: {
    'user.meta.getInfo': ({ person }) => ({
      accountTypes: ACCOUNT_TYPES.map((type) => ({
        ...type,
        canOpenAccount:
          type.canOpenAccount && (type.isDemo || isCleared(person, 'canOpenRealAccountWithoutKyc')),
        accounts: person.accounts
          .filter(({ typeId }) => typeId === type.id)
          .map(({ id }) => ({ id, isRemoved: false })),
      })),
    }),

    'user.meta.account.getSingle': ({ person, params }) => accountOf(person, params.id),

    'user.meta.account.create': ({ person, body }) => {
      const type = ACCOUNT_TYPES.find(({ id }) => id === body.typeId);
      if (!type?.canOpenAccount) throw new Refusal('MetaAccountTypeNotFound', 'This type cannot be opened');
      if (!type.currencies.some(({ currency }) => currency === body.currency)) {
        throw new Refusal('WrongCurrency', `There are no ${type.displayName} accounts in ${body.currency}`);
      }
      checkPassword(body.masterPassword, type);
      if (body.investorPassword) checkPassword(body.investorPassword, type);
      if (body.partnerCode) throw new Refusal('PartnerCodeNotFound', 'Partner code is invalid');
      return addAccount(person, {
        name: body.name,
        type: type.type,
        typeId: type.id,
        platform: type.platform,
        currency: body.currency,
        balance: type.isDemo ? body.amount : 0,
        leverage: Math.max(...type.leverages),
        ...(type.isDemo && DEMO),
      });
    },

    'user.meta.account.rename': ({ person, params }) => {
      if (!params.newName.trim()) throw new Refusal('EmptyName', 'An account needs a name');
      accountOf(person, params.id).name = params.newName;
    },

    'user.meta.account.delete': ({ person, params }) => {
      const account = accountOf(person, params.id);
      if (account.margin > 0) throw new Refusal('MetaAccountCannotDelete', 'The account has open positions');
      if (account.contest)
        throw new Refusal('MetaAccountJoinedContest', 'The account takes part in a contest');
      if (!account.isDemo) emptyIntoWallet(person, account);
      person.accounts = person.accounts.filter((one) => one !== account);
    },

    'user.meta.changeLeverage': ({ person, params }) => {
      const account = accountOf(person, params.id);
      const leverage = Number(params.leverage);
      if (!ACCOUNT_TYPES.find(({ id }) => id === account.typeId)?.leverages.includes(leverage)) {
        throw new Refusal('WrongLeverage', 'This account cannot have such a leverage');
      }
      account.leverage = leverage;
    },
    'user.meta.changeMasterPassword': ({ person, params }) =>
      checkPassword(params.password, accountOf(person, params.id)),
    'user.meta.changeInvestorPassword': ({ person, params }) =>
      checkPassword(params.password, accountOf(person, params.id)),

    'user.meta.account.deal.getRange': ({ person, params, body }) => {
      const moment = (text: string) => Date.parse(text.endsWith('Z') ? text : `${text}Z`);
      const deals = (dealsOf(person)[body.accountId] ?? []).filter(({ params: { closeTime } }) => {
        const closed = moment(closeTime);
        return closed >= moment(body.from) && closed <= moment(body.to);
      });
      return pageOf(deals, params);
    },
    'user.ct.investor.deal.getPositions': ({ person, params }) => {
      const positions = positionsOf(person)[Number(params.investorId)] ?? [];
      return {
        ...pageOf(positions, params),
        summary: { profitSum: Decimal.sum(0, ...positions.map(({ profit }) => profit)).toNumber() },
      };
    },

    'user.bonus.program.transferCreditToBalance': ({ person, params }) => {
      const { account, bonus } = bonusOf(person, params.bonusOperationId);
      if (!bonus.canTransferCreditToBalance) {
        throw new Refusal('CreditCannotBeTransferred', 'The credit cannot be transferred yet');
      }
      move(person, { from: broker(account.currency), to: account, amount: bonus.credit });
      setFigures(account, { credit: Decimal.max(0, Decimal.sub(account.credit, bonus.credit)).toNumber() });
      Object.assign(bonus, { bonusOperationStatus: 'creditedOut', bonusOperationResult: 'success' });
    },
    'user.bonus.program.deactivateBonus': ({ person, params }) => {
      const { account, bonus } = bonusOf(person, params.bonusOperationId);
      // The trades are closed and the credit is taken back, so only the transferable amount remains.
      setFigures(account, { balance: bonus.availableAmountForTransfer, credit: 0, profit: 0, margin: 0 });
      emptyIntoWallet(person, account);
      Object.assign(bonus, { bonusOperationStatus: 'creditedOut', bonusOperationResult: 'success' });
    },

    'user.analysis.agree': ({ person }) => {
      person.user.isAgreed = true;
    },
  },

  pages: {
    '/outside/terminal': ({ params: { login, marketwatch, lang } }) =>
      standIn('Web terminal', { login, marketwatch, lang }),
    '/outside/widgets/*': ({ path }) => ({
      type: 'text/javascript; charset=utf-8',
      data: widget(/(\w+)\.js$/.exec(path)?.[1]),
    }),
  },

  settings: {
    WEB_TERMINALS: (address) => `BrimoraIntl-Live2=${address}/outside`,
    ANALYSIS_VENDOR_URL: (address) => `${address}/outside`,
  },

  seed(world) {
    Object.assign(dealsOf(world.person(VERA)), { 101: recentDeals(101), 102: recentDeals(102) });
  },
};
