import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import type { CtStrategy } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, Icon, Pressable, Text, type TextVariant } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import { AvailableStrategyChart } from '../charts/AvailableStrategyChart';
import { StrategyImage } from '../components/StrategyImage';
import { growthText, wholeUsd } from '../terms';

export const GROWTH_WIDTH = 72;

function growthVariant(growth: number): TextVariant {
  if (growth > 9999.99) return 'secondary11-500';
  return growth > 999.99 ? 'secondary13-500' : 'secondary15-500';
}

function factsVariant(minInvestment: number): TextVariant {
  if (minInvestment > 999.99) return 'secondary10-400';
  return minInvestment > 99.99 ? 'secondary10-500' : 'secondary13-400';
}

export const AvailableStrategyItem = memo(function AvailableStrategyItem({ item }: { item: CtStrategy }) {
  const { t } = useTranslation('copyTrading');
  const { navigate } = useNavigation();
  const { id, name, access, numberOfActiveInvestors, cumulativeGrowth, params } = item;
  const facts = factsVariant(params.minInvestment);

  return (
    <Pressable
      flexDirection="row"
      alignItems="center"
      gap="s8"
      marginHorizontal="s16"
      paddingVertical="s12"
      borderBottomWidth={1}
      borderColor="gray100"
      onPress={() => navigate(MainStackScreens.StrategyDetails, { strategy: item })}
    >
      <StrategyImage strategyId={id} size={32} />
      <Box flex={1} gap="s4">
        <Box flexDirection="row" alignItems="center" gap="s4">
          <Text variant="secondary16-600" numberOfLines={1} flexShrink={1}>
            {name}
          </Text>
          {access === 'protected' ? (
            <Box role="img" accessibilityLabel={t('forMoneyManager.passwordProtected')}>
              <Icon name="Lock" width={14} color={COLORS.iconsGrey} />
            </Box>
          ) : null}
        </Box>
        <Box flexDirection="row" alignItems="center" gap="s3">
          <Icon name="GroupPerson" width={RV(14)} color={COLORS.iconsGrey} />
          <Text variant={facts} marginEnd="s4">
            {numberOfActiveInvestors}
          </Text>
          <Icon name="DollarCircle" width={RV(14)} color={COLORS.iconsGrey} />
          <Text variant={facts} flexShrink={1}>
            Min. {wholeUsd(params.minInvestment)}
          </Text>
        </Box>
      </Box>
      <Text
        variant={growthVariant(cumulativeGrowth)}
        color={cumulativeGrowth >= 0 ? 'green' : 'dangerTextColor'}
        minWidth={GROWTH_WIDTH}
        textAlign="center"
      >
        {growthText(cumulativeGrowth)}
      </Text>
      <AvailableStrategyChart item={item} />
    </Pressable>
  );
});
