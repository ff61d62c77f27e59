import { api, type LpOperation, type Period } from '@/api';
import { useListPolling, useLocalizable } from '@/core/hooks';
import { capitalize, formatDateUtc } from '@/core/utils';
import { useCoinsAlongside } from '@/features/market';
import { useTranslation } from '@/i18n';
import {
  Box,
  CardList,
  CoinScene,
  EmptyList,
  getCoinsText,
  InfoItem,
  Pill,
  RewardPoints,
  type ScrollingPage,
  Separator,
  Text,
} from '@/ui/kit';
import type { ColorToken } from '@/ui/theme';

/** Not until the present moment: on a phone whose clock is slow, the latest operations would be missing. */
const ALWAYS: Period = { from: '1970-01-01T00:00:00.000Z', to: '2100-01-01T00:00:00.000Z' };

export function CoinsHistory({ header, onScroll }: ScrollingPage) {
  const { t } = useTranslation('loyaltyProgram');
  const query = api.user.lp.operation.useGetRangeInfiniteQuery(ALWAYS, {
    query: { queryKey: [], ...useListPolling() },
  });
  useCoinsAlongside(query);

  return (
    <CardList
      query={query}
      onScroll={onScroll}
      header={
        <>
          {header}
          <Box marginBottom="s23">
            <Text variant="primary20-600">{t('coinsTab.coinsHistoryItem.title')}</Text>
          </Box>
        </>
      }
      renderCard={(item) => <CoinsHistoryItem item={item} />}
      empty={<EmptyList image={<CoinScene motif="receipt" />} text={t('coinsTab.coinsHistoryEmpty')} />}
    />
  );
}

const GROUNDS: Partial<Record<LpOperation['type'], ColorToken>> = {
  received: 'greenTag',
  spent: 'orangeTag',
  canceled: 'red200',
};

const RecievedChip = ({ type }: Pick<LpOperation, 'type'>) => (
  <Pill text={capitalize(type)} backgroundColor={GROUNDS[type] ?? 'red01'} />
);

const timeOf = (time?: string) => (time ? formatDateUtc(time, 'DD.MM.YYYY HH:mm') : '');

function CoinsHistoryItem({ item }: { item: LpOperation }) {
  const { t } = useTranslation('loyaltyProgram');
  const localize = useLocalizable();
  const { ruleName, orderId } = item;
  const title =
    (typeof ruleName === 'string' ? ruleName : localize(ruleName)) ||
    (orderId ? `${t('coinsTab.coinsHistoryItem.orderId')} ${orderId}` : ' ');

  return (
    <Box testID="operation" padding="s16" borderRadius={12} backgroundColor="greyCards">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s8">
        <RecievedChip type={item.type} />
        <RewardPoints value={getCoinsText(item.amount)} />
      </Box>
      <Text variant="secondary17-500" numberOfLines={1} marginTop="s10" marginBottom="s4">
        {title}
      </Text>
      <Separator marginVertical="s16" />
      <Box gap="s12">
        <InfoItem name={t('coinsTab.coinsHistoryItem.date')} value={timeOf(item.accruedAt)} />
        <InfoItem name={t('coinsTab.coinsHistoryItem.expirationDate')} value={timeOf(item.expirationDate)} />
      </Box>
    </Box>
  );
}
