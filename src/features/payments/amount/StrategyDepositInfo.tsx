import type { CtStrategy } from '@/api';
import { formatWithCode, leastAccepted } from '@/core/utils';
import { GrowthChip, StrategyImage } from '@/features/copy-trading';
import { Trans, useTranslation } from '@/i18n';
import { Box, Card, Text } from '@/ui/kit';
import { AmountCaption, Green } from '../components/parts';

/** The strategy that the deposit is invested in, with its costs. */
export function StrategyDepositInfo({ strategy }: { strategy: CtStrategy }) {
  const { t } = useTranslation('copyTrading');
  const { minInvestment, entryFee, subscriptionFee } = strategy.params;
  return (
    <Box gap="s8">
      <Text variant="secondary14-400">{t('strategy')}</Text>
      <Card flexDirection="row" alignItems="center" gap="s12" padding="s12">
        <StrategyImage strategyId={strategy.id} size={48} />
        <Text flex={1} variant="secondary17-500" numberOfLines={2}>
          {strategy.name}
        </Text>
        <GrowthChip strategy={strategy} />
      </Card>
      <Text variant="secondary14-400">
        <Trans
          i18nKey="copyTrading:min_investment"
          values={{ amount: formatWithCode(leastAccepted(minInvestment), 'USD') }}
          components={{ green: <Green /> }}
        />
      </Text>
      <AmountCaption
        label={t('entry_fee')}
        amount={entryFee.amount + (entryFee.type === 'percentage' ? '%' : ' USD')}
      />
      <AmountCaption
        label={t('subscription_fee')}
        amount={formatWithCode(subscriptionFee.amountInUsd, 'USD')}
      />
    </Box>
  );
}
