import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { LpGood, LpProductBuyAvailabilityOptions, LpService } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { useCompleteKycPress } from '@/features/kyc';
import { Trans, useTranslation } from '@/i18n';
import { Box, Text } from '@/ui/kit';

const REASONS: Partial<
  Record<LpProductBuyAvailabilityOptions, 'purchaseNotAvailable' | 'cantBuy' | 'notEnoughCoins1'>
> = {
  limitDurationAwaited: 'purchaseNotAvailable',
  limitAmountExceeded: 'cantBuy',
  notEnoughMoney: 'notEnoughCoins1',
};

interface PurchaseNotAvailableProps {
  purchaseItem: LpGood | LpService;
  marketType: 'good' | 'service';
  noSizesAvailable?: boolean;
}

/** Explains why a product cannot be bought now. Renders nothing if it can. */
export function PurchaseNotAvailable({
  purchaseItem,
  marketType,
  noSizesAvailable,
}: PurchaseNotAvailableProps) {
  const { t } = useTranslation('loyaltyProgram');
  const { buyAvailability, canBuy } = purchaseItem;

  if (buyAvailability === 'kycRequired') return <CompleteKyc />;
  if (buyAvailability === 'verificationRequired') return <CompleteVerification />;
  // The backend may have a reason that this version of the app does not know.
  const known = REASONS[buyAvailability] ?? (canBuy ? undefined : 'purchaseNotAvailable');
  const reason = noSizesAvailable ? 'purchaseNotAvailable' : known;
  const texts = marketType === 'good' ? 'goodsForm' : 'service';
  return reason ? <Panel>{t(`coinsTab.marketTab.${texts}.${reason}`)}</Panel> : null;
}

function CompleteKyc() {
  const { handleCompleteKycPress, isLoading } = useCompleteKycPress('regular');
  return <LinkPanel text="completeKyc" onPress={isLoading ? undefined : handleCompleteKycPress} />;
}

function CompleteVerification() {
  const { navigate } = useNavigation();
  return (
    <LinkPanel
      text="completeVerification"
      onPress={() => navigate(MainStackScreens.PersonalDetailsVerification)}
    />
  );
}

const LinkPanel = ({
  text,
  onPress,
}: {
  text: 'completeKyc' | 'completeVerification';
  onPress?: () => void;
}) => (
  <Panel>
    <Trans
      i18nKey={`loyaltyProgram:purchaseNotAvailable.${text}`}
      components={{
        button: (
          <Text
            accessibilityRole="link"
            variant="secondary15-400"
            color={onPress ? 'green' : 'grayTitles'}
            onPress={onPress}
          />
        ),
      }}
    />
  </Panel>
);

const Panel = ({ children }: { children: ReactNode }) => (
  <Box padding="s16" borderRadius={12} backgroundColor="greyCards">
    <Text variant="secondary15-400">{children}</Text>
  </Box>
);
