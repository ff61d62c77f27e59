import { useState } from 'react';
import type { ContestSingleResult } from '@/api';
import { type TextPath, useTranslation } from '@/i18n';
import { Box, Card, CollapsibleContent, Separator, ShowMoreAndLessButton } from '@/ui/kit';
import { contestMoney, useContestWinningConditionsValue } from '../wording';
import { CardTitle, ContestInfoRow } from './rows';
import { TermsAndConditionsLink } from './TermsAndConditionsLink';

type Explained<Path = TextPath<'contests'>> = Path extends `contestConditionsTooltips.${infer Name}`
  ? Name
  : never;

/** The text key and the value of each condition. Conditions without a value are not shown. */
type Conditions = [Explained | 'minTradingDays', string | number | false | null | undefined][];

function useConditions({
  contest,
  accountTypes,
}: ContestSingleResult): Record<'main' | 'folded', Conditions> {
  const { t } = useTranslation('contests');
  const rules = contest.conditions;
  const winningConditions = useContestWinningConditionsValue(rules.winningConditions);
  const money = (amount?: number | null) => amount && contestMoney(amount, contest);
  const percent = (share?: number | null) => share && `${share}%`;
  const allowed = (is: boolean) => t(is ? 'contestCard.allowed' : 'contestCard.forbidden');
  return {
    main: [
      ['winningSeats', contest.status !== 'running' && String(rules.winningSeats ?? '')],
      ['connectionsLimit', rules.allowMultipleJoin && rules.connectionsLimit],
      ['winningConditions', winningConditions],
      ['minTradingDays', rules.minTradingDays],
      ['minParticipants', rules.minParticipants],
      ['maxParticipants', rules.maxParticipants],
      ['instruments', rules.instruments],
    ],
    folded: [
      ['minValueToAchieve', (rules.winningConditions === 'growth' ? percent : money)(rules.minValue)],
      ['minTradedLots', rules.minClosedTrades],
      ['minimumNumberOfTrades', rules.minNumberOfTrades],
      ['maxAllowedDrawdown', percent(rules.maxAllowedDrawDown)],
      ['accountType', accountTypes?.join(', ')],
      ['minBalance', money(rules.minBalance)],
      ['maxBalance', money(rules.maxBalance)],
      ['openTrades', allowed(rules.openTradesAllowed)],
      ['credit', allowed(rules.creditAllowed)],
      ['withdrawal', allowed(!rules.withdrawalForbidden)],
      ['deposit', allowed(!rules.depositForbidden)],
    ],
  };
}

export function ContestDetailsConditionsCard({ data }: { data: ContestSingleResult }) {
  const { t } = useTranslation('contests');
  const [isExpanded, setIsExpanded] = useState(false);
  const { main, folded } = useConditions(data);

  const rows = (conditions: Conditions) =>
    conditions.map(([name, value]) => {
      if (!value) return null;
      const isDays = name === 'minTradingDays';
      return (
        <ContestInfoRow
          key={name}
          title={t(isDays ? 'contestCard.minTradingDaysTitle' : `contestCard.${name}`)}
          tooltipText={t(isDays ? 'contestCard.minTradingDaysTooltip' : `contestConditionsTooltips.${name}`)}
          value={value}
        />
      );
    });

  return (
    <Card gap="s12">
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="s8">
        <CardTitle>{t('contestsConditions')}</CardTitle>
        <TermsAndConditionsLink contest={data.contest} variant="secondary17-400" marginStart="auto" />
      </Box>
      <Separator />
      <Box>
        <Box gap="s12">{rows(main)}</Box>
        <CollapsibleContent expanded={isExpanded} duration={100} gap="s12" paddingTop="s12">
          {rows(folded)}
        </CollapsibleContent>
      </Box>
      <ShowMoreAndLessButton
        alignSelf="center"
        textColor="contestSecondTextColor"
        textDecorationLine="underline"
        expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
      />
    </Card>
  );
}
