import type { MetaAccount } from '@/api';
import { ACCOUNT_TYPES } from '../accountTypes';
import type { Handlers } from '../operations';
import { DEMO, figuresOf, IN_USD, newAccount, type Person } from '../people';
import { Refusal } from '../refusal';

function accountOf(person: Person, id: string): MetaAccount {
  const account = person.accounts.find((one) => one.id === Number(id));
  if (!account) throw new Refusal('MetaAccountNotFound', 'There is no such trading account');
  return account;
}

const setMoney = (account: MetaAccount, money: Partial<MetaAccount>) =>
  Object.assign(account, figuresOf({ ...account, ...money }));

function payIntoWallet(person: Person, { currency }: MetaAccount, amount: number) {
  const wallet = person.wallets.find(({ type }) => type === 'primary');
  if (!wallet) throw new Refusal('WalletNotFound', 'There is no wallet for the money');
  const inUsd = amount * (IN_USD[currency] ?? 1);
  for (const sum of ['balance', 'balanceInUsd', 'available', 'availableInUsd'] as const) wallet[sum] += inUsd;
}

function checkPassword(password: string, { platform }: Pick<MetaAccount, 'platform'>) {
  const rules = [/^.{8,15}$/, /[a-z]/, /[A-Z]/, /\d/, ...(platform === 'meta5' ? [/[^\w\s`~]/] : [])];
  if (!rules.every((rule) => rule.test(password))) {
    throw new Refusal('WeakPassword', 'This password is too weak');
  }
}

function bonusOf(person: Person, operationId: string) {
  for (const account of person.accounts) {
    const bonus = account.bonuses?.find(({ bonusOperationId }) => bonusOperationId === Number(operationId));
    if (bonus) return { account, bonus };
  }
  throw new Refusal('BonusNotFound', 'There is no such bonus');
}

/** What can be done with trading accounts, and the trades that were made with them. */
export const trading: Handlers = {
  'user.meta.getInfo': ({ person }) => ({
    accountTypes: ACCOUNT_TYPES.map((type) => ({
      ...type,
      accounts: person.accounts
        .filter(({ typeId }) => typeId === type.id)
        .map(({ id }) => ({ id, isRemoved: false })),
    })),
  }),

  'user.meta.account.getSingle': ({ person, params }) => accountOf(person, params.id),

  'user.meta.account.create': ({ person, body, world }) => {
    const type = ACCOUNT_TYPES.find(({ id }) => id === body.typeId);
    if (!type?.canOpenAccount) throw new Refusal('MetaAccountTypeNotFound', 'This type cannot be opened');
    if (!type.currencies.some(({ currency }) => currency === body.currency)) {
      throw new Refusal('WrongCurrency', `There are no ${type.displayName} accounts in ${body.currency}`);
    }
    checkPassword(body.masterPassword, type);
    if (body.investorPassword) checkPassword(body.investorPassword, type);
    if (body.partnerCode) throw new Refusal('PartnerCodeNotFound', 'Partner code is invalid');
    const id = world.nextId();
    const account = newAccount({
      id,
      login: 5_000_000 + id,
      name: body.name,
      type: type.type,
      typeId: type.id,
      platform: type.platform,
      currency: body.currency,
      balance: type.isDemo ? body.amount : 0,
      leverage: Math.max(...type.leverages),
      ...(type.isDemo && DEMO),
    });
    person.accounts.push(account);
    return account;
  },

  'user.meta.account.rename': ({ person, params }) => {
    if (!params.newName.trim()) throw new Refusal('EmptyName', 'An account needs a name');
    accountOf(person, params.id).name = params.newName;
  },

  'user.meta.account.delete': ({ person, params }) => {
    const account = accountOf(person, params.id);
    if (account.margin > 0) throw new Refusal('MetaAccountCannotDelete', 'The account has open positions');
    if (account.contest) throw new Refusal('MetaAccountJoinedContest', 'The account takes part in a contest');
    if (!account.isDemo) payIntoWallet(person, account, account.balance);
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
    const skip = Number(params.skip);
    const moment = (text: string) => Date.parse(text.endsWith('Z') ? text : `${text}Z`);
    const deals = (person.deals[body.accountId] ?? []).filter(({ params: { closeTime } }) => {
      const closed = moment(closeTime);
      return closed >= moment(body.from) && closed <= moment(body.to);
    });
    return { skip, items: deals.slice(skip, skip + Number(params.take)), count: deals.length };
  },
  'user.ct.investor.deal.getPositions': ({ person, params }) => {
    const skip = Number(params.skip);
    const positions = person.positions[Number(params.investorId)] ?? [];
    return {
      skip,
      items: positions.slice(skip, skip + Number(params.take)),
      count: positions.length,
      summary: { profitSum: positions.reduce((sum, { profit }) => sum + profit, 0) },
    };
  },

  'user.bonus.program.transferCreditToBalance': ({ person, params }) => {
    const { account, bonus } = bonusOf(person, params.bonusOperationId);
    if (!bonus.canTransferCreditToBalance) {
      throw new Refusal('CreditCannotBeTransferred', 'The credit cannot be transferred yet');
    }
    setMoney(account, { balance: account.balance + bonus.credit, credit: account.credit - bonus.credit });
    Object.assign(bonus, { bonusOperationStatus: 'creditedOut', bonusOperationResult: 'success' });
  },
  'user.bonus.program.deactivateBonus': ({ person, params }) => {
    const { account, bonus } = bonusOf(person, params.bonusOperationId);
    payIntoWallet(person, account, bonus.availableAmountForTransfer);
    setMoney(account, { balance: 0, credit: 0, profit: 0, margin: 0 });
    Object.assign(bonus, { bonusOperationStatus: 'creditedOut', bonusOperationResult: 'success' });
  },

  'user.analysis.agree': ({ person }) => {
    person.user.isAgreed = true;
  },
};
