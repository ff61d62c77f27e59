import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { api } from '@/api';
import { useAction } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Button, Card, Icon, Screen, Text } from '@/ui/kit';
import { UNITS } from '@/ui/theme';

/** Asks the user to agree to the terms before the market analysis is shown. */
export function AnalysisDisclaimerScreen() {
  const { t } = useTranslation('analysis');
  const { navigate } = useNavigation();
  const agreement = useAction({
    name: 'AnalysisDisclaimerScreen',
    perform: () => api.user.analysis.agree(),
    invalidates: [api.def.user.user.getCurrentUserInfoUrl],
    onward: () => navigate(MainStackScreens.AnalysisTabs),
  });

  return (
    <Screen title={t('analysis')} backgroundColor="bgPrimary">
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', paddingVertical: UNITS.s20 }}
      >
        <Card variant="overview" alignItems="center" gap="s16" paddingVertical="s24">
          <Icon name="InfoIconOrange" />
          <Text variant="primary20-600" color="mainForeground">
            {t('disclaimer')}
          </Text>
          <Text variant="secondary14-400" color="mainForeground" textAlign="center">
            {t('disclaimerText')}
          </Text>
          <Button
            variant="primary"
            size="sm"
            textProps={{ paddingHorizontal: 's10' }}
            loading={agreement.isBusy}
            onPress={agreement.run}
          >
            {t('i_agree')}
          </Button>
        </Card>
      </ScrollView>
    </Screen>
  );
}
