/** How the service's values read on the screen. It may send words that this version does not know. */
import type { Contest, ContestPrize, ContestStatusOptions, UtcTime } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { currencyCodeToSymbol } from '@/core/money/currencyCodeToSymbol';
import { formatDateUtc, formatMoney } from '@/core/utils';
import { translate } from '@/i18n';
import { NON_BREAKABLE_SPACE } from '@/ui/constants';

/** Stands for a result or a place that does not exist. */
export const NONE = '-';

export const contestMoney = (amount: number, { currencies }: Pick<Contest, 'currencies'>) =>
  formatMoney(amount, { currency: currencies?.[0]?.currencyName || 'USD' });

export const contestTime = (time: UtcTime) => formatDateUtc(time, 'DD.MM.YYYY, HH:mm');

export const resultText = (status: ContestStatusOptions, result?: string | number | null) =>
  (status !== 'registrationOpen' && String(result ?? '')) || NONE;

export const winningConditionsText = ({ conditions: { winningConditions } }: Contest): string =>
  ['absoluteProfit', 'growth', 'tradedLots'].includes(winningConditions)
    ? translate(`contests:${winningConditions}`)
    : winningConditions;

const SIGNS = [...new Set(Object.values(currencyCodeToSymbol).join(''))]
  .join('')
  .replace(/[\\\]^-]/g, '\\$&');
const AMOUNT = new RegExp(`[${SIGNS}]\\s[\\d.,]*\\d`);
const BRACKETED_AMOUNT = new RegExp(`\\(.*${AMOUNT.source}.*\\)`);

/** Keeps a prize's amount on one line, and with it the brackets that it stands in. */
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
