import { useState } from 'react';
import { api } from '@/api';
import { useAction } from '@/core/hooks';
import { isHandedIn } from '@/core/kyc/steps';
import { useTranslation } from '@/i18n';
import { InputLock } from '@/ui/kit';
import { Heading, KycPage, MainButton, Subtitle } from '../components/KycPage';
import { KycStep, refreshStatuses, type StepProps, useGoOn } from '../components/KycStep';
import { RejectedMessage } from '../components/RejectedMessage';
import { isAnswered, NO_REPLY, type Replies, storedReplies, toSubmission } from './answers';
import { Question } from './Question';

export const ProveQuestionsScreen = () => (
  <KycStep kind="questions">{(step) => <QuestionsForm {...step} />}</KycStep>
);

function QuestionsForm({ step }: StepProps) {
  const { t } = useTranslation('kyc');
  const goOn = useGoOn();
  const questions = [...(step.questions ?? [])].sort((one, other) => one.order - other.order);
  const [given, setGiven] = useState<Replies>({});
  const replies = { ...storedReplies(questions), ...given };
  const isInReview = step.status === 'inReview';
  const isComplete = questions.length > 0 && questions.every((one) => isAnswered(one, replies[one.id]));

  const submit = useAction({
    name: 'QuestionsForm',
    key: step.id,
    perform: async () => {
      if (isHandedIn(step)) return;
      const { proof } = api.user.kyc.object.of;
      await proof.question.submitAnswers(toSubmission(questions, replies));
      await proof.submitAndComplete(step.id);
      await refreshStatuses();
    },
    onward: () => goOn(),
    advice: true,
    // If the step has been submitted although the request failed, the next press must not submit it again.
    onFailure: () => refreshStatuses(),
  });

  return (
    <KycPage bottomOffset={30}>
      <Heading status={step.status}>{t('questions')}</Heading>
      {step.status === 'rejected' && step.comment ? <RejectedMessage reason={step.comment} /> : null}
      <Subtitle>{t('questionsSubtitle')}</Subtitle>
      <InputLock when={submit.isBusy}>
        {questions.map((question, index) => (
          <Question
            key={question.id}
            number={index + 1}
            question={question}
            reply={replies[question.id] ?? NO_REPLY}
            disabled={isInReview}
            onReply={(reply) => setGiven((others) => ({ ...others, [question.id]: reply }))}
          />
        ))}
      </InputLock>
      <MainButton
        disabled={!isComplete || isInReview || !step.id}
        loading={submit.isBusy}
        onPress={submit.run}
      >
        {t('addressSubmit')}
      </MainButton>
    </KycPage>
  );
}
