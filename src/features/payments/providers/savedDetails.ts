import { api, type Psp, type WithdrawalBankAccount } from '@/api';
import { asSeen } from '@/core/forms/typedText';
import type { Extra } from './fields';
import { valueAt } from './readFields';

/** Records that cannot be parsed are skipped. */
export const parseSavedDetails = (items: readonly WithdrawalBankAccount[]): Extra[] =>
  items.flatMap(({ params }) => {
    try {
      const record = JSON.parse(params);
      return record && typeof record === 'object' ? [record] : [];
    } catch {
      return [];
    }
  });

/**
 * The fields of earlier withdrawals through the method. Always refetched, because the last withdrawal may be only a
 * moment old.
 */
export const useSavedDetails = (pspId: number, enabled = true) =>
  api.user.funds.useGetWithdrawalBankAccountsQuery(pspId, {
    query: { queryKey: [pspId], staleTime: 0, enabled, select: parseSavedDetails },
  }).data;

/** A saved record may contain a number where the request has a string, or blanks that an earlier request had. */
const plain = (value: unknown) =>
  typeof value === 'number' || typeof value === 'string' ? asSeen(String(value)) : value;

function isEqual(one: unknown, other: unknown): boolean {
  if (!one || !other || typeof one !== 'object' || typeof other !== 'object')
    return plain(one) === plain(other);
  const [ones, others] = [new Map(Object.entries(one)), new Map(Object.entries(other))];
  return ones.size === others.size && [...ones].every(([key, value]) => isEqual(value, others.get(key)));
}

/**
 * Whether the user has withdrawn money to this payee before. Without `validatingFields`, the whole `extra` must
 * match.
 */
export function isKnownPayee(extra: Extra, records: readonly Extra[], validatingFields?: readonly string[]) {
  const names = validatingFields ?? Object.keys(extra);
  return (
    names.some((name) => valueAt(extra, name) !== undefined) &&
    records.some((record) => names.every((name) => isEqual(valueAt(extra, name), valueAt(record, name))))
  );
}

interface Withdrawal {
  psp: Psp;
  /** The amount, in the method's currency, from which a new payee needs a bank statement. */
  threshold?: number;
  netAmount: number;
  extra: Extra;
  validatingFields?: readonly string[];
}

/**
 * Returns whether the payee needs a bank statement. Until the earlier withdrawals are loaded, every payee counts as
 * new.
 */
export function useWithdrawalBankApprovalValidation({
  psp,
  threshold,
  netAmount,
  extra,
  validatingFields,
}: Withdrawal) {
  const records = useSavedDetails(psp.id, psp.needWithdrawalBankApproval === true);
  const applies = psp.needWithdrawalBankApproval && netAmount >= (threshold ?? 0);
  return applies && !isKnownPayee(extra, records ?? [], validatingFields);
}
