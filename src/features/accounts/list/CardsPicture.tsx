import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { COLORS, RV } from '@/ui/theme';

const SIZE = RV(100);

/** Two account cards that wait for an owner. */
export const CardsPicture = () => (
  <Svg width={SIZE} height={SIZE} viewBox="0 0 100 100">
    <Circle cx="50" cy="50" r="46" fill={COLORS.gray100} />
    <G transform="rotate(-10 50 46)">
      <Rect x="20" y="24" width="60" height="38" rx="6" fill={COLORS.gray300} />
    </G>
    <Rect x="18" y="36" width="64" height="40" rx="6" fill={COLORS.white} stroke={COLORS.gray200} />
    <Rect x="25" y="43" width="18" height="7" rx="3.5" fill={COLORS.greenTag} />
    <Rect x="25" y="55" width="30" height="5" rx="2.5" fill={COLORS.gray300} />
    <Rect x="25" y="64" width="20" height="4" rx="2" fill={COLORS.gray200} />
    <Circle cx="76" cy="72" r="11" fill={COLORS.mainGreen} stroke={COLORS.white} strokeWidth="2.5" />
    <Path d="M76 67v10M71 72h10" stroke={COLORS.white} strokeWidth="2" strokeLinecap="round" />
  </Svg>
);
