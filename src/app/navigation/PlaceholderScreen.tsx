import { useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Container } from '@/ui/kit/Container';
import { NavigationBar } from '@/ui/kit/NavigationBar';
import { Text } from '@/ui/kit/Text';

/** "TradesHistoryScreen" as "Trades history". */
const titleOf = (routeName: string) =>
  routeName.replace(/Screen$/, '').replace(/(?<=[a-z])[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);

/** Stands for every area of the app that is not built yet. */
export function PlaceholderScreen() {
  const { t } = useTranslation('promotions');
  const { name } = useRoute();
  const navigation = useNavigation();

  return (
    <Container>
      <NavigationBar
        title={titleOf(name)}
        BackButtonComponent={navigation.canGoBack() ? undefined : <Box />}
      />
      <Box flex={1} alignItems="center" justifyContent="center">
        <Text variant="secondary16-400" color="grayTitles">
          {t('willBeAvailableSoon')}
        </Text>
      </Box>
    </Container>
  );
}
