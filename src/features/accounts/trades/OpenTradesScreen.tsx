/*
 * Takes the unit from the route parameters and hands the id of its investor to `OpenTrades`. A
 * unit without an investor leaves the screen with its title and an empty box, with no message.
 */
import { ScrollView } from 'react-native';
import { useParams } from '@/core/hooks';
import { OpenTrades } from '@/features/copy-trading';
import { useTranslation } from '@/i18n';
import { Box, OnLight, Screen } from '@/ui/kit';

/** The open positions of an account that follows a strategy. */
export function OpenTradesScreen() {
  const { t } = useTranslation('funds');
  const params = useParams('OpenTrades');
  const { investor } = params.unit;
  return (
    <OnLight>
      <Screen title={t('open_trades')}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <Box paddingVertical="s12">{investor ? <OpenTrades investorId={investor.id} /> : null}</Box>
        </ScrollView>
      </Screen>
    </OnLight>
  );
}
