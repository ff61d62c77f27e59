import type { DbQFormStatusEnumOptions } from '@/api';
import { useTranslation } from '@/i18n';
import { Pill } from './Pill';

const LOOKS = {
  inReview: { text: 'statuses.in_review', background: 'orangeSoft', ink: 'orangeDark' },
  notVerified: { text: 'statuses.not_verified', background: 'gray100', ink: 'gray600' },
  rejected: { text: 'statuses.rejected', background: 'fireSoft', ink: 'fireDark' },
  verified: { text: 'statuses.verified', background: 'summerSoft', ink: 'summerDark' },
} as const;

/** The review status of something that the user has submitted. */
export function ReviewStatus({ status }: { status?: DbQFormStatusEnumOptions | null }) {
  const { t } = useTranslation('common');
  const look = status && LOOKS[status];
  if (!look) return null;
  return (
    <Pill
      alignSelf="flex-start"
      flexShrink={0}
      paddingHorizontal="s14"
      paddingVertical="s6"
      text={t(look.text)}
      color={look.ink}
      backgroundColor={look.background}
    />
  );
}
