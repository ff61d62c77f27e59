import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { api } from '@/api';
import { invalidate } from '@/core/http/invalidate';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Button, Card, Container, Icon, NavigationBar, Text } from '@/ui/kit';
import { UNITS } from '@/ui/theme';

/** Stands before the market analysis until the person has agreed to its terms. */
export function AnalysisDisclaimerScreen() {
  const { t } = useTranslation('analysis');
  const { navigate, isFocused } = useNavigation();
  const { mutate: agree, isPending } = api.user.analysis.useAgreeMutation({
    mutation: {
      onSuccess: () => {
        invalidate(api.def.user.user.getCurrentUserInfoUrl);
        // A late answer finds the person elsewhere.
        if (isFocused()) navigate(MainStackScreens.AnalysisTabs);
      },
    },
  });

  return (
    <Container backgroundColor="bgPrimary">
      <NavigationBar title={t('analysis')} backgroundColor="bgPrimary" />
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
            size="md"
            paddingHorizontal="s24"
            loading={isPending}
            onPress={() => agree({})}
          >
            {t('i_agree')}
          </Button>
        </Card>
      </ScrollView>
    </Container>
  );
}
