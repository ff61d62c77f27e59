import { type ReactNode, useState } from 'react';
import type { ContestSingleResult } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, Card, Pressable, Separator, Text } from '@/ui/kit';
import { contestMoney } from '../wording';
import { ContestGroupChip, ContestStatusBadge } from './badges';
import { ContestDetails } from './rows';

export function DetailsTopCard({
  data: { contest, groupBreakdown },
  children,
}: {
  data: ContestSingleResult;
  children?: ReactNode;
}) {
  const { t } = useTranslation('contests');
  const localize = useLocalizable();
  const { entryFee } = contest.conditions;
  const description = localize(contest.description);

  return (
    <Card gap="s12">
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap="s8">
        <ContestStatusBadge status={contest.status} />
        {entryFee ? (
          <Text variant="secondary14-400">
            {t('contestCard.entryFee')}:{' '}
            <Text variant="secondary17-600">{contestMoney(entryFee, contest)}</Text>
          </Text>
        ) : null}
      </Box>
      <ContestGroupChip
        item={{
          orderInGroup: contest.orderInGroup,
          contestInGroupCount: groupBreakdown?.totalContestsInGroup,
          groupDisplayName: groupBreakdown?.displayName,
        }}
      />
      <Text variant="primary22-700" accessibilityRole="header">
        {localize(contest.displayName)}
      </Text>
      {description ? <ContestDescription text={description} /> : null}
      <Separator />
      <ContestDetails contest={contest} />
      {children}
    </Card>
  );
}

const DESCRIPTION = { variant: 'secondary15-400', color: 'grayTitles' } as const;

/** Shows two lines of the text, and the rest after a press. */
function ContestDescription({ text }: { text: string }) {
  const { t } = useTranslation('common');
  const [isUnfolded, setIsUnfolded] = useState(false);
  const [foldedHeight, setFoldedHeight] = useState(Number.POSITIVE_INFINITY);
  const [wholeHeight, setWholeHeight] = useState(0);

  return (
    <Box
      flexDirection={isUnfolded ? 'column' : 'row'}
      alignItems={isUnfolded ? 'flex-start' : 'flex-end'}
      gap="s6"
      overflow="hidden"
    >
      {/*
       * Only measures the height of the whole text. react-native-web 0.21 lacks `onTextLayout`, which would report
       * the number of lines.
       */}
      <Box position="absolute" top={0} start={0} end={0} opacity={0} pointerEvents="none" aria-hidden>
        <Text {...DESCRIPTION} onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}>
          {text}
        </Text>
      </Box>
      <Text
        {...DESCRIPTION}
        flexShrink={1}
        numberOfLines={isUnfolded ? undefined : 2}
        onLayout={({ nativeEvent }) => !isUnfolded && setFoldedHeight(nativeEvent.layout.height)}
      >
        {text}
      </Text>
      {wholeHeight > foldedHeight + 1 && (
        <Pressable hitSlop={12} aria-expanded={isUnfolded} onPress={() => setIsUnfolded(!isUnfolded)}>
          <Text {...DESCRIPTION} color="contestSecondTextColor" textDecorationLine="underline">
            {t(isUnfolded ? 'show_less' : 'more').toLowerCase()}
          </Text>
        </Pressable>
      )}
    </Box>
  );
}
