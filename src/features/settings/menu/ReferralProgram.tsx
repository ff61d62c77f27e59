import { useNavigation } from '@react-navigation/native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, Button, Card, Text } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';

const PICTURE_WIDTH = RV(124);

export function ReferralProgram() {
  const { t } = useTranslation('settings');
  const { navigate } = useNavigation();
  return (
    <Card variant="referral" overflow="hidden">
      <Box position="absolute" style={{ end: RV(8), bottom: 0 }}>
        <FriendsPicture />
      </Box>
      <Box alignItems="flex-start" gap="s4" style={{ marginEnd: PICTURE_WIDTH }}>
        <Text variant="primary18-700">{t('referral.referralProgram')}</Text>
        <Text variant="secondary14-400">{t('referral.useBrimora')}</Text>
        <Button
          variant="primary"
          size="sm"
          marginTop="s8"
          onPress={() => navigate(MainStackScreens.ShareReferral)}
        >
          <Text variant="secondary14-500" color="textInverted" paddingHorizontal="s8" paddingVertical="s2">
            {t('referral.inviteFriends')}
          </Text>
        </Button>
      </Box>
    </Card>
  );
}

/** Two people beside a phone with a rising chart. */
const FriendsPicture = () => (
  <Svg width={PICTURE_WIDTH} height={PICTURE_WIDTH * 0.85} viewBox="0 0 120 102">
    <Rect x="34" y="6" width="52" height="106" rx="10" fill={COLORS.darkBlue} />
    <Rect x="38" y="10" width="44" height="100" rx="7" fill={COLORS.white} />
    <Rect x="52" y="14" width="16" height="3" rx="1.5" fill={COLORS.gray200} />
    <Rect x="44" y="25" width="20" height="5" rx="2.5" fill={COLORS.gray300} />
    <Path
      d="M45 62l9-10 7 6 14-18M67 40h8v8"
      fill="none"
      stroke={COLORS.mainGreen}
      strokeWidth="3"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx="24" cy="66" r="11" fill={COLORS.mainGreen} />
    <Path d="M2 102a22 22 0 0 1 44 0z" fill={COLORS.mainGreen} />
    <Circle cx="96" cy="66" r="11" fill={COLORS.orangeTag} />
    <Path d="M74 102a22 22 0 0 1 44 0z" fill={COLORS.orangeTag} />
  </Svg>
);
