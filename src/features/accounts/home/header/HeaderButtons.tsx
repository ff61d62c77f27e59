import { useNavigation } from '@react-navigation/native';
import { useDepositWithdrawalHandlers } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, ButtonIcon } from '@/ui/kit';
import { useRealAccount } from '../useRealAccount';

export function HeaderButtons() {
  const { t } = useTranslation('home');
  const { navigate } = useNavigation();
  const { handleDepositPress } = useDepositWithdrawalHandlers('header');
  const transferUnit = useRealAccount('canTransferFrom');
  const depositTarget = useRealAccount('isDepositAllowed');

  return (
    <Box flex={1} flexDirection="row" alignItems="flex-end" gap="s12">
      <ButtonIcon
        iconName="Transfer"
        iconColor="mainBackground"
        variant="buttonHomePrimary"
        size="md"
        flex={1}
        onPress={() => navigate(MainStackScreens.InternalTransfer, { unit: transferUnit })}
      >
        {t('transfer')}
      </ButtonIcon>
      <ButtonIcon
        iconName="DepositSmall"
        variant="buttonHomeSecondary"
        size="md"
        flex={1}
        disabled={!depositTarget}
        onPress={() => handleDepositPress(depositTarget)}
      >
        {t('deposit')}
      </ButtonIcon>
    </Box>
  );
}
