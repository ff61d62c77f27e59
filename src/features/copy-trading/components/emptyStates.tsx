import { useTranslation } from '@/i18n';
import { Box, Button, Icon, type IconName, Text } from '@/ui/kit';

interface NoDataProps {
  text?: string;
  picture?: IconName;
}

export function NoData({ text, picture = 'CopytradingEmpty' }: NoDataProps) {
  const { t } = useTranslation('copyTrading');
  return (
    <Box alignItems="center" gap="s12" paddingVertical="s32">
      <Icon name={picture} height={110} />
      <Text variant="secondary16-400" color="textSubtitle" textAlign="center">
        {text ?? t('investmentResults.noData')}
      </Text>
    </Box>
  );
}

interface EmptyResultProps {
  title: string;
  subtitle: string;
  buttonText: string;
  onPress: () => void;
}

/** Nothing is here yet, and a button leads to where that can be changed. */
export const EmptyResult = ({ title, subtitle, buttonText, onPress }: EmptyResultProps) => (
  <Box alignItems="center" gap="s12" paddingVertical="s32">
    <Icon name="CopytradingEmpty" height={110} />
    <Text variant="primary20-600" textAlign="center">
      {title}
    </Text>
    <Text variant="secondary14-400" textAlign="center">
      {subtitle}
    </Text>
    <Button variant="primary" size="md" paddingHorizontal="s20" marginTop="s8" onPress={onPress}>
      {buttonText}
    </Button>
  </Box>
);
