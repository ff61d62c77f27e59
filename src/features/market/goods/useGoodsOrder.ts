import { StackActions } from '@react-navigation/native';
import { api, type LpGood } from '@/api';
import { useAction } from '@/core/hooks';
import { navigationRef } from '@/core/navigation/navigationRef';
import { MainStackScreens } from '@/core/navigation/routes';
import { mayLeadOn } from '@/core/stores/deeplinks';
import { showToastMessage, validatePhoneNumber } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { coinsAndHistory } from '../components/purchase';
import type { Delivery } from './deliverySchema';

const TEXTS = 'coinsTab.marketTab.goodsForm';

const ORDERS = {
  name: MainStackScreens.LoyaltyProgram,
  params: { mainActiveTab: 'market', marketActiveTabNumber: 2 },
} as const;

/** Opens the user's orders with the same way back as if the user had come through the menu. */
function showOrders() {
  if (!mayLeadOn()) return;
  navigationRef.dispatch({
    type: 'RESET',
    payload: {
      index: 2,
      routes: [{ name: MainStackScreens.MainBottomTabs }, { name: MainStackScreens.Settings }, ORDERS],
    },
  });
}

/** Opens the user's orders above the form, which keeps the delivery address. */
function lookUpOrders() {
  if (!mayLeadOn()) return;
  // The user may already be in the store, on another tab, or press the button twice.
  const isInStore = navigationRef.getCurrentRoute()?.name === ORDERS.name;
  const open = isInStore ? StackActions.replace : StackActions.push;
  navigationRef.dispatch(open(ORDERS.name, ORDERS.params));
}

export function useGoodsOrder({ id }: LpGood) {
  const { t } = useTranslation('loyaltyProgram');
  return useAction({
    name: 'orderGood',
    key: id,
    perform: ({ firstName, lastName, countryId, city, address, postalCode, phoneNumber, size }: Delivery) =>
      api.user.lp.goods.order(id, {
        firstName,
        lastName,
        countryId,
        city,
        address,
        postalCode,
        phoneNumber: validatePhoneNumber(phoneNumber.phoneCode, phoneNumber.nationalNumber).e164PhoneNumber,
        size,
      }),
    advice: t('coinsTab.marketTab.checkOrders'),
    addsTo: api.user.lp.order.getRangeUrl,
    lookUp: { label: t('coinsTab.marketTab.ordersHistory'), open: lookUpOrders },
    invalidates: [...coinsAndHistory(), api.user.lp.goods.getSingleUrl, api.user.lp.order.getRangeUrl],
    onSuccess: (orderNumber) =>
      showToastMessage({
        type: 'success',
        title: t(`${TEXTS}.orderSuccessTitle`),
        subtitle: t(`${TEXTS}.orderSuccessSubtitle`, { orderNumber }),
        buttonText: t('coinsTab.marketTab.ordersHistory'),
        onButtonPress: showOrders,
      }),
    onFailure: (_, { isUncertain }) => {
      if (isUncertain) return false;
      showToastMessage({ type: 'error', title: t(`${TEXTS}.orderCreationError`) });
      return true;
    },
  });
}
