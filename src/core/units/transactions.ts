import Decimal from 'decimal.js';
import {
  DbCtInvestorReportTypeEnumOptions,
  DbTransStatusEnumOptions,
  type FundsTransaction,
  type TransactionSide,
} from '@/api';
import { translate } from '@/i18n/translate';
import { type FinancialUnit, isAccount, isWallet } from './units';

export const TransactionTypes = {
  TRANSFER: 'transfer',
  DEPOSIT: 'deposit',
  WITHDRAWAL: 'withdrawal',
  CT_COMMISSION: 'ct_commission',
} as const;
export type TransactionTypes = (typeof TransactionTypes)[keyof typeof TransactionTypes];

/** Derives what a money movement means to the user, because the backend only names its source and its target. */
export function getTransactionType({ from, to }: FundsTransaction): TransactionTypes {
  if (from.ctInvestorId && to.ctManagerId) return TransactionTypes.CT_COMMISSION;
  if (from.pspId) return TransactionTypes.DEPOSIT;
  if (to.pspId) return TransactionTypes.WITHDRAWAL;
  return TransactionTypes.TRANSFER;
}

/** Returns "to" if `unit` has received the money. */
export function getTransactionDirection(
  { to }: FundsTransaction,
  unit?: FinancialUnit | null,
): 'to' | 'from' {
  if (!unit) return 'from';
  const received =
    (isAccount(unit) && unit.id === to.metaAccountId) || (isWallet(unit) && unit.id === to.walletId);
  return received ? 'to' : 'from';
}

/** Returns the amount without the fee, or `NaN` if the backend does not know it yet. */
export const getNetAmount = ({ amount, commission }: TransactionSide) =>
  new Decimal(amount ?? Number.NaN).minus(commission ?? 0).toNumber();

export const getTransactionStatus = ({ state }: FundsTransaction) =>
  state.status === DbTransStatusEnumOptions.completed ? state.result : state.status;

const COMMISSION_KEYS = {
  [DbCtInvestorReportTypeEnumOptions.none]: 'agent_fee',
  [DbCtInvestorReportTypeEnumOptions.entryFee]: 'entry_fee',
  [DbCtInvestorReportTypeEnumOptions.subscriptionFee]: 'subscription_fee',
  [DbCtInvestorReportTypeEnumOptions.performanceFee]: 'perf_fee',
} as const;

export function getTransactionTypeString(transaction: FundsTransaction): string {
  const type = getTransactionType(transaction);
  if (type !== TransactionTypes.CT_COMMISSION) return translate(`funds:transaction.types.${type}`);
  const fee = COMMISSION_KEYS[transaction.ctInvestorReportType ?? 'none'] ?? 'agent_fee';
  return translate(`funds:transaction.types.commission.${fee}`);
}
