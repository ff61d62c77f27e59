import Decimal from 'decimal.js';
import type { ApplyBonusPromoCodeResultOptions, BonusProgram, BonusProgramToUser, BonusVoucher } from '@/api';
import { dateKit, formatDate, formatDateUtc, formatMoney, formatUsd } from '@/core/utils';
import { type TextKey, translate } from '@/i18n';

/** The text for each result code. The codes are spelled as the backend spells them. */
const RESULT_KEYS: Record<ApplyBonusPromoCodeResultOptions, TextKey> = {
  required: 'promotions:toastMessages.required',
  success: 'promotions:toastMessages.success',
  invalid: 'promotions:toastMessages.invalid',
  completeKyc: 'promotions:toastMessages.completeKyc',
  noAvailable: 'promotions:toastMessages.noAvailable',
  notAvailableByCountry: 'promotions:toastMessages.notAvailableByCountry',
  alreadyApplied: 'promotions:toastMessages.alreadyApplied',
  downloadMobileApp: 'promotions:toastMessages.downloadMobileApp',
  kycForBonusRequired: 'promotions:toastMessages.kycForBonusRequired',
  voucherSuccess: 'promotions:toastMessages.voucherSuccess',
  voucherNotBelongsToUser: 'promotions:toastMessages.voucherNotBelongsToUser',
  voucherUsageLimitRiched: 'promotions:toastMessages.voucherUsageLimitReached',
  voucherAlreadyUsed: 'promotions:toastMessages.voucherAlreadyUsed',
  voucherExpiredOrInvalid: 'promotions:toastMessages.voucherExpiredOrInvalid',
  voucherReachedMaxTradeAccountLimit: 'promotions:toastMessages.voucherReachedMaxTradeAccountLimit',
  voucherMetaMaintence: 'common:maintenanceAlerts.bonus',
  voucherNoAvailableAccountType: 'promotions:toastMessages.voucherNoAvailableAccountType',
};

export const getPromocodeResultKey = (result?: string | null) =>
  Object.entries(RESULT_KEYS).find(([name]) => name === result)?.[1];

/** Returns the text without its `<orange>` tags, which a toast cannot render. */
export function getPromocodeResultText(result?: string | null): string {
  const key = getPromocodeResultKey(result);
  return key ? translate(key).replace(/<\/?orange>/g, '') : '';
}

/** A programme counts as started from midnight of its first day, in the device's time zone. */
export const isBonusVisibleButNotStarted = ({
  availableSoon,
  start,
}: Pick<BonusProgram, 'availableSoon' | 'start'>) =>
  !!availableSoon && !!start && dateKit().isBefore(dateKit(start).startOf('day'));

export function getBonusAmount(
  { bonusProgram: { currency, value, valueUsd, amountInUsd } }: Pick<BonusProgramToUser, 'bonusProgram'>,
  inUsd = false,
): string {
  return inUsd || !currency
    ? formatUsd(valueUsd ?? amountInUsd ?? value ?? 0)
    : formatMoney(value ?? Number.NaN, { currency });
}

const lotsFor = (amount: number, perLot: number) =>
  perLot > 0 ? new Decimal(amount).div(perLot).toDecimalPlaces(2, Decimal.ROUND_HALF_UP).toNumber() : 0;

/**
 * Returns the lots that the user must trade to work off the bonus. `undefined` if the programme does not contain the
 * figures for this.
 */
export function getRequiredLots({
  amountInUsd,
  value,
  workOffAmountPerLot,
}: Pick<BonusProgram, 'amountInUsd' | 'value' | 'workOffAmountPerLot'>): number | undefined {
  const amount = amountInUsd || value;
  if (amount === 0) return 0;
  if (!amount || typeof workOffAmountPerLot !== 'number') return undefined;
  return lotsFor(amount, workOffAmountPerLot);
}

export const getVoucherRequiredLots = ({ amountInUsd, amountPerLotInUsd }: Partial<BonusVoucher>) =>
  lotsFor(amountInUsd ?? 0, amountPerLotInUsd ?? 0);

type Period = Pick<BonusProgram, 'start' | 'finish'>;

export function getPeriodText({ start, finish }: Period, zone: 'utc' | 'local' = 'utc'): string {
  if (!start || !finish) return '';
  const format = zone === 'utc' ? formatDateUtc : formatDate;
  return `${format(start, 'DD.MM.YYYY')} - ${format(finish, 'DD.MM.YYYY')}`;
}

export const getValidityText = ({ durationDays }: Pick<BonusProgram, 'durationDays'>) =>
  durationDays ? translate('promotions:day', { count: durationDays }) : '';

export const getVoucherValidityText = ({ start, finish }: Period) =>
  start && finish
    ? translate('promotions:day', { count: dateKit.utc(finish).diff(dateKit.utc(start), 'day') })
    : '';
