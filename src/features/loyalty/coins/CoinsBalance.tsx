import { api } from '@/api';
import { useTranslation } from '@/i18n';
import { Box, Button, CoinScene, formatCoins, RewardPoints, Text } from '@/ui/kit';

export function CoinsBalance() {
  const { t } = useTranslation('loyaltyProgram');
  const { data: coins, isError, isFetching, refetch } = api.user.lp.useGetPointsQuery();
  return (
    <Box
      testID="coins"
      height={75}
      marginTop="s23"
      paddingHorizontal="s10"
      borderRadius={14}
      overflow="hidden"
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      backgroundColor="coinsGreen"
    >
      <Box gap="s6">
        <Text variant="secondary14-400" color="grayTitles">
          {t('yourCoins')}
        </Text>
        <RewardPoints
          value={formatCoins(coins)}
          textColor="primaryButtonText"
          textVariant="secondary17-600"
        />
      </Box>
      {isError && coins === undefined ? (
        <Button
          variant="white"
          size="md"
          paddingHorizontal="s16"
          flexShrink={1}
          loading={isFetching}
          onPress={() => refetch()}
        >
          {t('kyc:sumsub.errorRetry')}
        </Button>
      ) : (
        <CoinScene motif="purse" width={110} height={88} />
      )}
    </Box>
  );
}
