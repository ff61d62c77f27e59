import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { BottomTabsScreens, MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Pressable, Text } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import { bannerFrame } from './Banner';

/** Shown beside a single banner. Opens the list of all promotions. */
export function AllPromotionsComponent() {
  const { t } = useTranslation('home');
  const { navigate } = useNavigation();
  return (
    <Pressable
      {...bannerFrame}
      overflow="hidden"
      onPress={() => navigate(MainStackScreens.MainBottomTabs, { screen: BottomTabsScreens.Promotions })}
    >
      <GiftPicture />
      <Text
        variant="secondary16-600"
        color="rankUp"
        textAlign="center"
        style={{ position: 'absolute', start: 0, end: 0, bottom: RV(35) }}
      >
        {t('allPromotions')}
      </Text>
    </Pressable>
  );
}

const GiftPicture = () => (
  <Svg
    style={[StyleSheet.absoluteFill]}
    width="100%"
    height="100%"
    viewBox="0 0 196 130"
    preserveAspectRatio="xMidYMid slice"
  >
    <Rect width="196" height="130" fill={COLORS.summerSoft} />
    <Circle cx="98" cy="42" r="60" fill={COLORS.greenTag} fillOpacity="0.6" />
    <Path d="M24 30v10M19 35h10M170 84v8M166 88h8M38 104l5 5M43 104l-5 5" stroke={COLORS.mainGreen} />
    <Rect x="78" y="34" width="40" height="30" rx="3" fill={COLORS.mainGreen} />
    <Rect x="74" y="26" width="48" height="11" rx="3" fill={COLORS.rankGreen} />
    <Path d="M98 26v38" stroke={COLORS.white} strokeWidth="5" />
    <Path
      d="M98 25c-4-12-18-12-17-4 1 5 10 5 17 4c7 1 16 1 17-4c1-8-13-8-17 4"
      fill="none"
      stroke={COLORS.rankGreen}
      strokeWidth="3"
    />
  </Svg>
);
