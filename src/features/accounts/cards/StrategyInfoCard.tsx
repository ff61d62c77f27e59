import { formatDate } from '@/core/utils';
import { useTranslation } from '@/i18n';
import type { OverviewCardProps } from './OverviewInfoCardItem';
import { OverviewInfoCardItem } from './OverviewInfoCardItem';

const DAY = 'DD.MM.YYYY';

/** The copy-trading strategy that the account follows. */
export function StrategyInfoCard({ account: { investor } }: OverviewCardProps) {
  const { t } = useTranslation('funds');
  const days = investor && [
    { label: t('overview.strategy.strategy_connected_date'), value: formatDate(investor.attachedAt, DAY) },
    ...(investor.detachedAt
      ? [
          {
            label: t('overview.strategy.strategy_disconnected_date'),
            value: formatDate(investor.detachedAt, DAY),
          },
        ]
      : []),
  ];

  return (
    <OverviewInfoCardItem
      iconName="LineBarChartCircle"
      value={investor?.ctManager ?? ''}
      label={t('overview.strategy.connected_strategy')}
      additionalInfo={days}
    />
  );
}
