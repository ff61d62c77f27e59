import Toast from 'react-native-toast-message';
import { api, type LpService } from '@/api';
import { useAction } from '@/core/hooks';
import { invalidate } from '@/core/http/queryClient';
import type { ApiFailure } from '@/core/http/types';
import { navigationRef } from '@/core/navigation/navigationRef';
import { BottomTabsScreens, MainStackScreens } from '@/core/navigation/routes';
import { mayLeadOn } from '@/core/stores/deeplinks';
import { showToastMessage } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { BuyButton, coinsAndHistory } from '../components/purchase';

function goToPromotions() {
  Toast.hide();
  if (!mayLeadOn()) return;
  navigationRef.navigate(
    MainStackScreens.MainBottomTabs,
    { screen: BottomTabsScreens.Promotions },
    { pop: true },
  );
}

export function ConfirmServicePurchase({ serviceItem, canBuy }: { serviceItem: LpService; canBuy: boolean }) {
  const { t } = useTranslation('loyaltyProgram');
  const { services } = api.user.lp;
  const { program } = api.user.bonus;

  const order = useAction({
    name: 'orderService',
    key: serviceItem.id,
    perform: async () => {
      await services.order(serviceItem.id);
      // Awaited, so that the button stays busy until it is known whether the service can be bought again.
      await invalidate(services.getSingleUrl);
    },
    advice: t('coinsTab.marketTab.checkPromotions'),
    lookUp: { label: t('coinsTab.marketTab.goToPromotions'), open: goToPromotions },
    addsTo: program.getRangeUrl,
    invalidates: [...coinsAndHistory(), program.getRangeUrl, program.getAvailableBonusesUrl],
    onSuccess: () =>
      showToastMessage({
        type: 'success',
        title: t('coinsTab.marketTab.service.bonusReceived'),
        subtitle: t('coinsTab.marketTab.service.bonusReceivedSubtitle'),
        buttonText: t('coinsTab.marketTab.goToPromotions'),
        onButtonPress: goToPromotions,
      }),
    onFailure: (failure, { isUncertain }) => {
      invalidate(services.getSingleUrl);
      if (isUncertain) return false;
      // The failure can be any value that was thrown.
      const message = (failure as Partial<ApiFailure> | undefined)?.data?.message;
      showToastMessage({
        type: 'error',
        title: t('coinsTab.marketTab.service.servicePurchaseError'),
        subtitle: typeof message === 'string' ? message : undefined,
      });
      return true;
    },
  });

  return (
    <BuyButton
      product={serviceItem}
      path={services.getSingleUrl}
      width={140}
      disabled={!canBuy}
      loading={order.isBusy}
      onConfirm={order.run}
    >
      {t('coinsTab.marketTab.service.buy')}
    </BuyButton>
  );
}
