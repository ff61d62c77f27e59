import type { DbQFormStatusEnumOptions } from '@/api';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Text } from '@/ui/kit/Text';
import { RV } from '@/ui/theme';

const LOOKS = {
  inReview: { text: 'statuses.in_review', ground: 'orangeSoft', ink: 'orangeDark' },
  notVerified: { text: 'statuses.not_verified', ground: 'gray100', ink: 'gray600' },
  rejected: { text: 'statuses.rejected', ground: 'fireSoft', ink: 'fireDark' },
  verified: { text: 'statuses.verified', ground: 'summerSoft', ink: 'summerDark' },
} as const;

/** How the review of something that was handed in stands. */
export function ReviewStatus({ status }: { status?: DbQFormStatusEnumOptions | null }) {
  const { t } = useTranslation('common');
  const look = status && LOOKS[status];
  if (!look) return null;
  return (
    <Box
      alignSelf="flex-start"
      paddingHorizontal="s14"
      paddingVertical="s6"
      borderRadius={RV(40)}
      backgroundColor={look.ground}
    >
      <Text variant="secondary14-500" color={look.ink}>
        {t(look.text)}
      </Text>
    </Box>
  );
}
