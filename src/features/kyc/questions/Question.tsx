import type { KycAnswer, KycQuestion } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import { Box, COLORS, Icon, Input, type InputProps, Pressable, Text } from '@/ui/kit';
import { hasTooMany, type Reply, textOf, withChoice, withText } from './answers';

const LONGEST_TEXT = 256;
const TEXT_HEIGHT = 88;

interface QuestionProps {
  question: KycQuestion;
  reply: Reply;
  disabled: boolean;
  onReply: (reply: Reply) => void;
}

export function Question({ number, ...props }: QuestionProps & { number: number }) {
  const { t } = useTranslation('kyc');
  const { question, reply, disabled, onReply } = props;
  const { kind, maxAnswers, required } = question;
  const text = useLocalizable()(question.displayQuestion);
  if (kind !== 'oneOption' && kind !== 'multipleOptions' && kind !== 'ownAnswer') return null;

  return (
    <Box
      {...screenReader.frame({ role: kind === 'oneOption' ? 'radiogroup' : 'group', 'aria-label': text })}
      gap="s8"
    >
      <Text variant="secondary16-600">
        <Text variant="secondary16-600" color="grayTitles">{`${number}. `}</Text>
        {text}
        {kind === 'multipleOptions' && maxAnswers ? (
          <Text
            variant="secondary14-400"
            color={hasTooMany(question, reply) ? 'dangerTextColor' : 'grayTitles'}
          >
            {` ${t('maxAnswers', { count: maxAnswers })}`}
          </Text>
        ) : null}
        {required && (
          <Text variant="secondary16-600" color="dangerTextColor">
            {'\u00A0*'}
          </Text>
        )}
      </Text>
      {kind === 'ownAnswer' ? (
        <TextArea
          accessibilityLabel={text}
          placeholder={t('enterQuestionsAnswer')}
          value={textOf(reply)}
          editable={!disabled}
          onChangeText={(typed) => onReply(withText(question, typed))}
        />
      ) : (
        question.answers?.map((answer) => <Option key={answer.id} answer={answer} {...props} />)
      )}
    </Box>
  );
}

function Option({ answer, question, reply, disabled, onReply }: QuestionProps & { answer: KycAnswer }) {
  const { t } = useTranslation('kyc');
  const localize = useLocalizable();
  const isSingle = question.kind === 'oneOption';
  const isChosen = reply.chosen.includes(answer.id);
  const detail = reply.details[answer.id] ?? '';
  return (
    <>
      <Pressable
        accessibilityRole={isSingle ? 'radio' : 'checkbox'}
        aria-checked={isChosen}
        flexDirection="row"
        alignItems="center"
        gap="s12"
        paddingVertical="s6"
        opacity={disabled && !isChosen ? 0.6 : 1}
        disabled={disabled}
        onPress={() => onReply(withChoice(question, reply, answer.id))}
      >
        <Mark isRound={isSingle} isChosen={isChosen} />
        <Text flex={1} variant="secondary16-400">
          {localize(answer.displayAnswer)}
        </Text>
      </Pressable>
      {isChosen && answer.inputField && (
        <Box gap="s4" marginStart={isSingle ? '0' : 's34'}>
          <TextArea
            placeholder={t(isSingle ? 'enterDetails' : 'enterQuestionsAnswer')}
            value={detail}
            editable={!disabled}
            onChangeText={(typed) => onReply({ ...reply, details: { ...reply.details, [answer.id]: typed } })}
          />
          {isSingle && (
            <Text variant="secondary12-400" color={detail ? 'grayTitles' : 'dangerTextColor'}>
              {t('fieldIsRequired')}
            </Text>
          )}
        </Box>
      )}
    </>
  );
}

function Mark({ isRound, isChosen }: { isRound: boolean; isChosen: boolean }) {
  const isTicked = isChosen && !isRound;
  return (
    <Box
      width={22}
      height={22}
      alignItems="center"
      justifyContent="center"
      borderRadius={isRound ? 11 : 5}
      borderWidth={2}
      borderColor={isChosen ? 'mainForeground' : 'iconsLight'}
      backgroundColor={isTicked ? 'mainForeground' : undefined}
    >
      {isTicked && <Icon name="Check" width={16} color={COLORS.white} />}
      {isChosen && isRound && (
        <Box width={10} height={10} borderRadius={5} backgroundColor="mainForeground" />
      )}
    </Box>
  );
}

const TextArea = (input: InputProps) => (
  <Input
    multiline
    maxLength={LONGEST_TEXT}
    autoCapitalize="sentences"
    style={[{ height: TEXT_HEIGHT }, input.value ? { opacity: 1 } : null]}
    {...input}
  />
);
