import { useNavigation } from '@react-navigation/native';
import { MainStackScreens } from '@/core/navigation/routes';
import { Trans } from '@/i18n';
import { Card, Icon, Text } from '@/ui/kit';
import { RV, useTheme } from '@/ui/theme';

interface ContestTradeDisabledCardProps {
  contestId: number;
  contestName: string;
}

/** Explains that an account cannot trade before its contest starts, and links to the contest. */
export function ContestTradeDisabledCard({ contestId, contestName }: ContestTradeDisabledCardProps) {
  const { navigate } = useNavigation();
  const { colors } = useTheme();
  return (
    <Card variant="overview" flexDirection="row" alignItems="center" gap="s12">
      <Icon name="Contests" width={RV(24)} color={colors.warning} />
      <Text variant="secondary14-400" flex={1} textAlign="left">
        <Trans
          i18nKey="funds:overview.cannotTradeBeforeContestStart"
          components={{
            button: (
              <Text
                variant="secondary14-400"
                color="greenTextButton"
                textDecorationLine="underline"
                accessibilityRole="link"
                onPress={() =>
                  navigate(MainStackScreens.ContestDetails, { id: contestId, title: contestName })
                }
              />
            ),
          }}
        />
      </Text>
    </Card>
  );
}
