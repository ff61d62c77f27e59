import type { ReactNode } from 'react';
import type { Contest } from '@/api';
import { formatDateUtc } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, type BoxProps, Icon, type IconName, Text, type TextProps, Tooltip } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import { contestMoney, contestTime, useContestLocalizedDuration } from '../wording';

export const CardTitle = (props: TextProps) => (
  <Text variant="secondary18-600" accessibilityRole="header" flexShrink={1} {...props} />
);

export const TableHeading = (props: TextProps) => (
  <Text variant="secondary13-400" color="grayTitles" {...props} />
);

export const GreyBox = (props: BoxProps) => (
  <Box gap="s6" padding="s12" borderRadius={RV(12)} backgroundColor="gray100" {...props} />
);

export const Note = (props: TextProps) => (
  <GreyBox>
    <Text variant="secondary15-400" color="gray700" {...props} />
  </GreyBox>
);

interface ContestInfoRowProps {
  title: string;
  iconName?: IconName;
  tooltipText?: string;
  /** The text of the row. `children` are rendered after it, or alone if there is no text. */
  value?: string | number;
  children?: ReactNode;
}

export function ContestInfoRow({ title, value, iconName, tooltipText, children }: ContestInfoRowProps) {
  return (
    <Box flexDirection="row" alignItems="center" gap="s12">
      <Box flexDirection="row" alignItems="center" gap="s6" maxWidth="70%">
        {iconName && <Icon name={iconName} width={RV(18)} color={COLORS.mainGreen} />}
        <Text variant="secondary15-400" color="grayTitles" flexShrink={1}>
          {title}:
        </Text>
        {tooltipText ? <Tooltip tooltipText={tooltipText} /> : null}
      </Box>
      <Box
        flex={1}
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="flex-end"
        gap="s6"
      >
        {value !== undefined && (
          <Text variant="secondary15-400" color="mainForeground" textAlign="right" flexShrink={1}>
            {value}
          </Text>
        )}
        {children}
      </Box>
    </Box>
  );
}

/** A contest's dates, in UTC. */
export function ContestDetails({ contest }: { contest: Contest }) {
  const { t } = useTranslation('contests');
  const { startDate, endDate } = contest;
  const duration = useContestLocalizedDuration(contest.duration, contest.unit);
  const registration = [contest.registrationStartDate, contest.registrationEndDate]
    .filter(Boolean)
    .map((day) => formatDateUtc(day, 'DD.MM.YYYY'))
    .join(' - ');
  return (
    <Box gap="s12">
      {startDate ? (
        <ContestInfoRow
          iconName="SandClockUp"
          title={t('contestCard.contestStarts')}
          value={contestTime(startDate)}
        />
      ) : null}
      {endDate ? (
        <ContestInfoRow
          iconName="SandClockDown"
          title={t('contestCard.contestEnds')}
          value={contestTime(endDate)}
        />
      ) : null}
      {duration ? (
        <ContestInfoRow iconName="ProcessClock" title={t('contestCard.duration')} value={duration} />
      ) : null}
      <ContestInfoRow iconName="Registration" title={t('contestCard.registration')} value={registration} />
    </Box>
  );
}

/** Renders nothing for a contest that is free. */
export function EntryFeeRow({ contest }: { contest: Contest }) {
  const { t } = useTranslation('contests');
  const { entryFee } = contest.conditions;
  if (!entryFee) return null;
  return (
    <ContestInfoRow
      iconName="Fee"
      title={t('contestCard.entryFee')}
      value={contestMoney(entryFee, contest)}
    />
  );
}
