import {
  api,
  type DepositRequest,
  type MetaAccount,
  type WithdrawalForm,
  type WithdrawalRequest,
} from '@/api';
import { convertAmount, type FinancialUnit, isAccount, isStrategy, isWallet } from '@/core/utils';
import type { PaymentFormData, PaymentMethod } from './payment';

export async function deposit(target: FinancialUnit, method: PaymentMethod, body: DepositRequest) {
  const { funds } = api.user;
  if (isWallet(method)) {
    if (!isStrategy(target)) throw new Error('Unsupported unit type for deposit from Wallet');
    return funds.fromWalletToInvestor(method.id, target.id, body);
  }
  if (isStrategy(target)) return funds.fromPspToInvestor(method.id, target.id, body);
  return (isAccount(target) ? funds.fromPspToMeta : funds.fromPspToWallet)(method.id, target.id, body);
}

/**
 * The flag is always `true`, here and in a transfer: the app has asked before whether the account `staysConnected`, and
 * has warned the user if the payment ends the investment.
 */
export const toWithdrawal = (formData: PaymentFormData): WithdrawalForm => ({
  ...formData,
  disconnectInvestorIfNeeded: true,
});

export async function withdraw(source: FinancialUnit, method: PaymentMethod, body: WithdrawalRequest) {
  const { funds } = api.user;
  if (isAccount(source)) return funds.fromMetaToPsp(source.id, method.id, body);
  if (isWallet(source)) return funds.fromWalletToPsp(source.id, method.id, body);
  throw new Error('Unsupported unit or payment method type for withdrawal');
}

/**
 * Returns whether the account stays connected to its strategy after the amount is withdrawn. The backend expects the
 * amount in US dollars.
 */
export function staysConnected({ id, balance, balanceInUsd }: MetaAccount, amount: number) {
  const amountInUsd = balance ? convertAmount(amount, balanceInUsd / balance) : amount;
  return api.user.funds.canWithdrawMoneyWithoutCtInvestorDisconnect(id, amountInUsd);
}

export function transfer(from: FinancialUnit, to: FinancialUnit, amountFrom: number) {
  const { funds } = api.user;
  if (!isAccount(from)) {
    return (isAccount(to) ? funds.fromWalletToMeta : funds.fromWalletToWallet)(from.id, to.id, {
      amountFrom,
    });
  }
  const body = { disconnectCtInvestorIfNeeded: true, amountFrom };
  return (isAccount(to) ? funds.fromMetaToMeta : funds.fromMetaToWallet)(from.id, to.id, body);
}
