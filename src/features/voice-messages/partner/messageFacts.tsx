import { useMemo } from 'react';
import { api, type DbVoiceMessageStatusEnumOptions as Status, type UtcTime, type VoiceMessage } from '@/api';
import { formatDate } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { NON_BREAKABLE_SPACE } from '@/ui/constants';
import { Pill, Text } from '@/ui/kit';
import type { ColorToken } from '@/ui/theme';
import { readMetaData } from '../audio/waveform';

const STATUS_LOOKS: Record<Status, { backgroundColor: ColorToken; color: ColorToken }> = {
  none: { backgroundColor: 'chipBackground', color: 'mainForeground' },
  notReviewed: { backgroundColor: 'chipBackground', color: 'mainForeground' },
  inReview: { backgroundColor: 'lightOrange', color: 'warning' },
  approved: { backgroundColor: 'greenTag', color: 'green' },
  sending: { backgroundColor: 'blueTag', color: 'mainForeground' },
  sent: { backgroundColor: 'blueTag', color: 'mainForeground' },
  rejected: { backgroundColor: 'red01', color: 'red' },
};

export function VoiceMessageStatusChip({ status }: { status: Status }) {
  const { t } = useTranslation('voiceMessages');
  // The backend may return a status that this version of the app does not know.
  if (!(status in STATUS_LOOKS)) return null;
  return <Pill alignSelf="flex-start" {...STATUS_LOOKS[status]} text={t(`filter.${status}`)} />;
}

export const formatMoment = (time: UtcTime) => formatDate(time, 'MMMM D YYYY, HH:mm');

export type PartnerLevels = VoiceMessage['partnerLevels'];

/** The number of recipients at each level of the partner's network. */
export function LevelsLine({ partnerLevels }: { partnerLevels: PartnerLevels }) {
  const { t } = useTranslation('voiceMessages');
  if (!partnerLevels?.length) return null;
  const entries = [...partnerLevels]
    .sort((a, b) => a.level - b.level)
    .map(({ level, count }) =>
      t('voiceDetails.level', { number: ['', '-', level, `(${count ?? 0})`].join(NON_BREAKABLE_SPACE) }),
    );
  return (
    <Text variant="secondary14-400" color="grayTitles">
      {entries.join(', ')}
    </Text>
  );
}

/** The waveforms and durations of a partner's own messages, by message id. */
export function useOwnMetaData(voiceIds: number[], namespace: string) {
  const { data } = api.user.voice.useGetMetaDataQuery(
    { voiceIds },
    { query: { queryKey: [voiceIds], enabled: voiceIds.length > 0 } },
  );
  return useMemo(
    () => readMetaData(data, ({ voiceMessageId }) => voiceMessageId, namespace),
    [data, namespace],
  );
}
