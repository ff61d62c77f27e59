import { ScrollView } from 'react-native';
import { useTranslation } from '@/i18n';
import { Box, CoinScene, FAQ, type ScrollingPage, Text } from '@/ui/kit';
import { UNITS } from '@/ui/theme';

const TEXTS = 'coinsTab.achievementsTab.howItWorks';
const STEPS = [
  [1, 'chart'],
  [2, 'purse'],
  [3, 'bag'],
] as const;
const QUESTIONS = [1, 2, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const;

export function CoinsHowItWorks({ header, onScroll }: ScrollingPage) {
  const { t } = useTranslation('loyaltyProgram');
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      contentContainerStyle={{ paddingBottom: UNITS.s32 }}
    >
      {header}
      <Box marginBottom="s20">
        <Text variant="primary20-600">{t(`${TEXTS}.title`)}</Text>
      </Box>
      <Box gap="s30">
        {STEPS.map(([step, motif]) => (
          <Box key={step}>
            <Box
              height={160}
              alignItems="center"
              justifyContent="center"
              borderRadius={12}
              backgroundColor="greyCards"
            >
              <CoinScene motif={motif} width={175} height={140} />
            </Box>
            <Box flexDirection="row" gap="s12" marginTop="s16" marginBottom="s10">
              <Text variant="secondary17-600" color="green">{`${step}.`}</Text>
              <Text variant="secondary17-600" flexShrink={1}>
                {t(`${TEXTS}.section${step}`)}
              </Text>
            </Box>
            <Text variant="secondary14-400">{t(`${TEXTS}.section${step}Description`)}</Text>
          </Box>
        ))}
      </Box>
      <CoinsFAQ />
    </ScrollView>
  );
}

function CoinsFAQ() {
  const { t } = useTranslation('loyaltyProgram');
  return (
    <FAQ
      title={<Text variant="primary21-600">{t('copyTrading:howDoesItWork.faq')}</Text>}
      questions={QUESTIONS.map((number) => ({
        question: t(`${TEXTS}.question${number}`),
        answer: t(`${TEXTS}.answer${number}`),
      }))}
    />
  );
}
