import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Text } from '@/ui/kit/Text';
import { RV } from '@/ui/theme';
import { TransactionsPicture } from './TransactionsPicture';

interface HistoryListEmptyStateProps {
  containerStyle?: StyleProp<ViewStyle>;
}

const OWN_SPACE = { paddingVertical: RV(200) };

export function HistoryListEmptyState({ containerStyle = OWN_SPACE }: HistoryListEmptyStateProps) {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" justifyContent="center" gap="s20" style={containerStyle}>
      <TransactionsPicture size={RV(150)} />
      <Text variant="secondary16-400" color="textSubtitle">
        {t('funds:no_transactions')}
      </Text>
    </Box>
  );
}
