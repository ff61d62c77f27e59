import { useRef } from 'react';
import { api, type LpGood, type LpService } from '@/api';
import { useLocalizable, useTermsFirst } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import {
  type BottomSheetRef,
  Box,
  Button,
  type ButtonProps,
  COLORS,
  ConfirmQuestion,
  ConfirmSheet,
  Disc,
  getCoinsText,
  Icon,
  RewardPoints,
} from '@/ui/kit';

/** The queries that every purchase makes outdated. */
export const coinsAndHistory = () => [api.user.lp.getPointsUrl, api.user.lp.operation.getRangeUrl];

interface BuyButtonProps extends Omit<ButtonProps, 'onPress'> {
  product: LpGood | LpService;
  /** The operation from which the screen has read the product. */
  path: string;
  onConfirm: () => void;
}

/**
 * A button that asks for confirmation before a purchase. The sheet closes first, and the button is busy until the
 * order has been processed.
 */
export function BuyButton({ product, path, onConfirm, children, ...button }: BuyButtonProps) {
  const { t } = useTranslation('loyaltyProgram');
  const name = useLocalizable()(product.displayName);
  const sheet = useRef<BottomSheetRef>(null);
  const ask = useTermsFirst(path, () => {
    // The product may have sold out.
    if (!button.disabled) sheet.current?.present();
  });

  return (
    <>
      <Button
        variant="primary"
        size="md"
        {...button}
        loading={ask.isBusy || button.loading}
        onPress={ask.run}
      >
        {children}
      </Button>
      <ConfirmSheet
        ref={sheet}
        isBusy={!!button.loading}
        onConfirm={onConfirm}
        isBlocked={button.disabled}
        termsFrom={path}
        confirmText={t('common:alerts.confirm')}
        cancelText={t('common:alerts.cancel')}
      >
        <Box alignItems="center" gap="s12">
          <ConfirmQuestion
            picture={
              <Disc size={60} backgroundColor="darkGreenTagBackground">
                <Icon name="Purchase" width={28} color={COLORS.darkGreenTag} />
              </Disc>
            }
            title={t('coinsTab.marketTab.service.confirmPurchase')}
            text={t('coinsTab.marketTab.service.confirmPurchaseSubtitle', { product_name: name })}
          />
          <RewardPoints value={getCoinsText(product.priceInPoints)} textVariant="secondary17-600" />
        </Box>
      </ConfirmSheet>
    </>
  );
}
