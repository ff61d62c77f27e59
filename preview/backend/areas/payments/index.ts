import Decimal from 'decimal.js';
import { toBuffer } from 'qrcode';
import type { MetaAccount, TransferRequest, Wallet } from '@/api';
import type { Area, Visit } from '../../area';
import { move } from '../../ledger';
import { convert, rate } from '../../money';
import { html, redirect, standIn } from '../../outside';
import { accountOf, type Person, walletOf } from '../../people';
import { investInStrategy, strategyOf } from '../copy-trading';
import { moneyHasArrived, moneyHasLeft } from './consequences';
import { depositorArea, depositorsFor, transactionOf } from './depositors';
import { CATEGORY_NAMES, checkoutAt } from './method';
import {
  deposit,
  endPayment,
  mailCode,
  methodOf,
  openPayments,
  paymentsOf,
  pspsOf,
  withdraw,
} from './movements';
import { payportHandlers } from './payport';

export { methodOf } from './movements';

/** The limit for each category of methods, in US dollars. */
const WITHDRAWAL_LIMIT = 10_000;
const AWAKE = { isMaintenanceMode: false };

function transfer(
  person: Person,
  from: MetaAccount | Wallet,
  to: MetaAccount | Wallet,
  body: TransferRequest,
) {
  move(person, { from, to, amount: body.amountFrom });
  moneyHasLeft(person, from, body.amountFrom);
  moneyHasArrived(person, to);
}

function checkout({ params, world }: Visit) {
  const { from } = openPayments(world).get(Number(params.id))?.transaction ?? {};
  if (!from) return standIn('This payment is not open', params, { Back: '/outside/back-at-the-broker' });
  const end = `/outside/payment-processing/end?id=${params.id}&result=`;
  return standIn(
    from.pspName ?? 'Payment provider',
    { Amount: `${from.amount} ${from.currency}`, ...params },
    { Pay: `${end}success`, Cancel: `${end}cancelled` },
    { Terms: '/outside/payment-processing/terms' },
  );
}

const depositors = depositorArea(({ world }, { id }) => world.later(() => endPayment(world, id)));

