/*
 * Prints the absolute profit and lets its sign pick both the prefix and the colour.
 */
import { formatMoney } from '@/core/utils';
import { Text } from '@/ui/kit';

const LOOKS = [
  { sign: '-', color: 'dangerTextColor' },
  { sign: '', color: 'mainForeground' },
  { sign: '+', color: 'green' },
] as const;

/** What a trade brought, with its sign and colour. */
export function ProfitAmount({ profit, currency }: { profit: number; currency: string }) {
  // -12.5 gives index 0, 0 gives 1 and 12.5 gives 2; NaN finds no entry and takes the neutral
  // look.
  const { sign, color } = LOOKS[Math.sign(profit) + 1] ?? LOOKS[1];
  return (
    <Text variant="secondary17-500" color={color}>
      {formatMoney(Math.abs(profit), { currency, maxFractionDigits: 2, forcedSign: sign })}
    </Text>
  );
}
