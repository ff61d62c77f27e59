import { useNavigation } from '@react-navigation/native';
import { api, type Contest, contestApi } from '@/api';
import { useAction, useTermsFirst } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { showToastMessage } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Button, type ButtonProps, ConfirmSheet, useSheet } from '@/ui/kit';
import { ContestDetails, EntryFeeRow, Note } from './rows';
import { TermsAndConditionsLink } from './TermsAndConditionsLink';

const { contest: contests } = contestApi.user;

/**
 * A contest has one action for joining and one for leaving, whichever button starts it. A second account can
 * therefore not join while the request for the first one is pending.
 */
const useParticipationChange = (
  name: string,
  contest: Contest,
  perform: () => Promise<unknown>,
  done: string,
) =>
  useAction({
    name,
    key: contest.id,
    perform,
    invalidates: [
      contests.getSingleUrl,
      contests.getAllUrl,
      contests.getMetaAccountsRangeUrl,
      contests.getUserContestsRangeUrl,
      contests.participant.getLeadersUrl,
      // The record of an account names its contest, and joining a demo contest opens a new account.
      api.user.meta.account.getAllUrl,
      api.user.meta.account.getSingleUrl,
    ],
    addsTo: contests.getUserContestsRangeUrl,
    movesMoney: !!contest.conditions.entryFee,
    // If the response to the first attempt is lost, the backend refuses the next one to somebody who has joined.
    advice: true,
    onSuccess: () => showToastMessage({ type: 'success', title: done }),
  });

interface ParticipationButtonProps extends ButtonProps {
  contest: Contest;
  title?: string;
}

/**
 * Without an `accountId`, the button leads to the screen on which the user selects an account. A demo contest needs
 * no selection, because it opens an account of its own.
 */
export function JoinContestButton({
  contest,
  accountId,
  title,
  ...button
}: ParticipationButtonProps & { accountId?: number }) {
  const { t } = useTranslation('contests');
  const { navigate } = useNavigation();
  const sheet = useSheet();
  const join = useParticipationChange(
    'joinContest',
    contest,
    () => contests.participant.join(contest.id, accountId),
    t(contest.isDemo ? 'joinContestModal.joinedDemo' : 'joinContestModal.joined'),
  );
  const ask = useTermsFirst(contests.getSingleUrl, () => sheet.current?.present());
  const press = () =>
    contest.isDemo || accountId !== undefined
      ? ask.run()
      : navigate(MainStackScreens.JoinContest, { id: contest.id });

  return (
    <>
      <Button variant="primary" size="ml" {...button} loading={ask.isBusy || join.isBusy} onPress={press}>
        {title ?? t('joinContest')}
      </Button>
      <ConfirmSheet
        ref={sheet}
        title={t('joinContest')}
        action={join}
        confirmText={t('joinContestModal.join')}
        cancelText={null}
        termsFrom={contests.getSingleUrl}
      >
        <Box gap="s16">
          <Box gap="s12">
            <ContestDetails contest={contest} />
            <EntryFeeRow contest={contest} />
          </Box>
          {contest.isDemo && <Note>{t('joinContestModal.newDemoAccountCreatedAutomatically')}</Note>}
          <TermsAndConditionsLink contest={contest} text={t('joinContestModal.byConnectingYouAgree')} />
        </Box>
      </ConfirmSheet>
    </>
  );
}

export function LeaveContestButton({ contest, title, ...button }: ParticipationButtonProps) {
  const { t } = useTranslation('contests');
  const sheet = useSheet();
  const leave = useParticipationChange(
    'leaveContest',
    contest,
    () => contests.participant.leave(contest.id),
    t('youHaveSuccessfullyLeftContest'),
  );

  return (
    <>
      <Button
        variant="leaveContest"
        size="ml"
        {...button}
        loading={leave.isBusy}
        onPress={() => sheet.current?.present()}
      >
        {title ?? t('leaveContest')}
      </Button>
      <ConfirmSheet
        ref={sheet}
        title={t('leaveContest')}
        action={leave}
        confirmText={t('leaveContest')}
        confirmVariant="leaveContest"
        cancelText={null}
      >
        {t('areYouSureYouWantToLeaveContest')}
      </ConfirmSheet>
    </>
  );
}
