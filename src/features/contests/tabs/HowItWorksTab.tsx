import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useTranslation } from '@/i18n';
import { Box, CollapsibleContent, FAQ, Icon, Pressable, Separator, Text } from '@/ui/kit';
import { STEP_PICTURES } from './drawings';

const STEPS = ['step1', 'step2', 'step3'] as const;
const QUESTIONS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15] as const;
const FOLDING_MS = 100;

export function HowItWorksTab() {
  const { t } = useTranslation('contests');
  const page = useRef<ScrollView>(null);
  const stepsHeight = useRef(0);
  // `true` from the press that expands the questions until the content has grown. Only then is the page long enough
  // to scroll to them.
  const isOpening = useRef(false);

  return (
    <ScrollView
      ref={page}
      showsVerticalScrollIndicator={false}
      onContentSizeChange={() => {
        if (isOpening.current) page.current?.scrollTo({ y: stepsHeight.current });
        isOpening.current = false;
      }}
    >
      <Box
        gap="s20"
        paddingTop="s20"
        onLayout={({ nativeEvent }) => {
          stepsHeight.current = nativeEvent.layout.height;
        }}
      >
        <Text variant="primary22-700" accessibilityRole="header">
          {t('settings:partnershipSection.howItWorks')}
        </Text>
        {STEPS.map((step, index) => {
          const Drawing = STEP_PICTURES[step];
          return (
            <Box key={step} gap="s8">
              <Drawing />
              <Text
                variant="secondary17-600"
                marginTop="s4"
              >{`${index + 1}. ${t(`steps.${step}.name`)}`}</Text>
              <Text variant="secondary15-400" color="grayTitles">
                {t(`steps.${step}.description`)}
              </Text>
            </Box>
          );
        })}
      </Box>
      <Box paddingBottom="s32">
        <FAQ
          title={<Text variant="primary22-700">{t('copyTrading:howDoesItWork.faq')}</Text>}
          questions={QUESTIONS.map((n) => ({
            question: t(`faq.q${n}.title`),
            answer: t(`faq.q${n}.description`),
          }))}
          Item={FaqListItem}
          onExpand={() => {
            isOpening.current = true;
          }}
        />
      </Box>
    </ScrollView>
  );
}

/** A question with a plus icon that turns into a cross while the answer is open. */
function FaqListItem({ question, answer }: { question: string; answer: string }) {
  const [isOpen, setIsOpen] = useState(false);
  const turn = useAnimatedStyle(
    () => ({ transform: [{ rotate: withTiming(isOpen ? '-45deg' : '0deg', { duration: FOLDING_MS }) }] }),
    [isOpen],
  );
  return (
    <>
      <Pressable
        flexDirection="row"
        alignItems="center"
        gap="s16"
        paddingVertical="s16"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text variant="secondary16-600" flex={1}>
          {question}
        </Text>
        <Animated.View style={turn}>
          <Icon name="Plus" />
        </Animated.View>
      </Pressable>
      <CollapsibleContent expanded={isOpen} duration={FOLDING_MS} paddingBottom="s16">
        <Text variant="secondary15-400" color="grayTitles">
          {answer}
        </Text>
      </CollapsibleContent>
      <Separator />
    </>
  );
}
