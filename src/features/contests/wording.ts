/**
 * Texts and colours for the values of the contest service. The service may return values that this version of the app
 * does not know.
 */
import type {
  Contest,
  ContestParticipantStatusOptions,
  ContestPeriodOptions,
  ContestPrize,
  ContestPrizeStatusOptions,
  ContestStatusOptions,
  ContestWinningConditionsOptions,
  UtcTime,
} from '@/api';
import { useLocalizable } from '@/core/hooks';
import { currencyCodeToSymbol } from '@/core/money/currencyCodeToSymbol';
import { formatDateUtc, formatMoney } from '@/core/utils';
import { translate, useTranslation } from '@/i18n';
import { NON_BREAKABLE_SPACE } from '@/ui/constants';
import type { ColorToken } from '@/ui/theme';

/** Shown instead of a result or a place that does not exist. */
export const NONE = '-';

export const contestMoney = (amount: number, { currencies }: Pick<Contest, 'currencies'>) =>
  formatMoney(amount, { currency: currencies?.[0]?.currencyName || 'USD' });

export const contestTime = (time: UtcTime) => formatDateUtc(time, 'DD.MM.YYYY, HH:mm');

export const resultText = (status: ContestStatusOptions, result?: string | number | null) =>
  (status !== 'registrationOpen' && String(result ?? '')) || NONE;

export function useContestWinningConditionsValue(condition: ContestWinningConditionsOptions): string {
  const { t } = useTranslation('contests');
  return ['absoluteProfit', 'growth', 'tradedLots'].includes(condition) ? t(condition) : condition;
}

export function useContestLocalizedDuration(duration: number, unit: ContestPeriodOptions) {
  const { t } = useTranslation('contests');
  return duration && (unit === 'days' || unit === 'hours') ? t(`duration.${unit}`, { duration }) : '';
}

export function useParticipantStatus(status: ContestParticipantStatusOptions) {
  const { t } = useTranslation('contests');
  const isNamed = status === 'joined' || status === 'left' || status === 'disqualified';
  return t(`myContestParticipantStatuses.${isNamed ? status : 'unknown'}`);
}

const PRIZE_COLORS: Partial<Record<ContestPrizeStatusOptions, ColorToken>> = {
  inReview: 'contestPrizeStatusInReview',
  waitingForDelivery: 'contestPrizeStatusWaitingForDelivery',
  rewarded: 'contestPrizeStatusRewarded',
};

export function useContestPrizeStatus(status: ContestPrizeStatusOptions) {
  const { t } = useTranslation('contests');
  const color = PRIZE_COLORS[status];
  return {
    text: color ? t(`rewardStatus.${status}`) : status,
    badgeColor: color ?? 'contestPrizeStatusUnknown',
  };
}

const SIGNS = [...new Set(Object.values(currencyCodeToSymbol).join(''))]
  .join('')
  .replace(/[\\\]^-]/g, '\\$&');
const AMOUNT = new RegExp(`[${SIGNS}]\\s[\\d.,]*\\d`);
const BRACKETED_AMOUNT = new RegExp(`\\(.*${AMOUNT.source}.*\\)`);

/** Keeps the amount of a prize on one line, together with the brackets around it. */
export const replaceContentInBracketsWithUnbreakableSpaces = (text: string) =>
  text.replace(BRACKETED_AMOUNT.test(text) ? BRACKETED_AMOUNT : AMOUNT, (part) =>
    part.replaceAll(' ', NON_BREAKABLE_SPACE),
  );

export function useContestPrizeName(prize?: ContestPrize | null) {
  const localize = useLocalizable();
  return (
    localize(prize?.displayName) ||
    replaceContentInBracketsWithUnbreakableSpaces(prize?.prizeByType ?? '') ||
    translate('contests:updating')
  );
}
