import { useNavigation } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDepositWithdrawalHandlers } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, ButtonIcon } from '@/ui/kit';
import { DefaultAvatar, NotificationsButton } from '@/ui/sheets';
import { LAYOUT, RV, scaleHeightSize } from '@/ui/theme';
import { useRealAccount } from '../useRealAccount';
import { BalanceText } from './BalanceText';
import { HeaderPicture } from './HeaderPicture';

/** In a short window, the balance and the buttons below it still need 140. */
export const HEADER_HEIGHT = Math.max(scaleHeightSize(217), 140);

export function HomeHeader() {
  const { navigate } = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <Box
      height={HEADER_HEIGHT}
      paddingHorizontal="s16"
      paddingBottom="s16"
      overflow="hidden"
      style={{ paddingTop: RV(top + (LAYOUT.isDeviceWithNotch ? 10 : 24)) }}
    >
      <HeaderPicture />
      <Box flexDirection="row" justifyContent="space-between">
        <DefaultAvatar onPress={() => navigate(MainStackScreens.Settings)} />
        <BalanceText />
        <NotificationsButton />
      </Box>
      <HeaderButtons />
    </Box>
  );
}

/** Limits the font scaling of the header's buttons, because the header has a fixed height. */
const LARGEST_LETTERS = 1.3;

function HeaderButtons() {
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
        maxFontSizeMultiplier={LARGEST_LETTERS}
        onPress={() => navigate(MainStackScreens.InternalTransfer, { unit: transferUnit })}
      >
        {t('transfer')}
      </ButtonIcon>
      <ButtonIcon
        iconName="DepositSmall"
        variant="buttonHomeSecondary"
        size="md"
        flex={1}
        maxFontSizeMultiplier={LARGEST_LETTERS}
        disabled={!depositTarget}
        onPress={() => handleDepositPress(depositTarget)}
      >
        {t('deposit')}
      </ButtonIcon>
    </Box>
  );
}