export const payments: Area = {
  handlers: {
    ...depositors.handlers,
    ...payportHandlers,

    'user.psp.getAll': ({ world }) => pspsOf(world),
    'user.psp.getSingle': ({ world, params: { id, amount, currency } }) => ({
      ...methodOf(world, id),
      params: depositorsFor(convert(amount, currency, 'USD')),
    }),
    'user.psp.getMaintenanceState': ({ world, params }) =>
      methodOf(world, params.pspId).maintenanceInfo ?? { deposits: AWAKE, withdrawals: AWAKE },
    'user.psp.getConversionRates': ({ world, person }) => {
      const ofUnits = new Set(['USD', ...person.accounts.map(({ currency }) => currency)]);
      const all = new Set([
        ...ofUnits,
        ...pspsOf(world).flatMap(({ currencies }) => Object.keys(currencies)),
      ]);
      const row = (from: string) =>
        Object.fromEntries(
          [...(ofUnits.has(from) ? all : ofUnits)].map((to) => [to, rate(from, to).toNumber()]),
        );
      return { rates: Object.fromEntries([...all].map((from) => [from, row(from)])) };
    },

    'user.funds.fromPspToMeta': ({ person, params, body }) =>
      deposit(person, params.fromId, accountOf(person, params.toId), body),
    'user.funds.fromPspToWallet': ({ person, params, body }) =>
      deposit(person, params.fromId, walletOf(person, params.toId), body),
    'user.funds.fromPspToInvestor': ({ person, params, body }) =>
      deposit(person, params.fromId, params.toId, body),
    'user.funds.fromWalletToInvestor': ({ person, params, body }) => {
      const movement = { from: walletOf(person, params.fromId), amount: body.amountFrom };
      return { id: investInStrategy(person, params.toId, body.extra, movement).id };
    },

    'user.funds.getWithdrawalBreakdown': ({ person }) => {
      const left = (name: string) =>
        Decimal.sub(WITHDRAWAL_LIMIT, paymentsOf(person).withdrawn.get(name) ?? 0);
      return Object.fromEntries(CATEGORY_NAMES.map((name) => [name, Decimal.max(0, left(name)).toNumber()]));
    },
    'user.funds.getWithdrawalBankAccounts': ({ person, params }) =>
      [...(paymentsOf(person).payees.get(Number(params.pspId)) ?? [])].map((fields) => ({ params: fields })),
    'user.funds.canWithdrawMoneyWithoutCtInvestorDisconnect': ({ world, person, params }) => {
      const { investor, balanceInUsd } = accountOf(person, params.metaAccountId);
      if (!investor || investor.detachedAt) return true;
      return Decimal.sub(balanceInUsd, params.amountInUsd).gte(
        strategyOf(world, investor.ctManager).calc.minInvestment,
      );
    },
    'user.funds.generateOtp': ({ person }) => mailCode(person),
    'user.funds.fromMetaToPsp': ({ person, params, body }) =>
      withdraw(person, accountOf(person, params.fromId), params.toId, body),
    'user.funds.fromWalletToPsp': ({ person, params, body }) =>
      withdraw(person, walletOf(person, params.fromId), params.toId, body),

    'user.funds.fromMetaToMeta': ({ person, params, body }) =>
      transfer(person, accountOf(person, params.fromId), accountOf(person, params.toId), body),
    'user.funds.fromMetaToWallet': ({ person, params, body }) =>
      transfer(person, accountOf(person, params.fromId), walletOf(person, params.toId), body),
    'user.funds.fromWalletToMeta': ({ person, params, body }) =>
      transfer(person, walletOf(person, params.fromId), accountOf(person, params.toId), body),
    'user.funds.fromWalletToWallet': ({ person, params, body }) =>
      transfer(person, walletOf(person, params.fromId), walletOf(person, params.toId), {
        amountFrom: 'amountInUsd' in body ? body.amountInUsd : body.amountFrom,
      }),
    'user.funds.trans.getSingle': ({ person, params }) => transactionOf(person, params.id),
  },

  resources: {
    ...depositors.resources,
    'user.psp.getLogo': ({ world, params }) => {
      const { displayName, category } = methodOf(world, params.id);
      return {
        type: 'image/svg+xml',
        data: `<svg xmlns="http://www.w3.org/2000/svg" width="42" height="28" font-family="sans-serif">
<rect width="42" height="28" rx="6" fill="${category?.color}"/>
<text x="21" y="19" font-size="14" font-weight="700" fill="#fff" text-anchor="middle">${displayName.slice(0, 2)}</text></svg>`,
      };
    },
  },

  // The app treats a page on the backend's host as a return from the provider, unless the address contains
  // "payment-processing".
  pages: {
    '/outside/payment-processing/checkout': checkout,
    '/outside/payment-processing/invoice/*': (visit) =>
      checkout({ ...visit, params: { ...visit.params, id: visit.path.replace(/.*\//, '') } }),
    '/outside/payment-processing/terms': () => standIn('Terms of the provider', {}),
    '/outside/payment-processing/end': ({ world, params }) => {
      endPayment(world, params.id ?? '', params.result === 'success' ? 'success' : 'cancelled');
      return redirect('/outside/back-at-the-broker');
    },
    '/outside/back-at-the-broker': () =>
      html(`<script>parent.postMessage({ address: location.href }, '*')</script>`),
    '/outside/qr/*': async ({ path }) => ({
      type: 'image/png',
      data: await toBuffer(path.replace('/outside/qr/', ''), { width: 400 }),
    }),
  },

  settings: { PERFECT_MONEY_CHECKOUT_URL: checkoutAt, VIRTUAL_PAY_CHECKOUT_URL: checkoutAt },
};
