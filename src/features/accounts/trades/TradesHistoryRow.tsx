/*
 * Draws one deal of the history list: its type and id on the left, its profit and closing time on
 * the right. The row shows the time without the day and handles no press itself, so both are left
 * to the list around it.
 */
import type { MetaAccountDeal } from '@/api';
import { capitalize, formatMoney, transformApiDate } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Text } from '@/ui/kit';

interface TradesHistoryRowProps {
  deal: MetaAccountDeal;
  /** The account's currency. */
  currency: string;
}

export function TradesHistoryRow({ deal: { id, params }, currency }: TradesHistoryRowProps) {
  const { t } = useTranslation('common');
  return (
    <Box flexDirection="row" justifyContent="space-between" gap="s12">
      <Box gap="s4" flexShrink={1} alignItems="flex-start">
        <Text variant="secondary17-500" color="mainForeground" textDecorationLine="underline">
          {capitalize(params.type)}
        </Text>
        <Text variant="secondary14-400" color="lightGreyTextColor">
          {`${t('id')}: ${id}`}
        </Text>
      </Box>
      <Box gap="s4" alignItems="flex-end">
        <ProfitAmount profit={params.totalProfit} currency={currency} />
        <Text variant="secondary14-400" color="grayTitles">
          {transformApiDate(params.closeTime).format('HH:mm')}
        </Text>
      </Box>
    </Box>
  );
}

/**
 * The order is fixed by the lookup in `ProfitAmount`: loss, zero, gain. `as const` keeps the
 * colours as literal types, so they can be checked against the colour names that `Text` accepts.
 */
const LOOKS = [
  { sign: '-', color: 'dangerTextColor' },
  { sign: '', color: 'mainForeground' },
  { sign: '+', color: 'green' },
] as const;

/** The profit of a trade, with a sign and a colour for gain or loss. */
function ProfitAmount({ profit, currency }: { profit: number; currency: string }) {
  // `Math.sign` gives -1, 0 or 1, and adding 1 makes it an index: a profit of -3 finds entry 0.
  // The amount below is made absolute, because the sign comes from the entry.
  const { sign, color } = LOOKS[Math.sign(profit) + 1] ?? LOOKS[1];
  return (
    <Text variant="secondary17-500" color={color}>
      {formatMoney(Math.abs(profit), { currency, maxFractionDigits: 2, forcedSign: sign })}
    </Text>
  );
}
