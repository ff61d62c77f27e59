import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { api, type LpGood, type LpService } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import {
  Box,
  Button,
  CardList,
  CoinScene,
  EmptyList,
  getCoinsText,
  RewardPoints,
  type ScrollingPage,
  Text,
} from '@/ui/kit';
import { ProductPicture } from './components/ProductPicture';
import { StoreTabs } from './components/StoreTabs';
import { OrdersHistory } from './orders/OrdersHistory';

const TABS = [
  { title: 'loyaltyProgram:coinsTab.marketTab.services', analyticsName: 'Services', List: Services },
  { title: 'loyaltyProgram:coinsTab.marketTab.goods', analyticsName: 'Goods', List: Goods },
  {
    title: 'loyaltyProgram:coinsTab.marketTab.ordersHistory',
    analyticsName: 'Orders History',
    List: OrdersHistory,
  },
] as const;

/** The products that can be bought with coins, and the user's orders. */
export function Market({ header, onScroll, initialTab = 0 }: ScrollingPage & { initialTab?: number }) {
  const { t } = useTranslation('loyaltyProgram');
  const [tab, setTab] = useState(TABS[initialTab] ? initialTab : 0);
  const { List } = TABS[tab] ?? TABS[0];
  return (
    <List
      onScroll={onScroll}
      header={
        <>
          {header}
          <StoreTabs tabs={TABS} activeTab={tab} onChangeTab={setTab} />
          <Text variant="primary20-600">{t('title')}</Text>
          <Text variant="secondary15-400" color="grayTitles" marginTop="s8" marginBottom="s20">
            {t('coinsTab.marketTab.marketSubtitle')}
          </Text>
        </>
      }
    />
  );
}

function Services(page: ScrollingPage) {
  const { t } = useTranslation('loyaltyProgram');
  const { navigate } = useNavigation();
  const query = api.user.lp.services.useGetRangeInfiniteQuery();
  return (
    <CardList
      {...page}
      query={query}
      renderCard={(service) => (
        <MarketItem item={service} onPress={() => navigate(MainStackScreens.MarketService, { service })} />
      )}
      empty={
        <EmptyList
          image={<CoinScene motif="gift" />}
          text={t('coinsTab.marketTab.service.serviceListEmpty')}
        />
      }
    />
  );
}

function Goods(page: ScrollingPage) {
  const { t } = useTranslation('loyaltyProgram');
  const { navigate } = useNavigation();
  const query = api.user.lp.goods.useGetRangeInfiniteQuery();
  return (
    <CardList
      {...page}
      query={query}
      renderCard={(good) => (
        <MarketItem item={good} onPress={() => navigate(MainStackScreens.MarketGoods, { good })} />
      )}
      empty={
        <EmptyList
          image={<CoinScene motif="bag" />}
          text={t('coinsTab.marketTab.goodsForm.goodsListEmpty')}
        />
      }
    />
  );
}

function MarketItem({ item, onPress }: { item: LpGood | LpService; onPress: () => void }) {
  const { t } = useTranslation('loyaltyProgram');
  const localize = useLocalizable();
  return (
    <Box testID="product" padding="s12" gap="s12" borderRadius={12} backgroundColor="greyCards">
      <ProductPicture imageId={item.mainImageId} asLogo height={214} />
      <Text variant="secondary17-600">{localize(item.displayName)}</Text>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <RewardPoints value={getCoinsText(item.priceInPoints)} />
        <Button variant="primary" size="md" width={140} onPress={onPress}>
          {t('coinsTab.marketTab.details')}
        </Button>
      </Box>
    </Box>
  );
}
