import { api, type Psp, type WithdrawalBankAccount } from '@/api';
import type { Extra } from './fields';
import { valueAt } from './readFields';

/** A record that cannot be read is left out. */
export const parseSavedDetails = (items: readonly WithdrawalBankAccount[]): Extra[] =>
  items.flatMap(({ params }) => {
    try {
      const record = JSON.parse(params);
      return record && typeof record === 'object' ? [record] : [];
    } catch {
      return [];
    }
  });

/** The fields of the earlier withdrawals through a method, asked for anew each time: one may be a moment old. */
export const useSavedDetails = (pspId: number, enabled = true) =>
  api.user.funds.useGetWithdrawalBankAccountsQuery(pspId, {
    query: { queryKey: [pspId], staleTime: 0, enabled, select: parseSavedDetails },
  }).data;

/** A record may hold as a number what travels as a text. */
const plain = (value: unknown) => (typeof value === 'number' ? String(value) : value);

function isEqual(one: unknown, other: unknown): boolean {
  if (!one || !other || typeof one !== 'object' || typeof other !== 'object')
    return plain(one) === plain(other);
  const [ones, others] = [new Map(Object.entries(one)), new Map(Object.entries(other))];
  return ones.size === others.size && [...ones].every(([key, value]) => isEqual(value, others.get(key)));
}

/** Whether money has gone to this payee before. Without `validatingFields` all of `extra` must be the same. */
export function isKnownPayee(extra: Extra, records: readonly Extra[], validatingFields?: readonly string[]) {
  const names = validatingFields ?? Object.keys(extra);
  return (
    names.some((name) => valueAt(extra, name) !== undefined) &&
    records.some((record) => names.every((name) => isEqual(valueAt(extra, name), valueAt(record, name))))
  );
}

interface Withdrawal {
  psp: Psp;
  /** From this amount on, in the method's currency. */
  threshold?: number;
  netAmount: number;
  extra: Extra;
  validatingFields?: readonly string[];
}

/** A new payee must be proved by a bank statement; while the earlier ones are unknown, every payee is new. */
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
