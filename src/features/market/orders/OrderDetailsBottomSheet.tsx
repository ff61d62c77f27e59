import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { api, type LpOrder } from '@/api';
import { useAction, useLocalizable } from '@/core/hooks';
import { formatDateUtc, showToastMessage } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  type BottomSheetRef,
  Box,
  Button,
  getCoinsText,
  InfoItem,
  QueryView,
  RewardPoints,
  Separator,
  Spinner,
  Text,
} from '@/ui/kit';
import { ProductPicture } from '../components/ProductPicture';
import { OrderHistoryStateChip } from './OrderHistoryStateChip';

const TEXTS = 'coinsTab.marketTab.ordersHistoryItem';

/** A link to the details of an order, in which the user can confirm that a parcel has arrived. */
export function OrderDetailsBottomSheet({ orderId }: { orderId: number }) {
  const { t } = useTranslation('loyaltyProgram');
  const sheet = useRef<BottomSheetRef>(null);
  const receipt = useAction({
    name: 'submitDelivery',
    key: orderId,
    perform: () => api.user.lp.order.submitDelivery(orderId),
    advice: true,
    invalidates: [api.user.lp.order.getRangeUrl, api.user.lp.order.getSingleUrl],
    onFailure: (_, { isUncertain }) => {
      if (isUncertain) return false;
      showToastMessage({ type: 'error', title: 'Error submitting delivery' });
      return true;
    },
  });

  return (
    <>
      <Button
        variant="link"
        alignSelf="flex-start"
        hitSlop={10}
        textVariant="secondary15-400"
        textProps={{ textDecorationLine: 'underline' }}
        onPress={() => sheet.current?.present()}
      >
        {t(`${TEXTS}.openDetails`)}
      </Button>
      <BottomSheetCustom ref={sheet} header={`${t(`${TEXTS}.order`)} ${orderId}`}>
        <BottomSheetScrollView>
          <OrderDetails
            orderId={orderId}
            isConfirming={receipt.isBusy}
            onReceived={() => {
              sheet.current?.dismiss();
              receipt.run();
            }}
          />
        </BottomSheetScrollView>
      </BottomSheetCustom>
    </>
  );
}

interface OrderDetailsProps {
  orderId: number;
  isConfirming: boolean;
  onReceived: () => void;
}

/** Mounted only while the sheet is open, so the order is refetched each time. */
function OrderDetails({ orderId, isConfirming, onReceived }: OrderDetailsProps) {
  const { t } = useTranslation('loyaltyProgram');
  const record = api.user.lp.order.useGetSingleQuery(orderId, {
    query: { queryKey: [orderId], staleTime: 0, gcTime: 0 },
  });
  return (
    <Box gap="s12" paddingHorizontal="s16" paddingBottom="s32">
      <QueryView
        query={record}
        waiting={
          <Box height={300} justifyContent="center">
            <Spinner />
          </Box>
        }
      >
        {(order) => (
          <>
            <Product order={order} />
            <Separator />
            <Shipment order={order} />
            <Separator />
            <InfoItem
              name={t(`${TEXTS}.status`)}
              ValueComponent={<OrderHistoryStateChip state={order.state} />}
            />
            {order.state === 'shipped' && (
              <Box gap="s20">
                <Text variant="secondary15-400" color="grayTitles">
                  {t(`${TEXTS}.didReceivePackage`)}
                </Text>
                <Button variant="primary" size="md" loading={isConfirming} onPress={onReceived}>
                  {t(`${TEXTS}.yesReceived`)}
                </Button>
              </Box>
            )}
          </>
        )}
      </QueryView>
    </Box>
  );
}

function Product({ order }: { order: LpOrder }) {
  const { t } = useTranslation('loyaltyProgram');
  const localize = useLocalizable();
  const description = localize(order.productDescription);
  return (
    <Box flexDirection="row" gap="s16">
      {order.mainImageId ? <ProductPicture imageId={order.mainImageId} width={96} height={96} /> : null}
      <Box flex={1} gap="s6">
        <Text variant="secondary17-600">{localize(order.displayName)}</Text>
        {description ? <Text variant="secondary14-400">{description}</Text> : null}
        {order.size ? (
          <Text variant="secondary14-400">{`${t(`${TEXTS}.size`)} ${order.size.toUpperCase()}`}</Text>
        ) : null}
        <RewardPoints value={getCoinsText(order.priceInPoints)} />
      </Box>
    </Box>
  );
}

function Shipment({ order: { trackingNumber, createdAt, delivery } }: { order: LpOrder }) {
  const { t } = useTranslation('loyaltyProgram');
  const { data: countries } = api.user.country.useGetAllIdNameItemsQuery(true, {
    query: { queryKey: [true] },
  });
  const country = countries?.find(({ id }) => id === delivery?.countryId)?.name;
  return (
    <>
      {trackingNumber ? <InfoItem name={t(`${TEXTS}.trackingNumber`)} value={trackingNumber} /> : null}
      <InfoItem name={t(`${TEXTS}.date`)} value={formatDateUtc(createdAt, 'DD.MM.YYYY HH:mm')} />
      {delivery?.phoneNumber ? (
        <InfoItem name={t(`${TEXTS}.phoneNumber`)} value={delivery.phoneNumber} />
      ) : null}
      {delivery?.address ? (
        <InfoItem
          name={t(`${TEXTS}.address`)}
          value={[country, delivery.city, delivery.address, delivery.postalCode].filter(Boolean).join(', ')}
          numOfLines={4}
        />
      ) : null}
    </>
  );
}
