import Decimal from 'decimal.js';
import { api, type Psp, type PspCommission } from '@/api';
import { type FinancialUnit, isInternalWallet, isPsp } from '@/core/utils';
import { translate } from '@/i18n';
import type { PaymentMethod, PaymentType } from '../payment';
import { stepsOf } from '../providers/paymentSystems';

export interface PspCategoryGroup {
  name: string;
  color?: string;
  order: number;
  pspList: Psp[];
}

/** The only method for deposits into the internal wallet. It is not offered for any other unit. */
export const INTERNAL_METHOD = 'BrimoraInternal';

/** A wallet can only pay into a strategy, so it needs no check. */
export function isOffered(psp: PaymentMethod, type: PaymentType, unit: FinancialUnit) {
  if (!isPsp(psp)) return true;
  const fitsUnit =
    psp.type === INTERNAL_METHOD ? isInternalWallet(unit) : !isInternalWallet(unit) || type === 'withdrawal';
  const isAllowed = type === 'deposit' ? psp.isDepositAllowed : psp.isWithdrawalAllowed;
  return fitsUnit && isAllowed && !!stepsOf(psp, type);
}

/** Groups the offered methods by category. The first method of a category determines its colour and position. */
export function categoriesOf(methods: readonly Psp[], type: PaymentType, unit: FinancialUnit) {
  const groups = new Map<string, PspCategoryGroup>();
  for (const psp of methods) {
    const name = psp.category?.displayName;
    if (!psp.category || !name || !isOffered(psp, type, unit)) continue;
    const group = groups.get(name) ?? {
      name,
      color: psp.category.color,
      order: psp.category.order,
      pspList: [],
    };
    group.pspList.push(psp);
    groups.set(name, group);
  }
  return [...groups.values()].sort((one, other) => one.order - other.order);
}

export const usePspCategories = (type: PaymentType, unit: FinancialUnit) =>
  api.user.psp.useGetAllQuery({ query: { select: (methods) => categoriesOf(methods, type, unit) } });

/** The displayed minimum is the larger of the fixed fee and the percentage's minimum. */
export function getFee(commission: Partial<PspCommission> | undefined, currency: string): string {
  const plain = (number: number) => new Decimal(number).toFixed();
  const percentage = Math.max(commission?.percentage ?? 0, 0);
  const least = Math.max(commission?.percentageMinimum ?? 0, commission?.fixed ?? 0);
  if (least <= 0) return `${plain(percentage)}%`;
  if (!percentage) return `${plain(least)} ${currency}`;
  return `${plain(percentage)}% (${translate('payments:pspCard.min', { amount: plain(least), currency })})`;
}
