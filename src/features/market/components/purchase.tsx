import { useRef } from 'react';
import { api, type LpGood, type LpService } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { getDeeplinkStatus } from '@/core/stores/deeplinks';
import { useTranslation } from '@/i18n';
import {
  type BottomSheetRef,
  Button,
  type ButtonProps,
  COLORS,
  ConfirmQuestion,
  ConfirmSheet,
  Disc,
  Icon,
} from '@/ui/kit';

/** What every purchase makes out of date. */
export const coinsAndHistory = () => [api.user.lp.getPointsUrl, api.user.lp.operation.getRangeUrl];

/** A toast outlives its screen and its session: its button leads on only where a link of a signed-in person may. */
export const mayLeadOn = () => getDeeplinkStatus() === 'main';

interface BuyButtonProps extends Omit<ButtonProps, 'onPress'> {
  product: LpGood | LpService;
  onConfirm: () => void;
}

/** Asks once more. The button waits for the order. */
export function BuyButton({ product, onConfirm, children, ...button }: BuyButtonProps) {
  const { t } = useTranslation('loyaltyProgram');
  const name = useLocalizable()(product.displayName);
  const sheet = useRef<BottomSheetRef>(null);

  return (
    <>
      <Button variant="primary" size="md" {...button} onPress={() => sheet.current?.present()}>
        {children}
      </Button>
      <ConfirmSheet
        ref={sheet}
        isBusy={!!button.loading}
        onConfirm={onConfirm}
        isBlocked={button.disabled}
        confirmText={t('common:alerts.confirm')}
        cancelText={t('common:alerts.cancel')}
      >
        <ConfirmQuestion
          picture={
            <Disc size={60} backgroundColor="darkGreenTagBackground">
              <Icon name="Purchase" width={28} color={COLORS.darkGreenTag} />
            </Disc>
          }
          title={t('coinsTab.marketTab.service.confirmPurchase')}
          text={t('coinsTab.marketTab.service.confirmPurchaseSubtitle', { product_name: name })}
        />
      </ConfirmSheet>
    </>
  );
}
