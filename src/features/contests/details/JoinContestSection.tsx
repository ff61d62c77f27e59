import { useNavigation } from '@react-navigation/native';
import { api, type ContestMetaAccount, type ContestSingleResult } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useCompleteKycPress } from '@/features/kyc';
import { Trans, useTranslation } from '@/i18n';
import { Box, Pressable, Text, VerticalSeperator } from '@/ui/kit';
import { GreyBox, JoinContestButton, LeaveContestButton, Note } from '../components';
import { shouldShowAccountInfo, useContestButtonsValidation } from '../rules';
import { contestTime, NONE, resultText } from '../wording';

/** The user's participation in a contest, with the buttons to join and to leave. */
export function JoinContestSection({ data }: { data: ContestSingleResult }) {
  const { t } = useTranslation('contests');
  const localize = useLocalizable();
  const rules = useContestButtonsValidation(data);
  const { contest, participant } = data;

  const noteOf = () => {
    if (rules.showConnectionsLimitMessage) return t('cannotJoinConnectionsLimitReached');
    if (contest.status === 'upcoming') return t('registrationComingSoon');
    if (rules.isOutForGood) return t('youCannotJoinPreviouslyLeft');
    if (rules.showFullMessage) return t('contestIsFull');
    if (rules.isJoinButtonVisible || !participant?.disqualifiedAt) return undefined;
    const reasons = participant.disqualificationReasons ?? [];
    return t('disqualificationNote', {
      time: contestTime(participant.disqualifiedAt),
      disqualificationReasons: reasons.map((reason) => `\n• ${localize(reason)}`).join('\n'),
    });
  };
  const note = noteOf();

  return (
    <>
      {participant?.metaAccount && (
        <ContestParticipantAccountInfo data={data} metaAccount={participant.metaAccount} />
      )}
      {note ? <Note>{note}</Note> : null}
      {rules.isJoinButtonVisible && <JoinContestButton contest={contest} disabled={!rules.isJoinAllowed} />}
      {rules.isLeaveButtonVisible && <LeaveContestButton contest={contest} />}
      {rules.isKycCompletionNeeded && <CompleteKyc />}
    </>
  );
}

function CompleteKyc() {
  const { isLoading, handleCompleteKycPress } = useCompleteKycPress();
  return (
    <Pressable accessibilityRole="link" disabled={isLoading} onPress={handleCompleteKycPress}>
      <Note textAlign="center">
        <Trans
          i18nKey="contests:toJoinContestCompleteKycVerification"
          components={{
            green: <Text variant="secondary15-400" color="green" textDecorationLine="underline" />,
          }}
        />
      </Note>
    </Pressable>
  );
}

interface AccountInfoProps {
  data: ContestSingleResult;
  metaAccount: ContestMetaAccount;
}

const VALUE = { variant: 'secondary16-500', numberOfLines: 1 } as const;

function ContestParticipantAccountInfo({
  data: { contest, participant, result },
  metaAccount,
}: AccountInfoProps) {
  const { t } = useTranslation('contests');
  const { navigate } = useNavigation();
  const { id, login, name, type } = metaAccount;
  const { data: unit } = api.user.meta.account.useGetSingleQuery(id, {
    query: { queryKey: [id], enabled: !!id },
  });
  const hasPlace = participant?.place && shouldShowAccountInfo(contest.status, participant);

  return (
    <Box gap="s8">
      <GreyBox>
        <Text variant="secondary14-400">{t('accountInfo.account')}</Text>
        <Box flexDirection="row" gap="s8">
          <Text {...VALUE} maxWidth="37%">
            {type.name}
          </Text>
          <VerticalSeperator backgroundColor="gray300" />
          <Pressable
            maxWidth="37%"
            hitSlop={10}
            disabled={!unit}
            onPress={() => unit && navigate(MainStackScreens.AccountOverview, { unit })}
          >
            <Text
              {...VALUE}
              color={unit ? 'contestSecondTextColor' : 'grayTitles'}
              textDecorationLine="underline"
            >
              {login}
            </Text>
          </Pressable>
          {name ? (
            <>
              <VerticalSeperator backgroundColor="gray300" />
              <Text {...VALUE} flex={1}>
                {name}
              </Text>
            </>
          ) : null}
        </Box>
      </GreyBox>
      <Box flexDirection="row" gap="s8">
        <GreyBox flex={1}>
          <Text variant="secondary14-400">{t('accountInfo.result')}</Text>
          <Text {...VALUE}>{resultText(contest.status, result)}</Text>
        </GreyBox>
        <GreyBox flex={1}>
          <Text variant="secondary14-400">{t('accountInfo.place')}</Text>
          <Text {...VALUE}>
            {hasPlace ? `${participant.place} / ${contest.participantsCountJoined}` : NONE}
          </Text>
        </GreyBox>
      </Box>
    </Box>
  );
}
