import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/i18n';
import { Box, SkeletonLoader, Text } from '@/ui/kit';
import { RV } from '@/ui/theme';

/** The skeleton of an account card. With `isCreating` it tells the user that the first account is being created. */
export function AccountLoadingCard({ isCreating = false }: { isCreating?: boolean }) {
  const { t } = useTranslation('home');
  return (
    <Box padding="s16" gap="s16" borderRadius={16} borderWidth={1} borderColor="gray200">
      <SkeletonLoader>
        <Box gap="s16">
          <Box flexDirection="row" justifyContent="space-between">
            <Bar width={90} height={24} />
            <Bar width={40} height={24} />
          </Box>
          <Bar width={150} height={26} />
          <Bar width={190} height={20} />
        </Box>
      </SkeletonLoader>
      {isCreating ? (
        <Box flexDirection="row" alignItems="center" justifyContent="center" gap="s10" height={RV(44)}>
          <ActivityIndicator />
          <Text variant="secondary16-400" color="grayTitles">
            {t('accounts.creating_your_account')}
          </Text>
        </Box>
      ) : (
        <SkeletonLoader>
          <Box flexDirection="row" gap="s10">
            <Bar height={RV(44)} />
            <Bar height={RV(44)} />
          </Box>
        </SkeletonLoader>
      )}
    </Box>
  );
}

const Bar = ({ width, height }: { width?: number; height: number }) => (
  <Box
    flex={width ? undefined : 1}
    width={width && RV(width)}
    height={height}
    borderRadius={12}
    backgroundColor="card"
  />
);
