import { useTranslation } from '@/i18n';
import { Box, Pressable, Text } from '@/ui/kit';

interface SectionHeadingProps {
  title: string;
  onSeeAll: () => void;
}

export function SectionHeading({ title, onSeeAll }: SectionHeadingProps) {
  const { t } = useTranslation('funds');
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <Text variant="primary20-600" accessibilityRole="header">
        {title}
      </Text>
      <Pressable accessibilityRole="link" hitSlop={10} onPress={onSeeAll}>
        <Text variant="secondary16-400" color="greenTextButton" textDecorationLine="underline">
          {t('overview.tradingAccounts.seeAll')}
        </Text>
      </Pressable>
    </Box>
  );
}
