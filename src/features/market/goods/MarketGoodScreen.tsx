import { api } from '@/api';
import { useLocalizable, useParams, useTerms } from '@/core/hooks';
import { Box, FormPage, QueryView, Text } from '@/ui/kit';
import { useCoinsAlongside } from '../useCoinsAlongside';
import { GoodsDeliveryForm } from './GoodsDeliveryForm';
import { MarketGoodCarousel } from './MarketGoodCarousel';

export function MarketGoodScreen() {
  const localize = useLocalizable();
  const { good } = useParams('MarketGoods');
  const record = api.user.lp.goods.useGetSingleQuery(good.id, {
    query: { queryKey: [good.id], ...useTerms(), gcTime: 0 },
  });
  useCoinsAlongside(record);
  const name = localize(good.displayName);
  const description = localize(record.data?.description);

  return (
    <FormPage title={name} backgroundColor="mainBackground" bottomOffset={60}>
      <Box key={good.id} gap="s16" paddingTop="s12" paddingBottom="s120">
        <Text variant="primary24-600">{name}</Text>
        <MarketGoodCarousel good={good} />
        {description ? (
          <Text variant="secondary15-400" color="grayTitles">
            {description}
          </Text>
        ) : null}
        <QueryView query={record}>{(loaded) => <GoodsDeliveryForm good={loaded} />}</QueryView>
      </Box>
    </FormPage>
  );
}
