import { useNavigation } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MainStackScreens } from '@/core/navigation/routes';
import { Box } from '@/ui/kit';
import { LAYOUT, RV } from '@/ui/theme';
import { DefaultAvatar } from '../../components/DefaultAvatar';
import { NotificationsButton } from '../../components/NotificationsButton';
import { BalanceText } from './BalanceText';
import { HeaderButtons } from './HeaderButtons';
import { HeaderPicture } from './HeaderPicture';
import { HEADER_HEIGHT } from './headerHeight';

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
