/*
 * Starts Payport withdrawals and reports whether one is still open. A withdrawal here needs no
 * mailed code and is not scheduled to end; the app gets a page address instead. Expired invoices
 * are cancelled only when someone asks for the active one.
 */
import type { MetaAccount, Wallet, WithdrawalForm } from '@/api';
import type { Handlers } from '../../area';
import { accountOf, type Person, walletOf } from '../../people';
import { checkoutAt } from './method';
import { endPayment, openPayments, startWithdrawal } from './movements';

/** If the user has left the invoice's page, only this timeout can end the invoice. */
const INVOICE_LIFE = 300_000;

/**
 * Matches the method on either side, so deposits count as well as withdrawals.
 */
function activeInvoice({ world, transactions }: Person, pspId: number) {
  const open = transactions.filter(
    ({ id, from, to }) => openPayments(world).has(id) && [from.pspId, to.pspId].includes(pspId),
  );
  // Cancelling removes the payment from the open ones, so the search below has to ask again and
  // skips it. An invoice aged exactly the limit is still active.
  for (const { id, createdAt } of open) {
    if (Date.now() - new Date(createdAt).getTime() > INVOICE_LIFE) endPayment(world, id, 'cancelled');
  }
  return open.find(({ id }) => openPayments(world).has(id));
}

function initiate(person: Person, from: MetaAccount | Wallet, pspId: string, body: WithdrawalForm) {
  const { id } = startWithdrawal(person, from, pspId, body);
  return { url: `${checkoutAt(person.world.address)}?id=${id}` };
}

export const payportHandlers: Handlers = {
  'user.psp.payport.checkActiveInvoice': ({ person, params }) => {
    // The comparison of ids is strict, so the parameter has to become a number first.
    const invoice = activeInvoice(person, Number(params.pspId));
    return { hasActiveInvoice: !!invoice, transactionId: invoice?.id };
  },
  'user.psp.payport.initiateWalletWithdrawal': ({ person, params, body }) =>
    initiate(person, walletOf(person, params.walletId), params.pspId, body),
  'user.psp.payport.initiateMetaWithdrawal': ({ person, params, body }) =>
    initiate(person, accountOf(person, params.metaAccountId), params.pspId, body),
};
