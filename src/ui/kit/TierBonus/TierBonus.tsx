import { type BonusProgram, BonusProgramTransactionEnumOptions } from '@/api';
import { formatMoney } from '@/core/money/formatMoney';
import { useTranslation } from '@/i18n';
import type { ColorToken, SpacingToken } from '@/ui/theme';
import { Box } from '../Box';
import { Text, type TextVariant } from '../Text';

interface Look {
  gap: SpacingToken;
  header: { variant: TextVariant; color: ColorToken };
  range: { variant: TextVariant; color: ColorToken };
  value: { variant: TextVariant; color: ColorToken };
  headerEnd: string;
}

const looks: Record<'tooltip' | 'card', Look> = {
  tooltip: {
    gap: 's8',
    header: { variant: 'secondary14-500', color: 'primaryButtonText' },
    range: { variant: 'secondary14-400', color: 'primaryButtonText' },
    value: { variant: 'secondary14-400', color: 'primaryButtonText' },
    headerEnd: ':',
  },
  card: {
    gap: 's12',
    header: { variant: 'secondary15-500', color: 'mainForeground' },
    range: { variant: 'secondary15-400', color: 'grayTitles' },
    value: { variant: 'secondary15-400', color: 'mainForeground' },
    headerEnd: '',
  },
};

interface TierBonusProps {
  /** A bonus programme, or the bonus of a service in the loyalty market. */
  bonus: Partial<Pick<BonusProgram, 'currency' | 'transactionValueType' | 'tiers'>>;
  variant: keyof typeof looks;
}

/** Lists the bonus for each range of deposits. */
export function TierBonus({ bonus, variant }: TierBonusProps) {
  const { t } = useTranslation();
  const look = looks[variant];
  const isPercent = bonus.transactionValueType === BonusProgramTransactionEnumOptions.percent;
  const money = (amount: number) => formatMoney(amount, { currency: bonus.currency || 'USD', separator: '' });

  return (
    <Box gap={look.gap}>
      <Box flexDirection="row" justifyContent="space-between">
        <Text {...look.header}>{t('funds:transaction.types.deposit') + look.headerEnd}</Text>
        <Text {...look.header}>
          {t(isPercent ? 'promotions:getBonus.bonusPercent' : 'promotions:bonus_amount') + look.headerEnd}
        </Text>
      </Box>
      {bonus.tiers?.map(({ minLimit, maxLimit, value }) => (
        <Box
          key={minLimit}
          flexDirection="row"
          flexWrap="wrap"
          justifyContent="space-between"
          columnGap="s72"
        >
          <Text {...look.range} flexGrow={1}>
            {typeof maxLimit === 'number'
              ? `${money(minLimit)} - ${money(maxLimit)}`
              : `> ${money(minLimit)}`}
          </Text>
          <Text {...look.value} flexGrow={1} textAlign="right">
            {isPercent ? `${value}%` : money(value)}
          </Text>
        </Box>
      ))}
    </Box>
  );
}
