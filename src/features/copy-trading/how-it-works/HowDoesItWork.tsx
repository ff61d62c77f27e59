import { ScrollView } from 'react-native';
import { useTranslation } from '@/i18n';
import { Box, Button, FAQ, Text } from '@/ui/kit';
import { ChoosingPicture, DepositPicture, GrowthPicture } from './stepPictures';

const STEPS = [
  { title: 'selectMoneyManager', Picture: ChoosingPicture },
  { title: 'depositMoney', Picture: DepositPicture },
  { title: 'followAndTrack', Picture: GrowthPicture },
] as const;

const MANAGER_QUESTIONS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;
const INVESTOR_QUESTIONS = [...MANAGER_QUESTIONS, 12, 13] as const;

export function HowDoesItWork({ onFindStrategy }: { onFindStrategy: () => void }) {
  const { t } = useTranslation('copyTrading');
  const faqTitle = (audience: string) => (
    <Text variant="primary21-600" flexShrink={1}>
      {t('howDoesItWork.faq')}{' '}
      <Text variant="primary21-600" color="green">
        {audience}
      </Text>
    </Text>
  );

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <Box padding="s16" paddingBottom="s32">
        <Text variant="primary21-600" accessibilityRole="header">
          {t('howDoesItWork.title')}
        </Text>
        <Box gap="s30" marginTop="s16">
          {STEPS.map(({ title, Picture }, index) => (
            <Box key={title} gap="s8">
              <Box alignItems="center" borderRadius={12} backgroundColor="gray100" marginBottom="s8">
                <Picture />
              </Box>
              <Text variant="secondary17-600">
                <Text variant="secondary17-600-green">{index + 1}.</Text> {t(`howDoesItWork.${title}`)}
              </Text>
              <Text variant="secondary14-400">{t(`howDoesItWork.${title}Description`)}</Text>
            </Box>
          ))}
          <Button variant="primary" size="md" onPress={onFindStrategy}>
            {t('howDoesItWork.investNow')}
          </Button>
        </Box>
        <FAQ
          title={faqTitle(t('howDoesItWork.faqInvestor'))}
          questions={INVESTOR_QUESTIONS.map((number) => ({
            question: t(`howDoesItWork.faqInvestorQuestions.question${number}`),
            answer: t(`howDoesItWork.faqInvestorAnswers.answer${number}`),
          }))}
        />
        <FAQ
          title={faqTitle(t('howDoesItWork.faqMoneyManager'))}
          questions={MANAGER_QUESTIONS.map((number) => ({
            question: t(`howDoesItWork.faqMMQuestions.question${number}`),
            answer: t(`howDoesItWork.faqMMAnswers.answer${number}`),
          }))}
        />
      </Box>
    </ScrollView>
  );
}
