import { Path, Rect, Svg } from 'react-native-svg';
import { COLORS } from '@/ui/theme';

/** A trading app on a phone: three candles. */
export const MetatraderPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    <Path d="M4 5v12M10 2v12M16 4v13" stroke={COLORS.darkGreenTag} strokeWidth="1.4" strokeLinecap="round" />
    <Rect x="2" y="8" width="4" height="6" rx="1" fill={COLORS.mainGreen} />
    <Rect x="8" y="4.5" width="4" height="6" rx="1" fill={COLORS.mainGreen} />
    <Rect x="14" y="7" width="4" height="7" rx="1" fill={COLORS.blue} />
  </Svg>
);
