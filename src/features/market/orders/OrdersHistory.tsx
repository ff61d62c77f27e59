import { api, type LpOrder } from '@/api';
import { useListPolling, useLocalizable } from '@/core/hooks';
import { formatDateUtc } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  Box,
  CardList,
  CoinScene,
  EmptyList,
  getCoinsText,
  InfoItem,
  RewardPoints,
  type ScrollingPage,
  Separator,
  Text,
} from '@/ui/kit';
import { useCoinsAlongside } from '../useCoinsAlongside';
import { OrderDetailsBottomSheet } from './OrderDetailsBottomSheet';
import { OrderHistoryStateChip } from './OrderHistoryStateChip';

export function OrdersHistory(page: ScrollingPage) {
  const { t } = useTranslation('loyaltyProgram');
  const query = api.user.lp.order.useGetRangeInfiniteQuery(undefined, { query: useListPolling() });
  // A rejected order returns its coins.
  useCoinsAlongside(query);
  return (
    <CardList
      {...page}
      query={query}
      renderCard={(item) => <OrdersHistoryItem item={item} />}
      empty={
        <EmptyList image={<CoinScene motif="parcel" />} text={t('coinsTab.marketTab.ordersHistoryEmpty')} />
      }
    />
  );
}

function OrdersHistoryItem({ item }: { item: LpOrder }) {
  const localize = useLocalizable();
  return (
    <Box testID="order" padding="s16" gap="s12" borderRadius={12} backgroundColor="greyCards">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s8">
        <OrderHistoryStateChip state={item.state} />
        <RewardPoints value={getCoinsText(item.priceInPoints)} />
      </Box>
      <Text variant="secondary17-500">{localize(item.displayName)}</Text>
      <Separator />
      <InfoItem name="Order" value={String(item.id)} />
      <InfoItem name="Date" value={formatDateUtc(item.createdAt, 'DD.MM.YYYY, HH:mm')} />
      {/* The list recycles its rows. Without the key, an open sheet could switch to another order. */}
      <OrderDetailsBottomSheet key={item.id} orderId={item.id} />
    </Box>
  );
}
