import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { COLORS } from '@/ui/theme';

const ROWS = [
  { y: 42, disc: COLORS.greenTag, arrow: 'M-4 4l8-8m-7 0h7v7', ink: COLORS.mainGreen, length: 34 },
  { y: 68, disc: COLORS.blueTag, arrow: 'M4-4l-8 8m0-7v7h7', ink: COLORS.blue, length: 26 },
  { y: 94, disc: COLORS.gray100, arrow: 'M-4 4l8-8m-7 0h7v7', ink: COLORS.gray400, length: 30 },
];

export const TransactionsPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 150 150">
    <Circle cx="75" cy="75" r="70" fill={COLORS.greyField} />
    <Rect x="47" y="14" width="78" height="106" rx="10" fill={COLORS.gray200} />
    <Rect x="30" y="22" width="84" height="110" rx="10" fill={COLORS.white} stroke={COLORS.gray200} />
    {ROWS.map(({ y, disc, arrow, ink, length }) => (
      <G key={y}>
        <Circle cx="48" cy={y} r="9" fill={disc} />
        <Path
          d={arrow}
          transform={`translate(48 ${y})`}
          fill="none"
          stroke={ink}
          strokeWidth="1.8"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Rect x="64" y={y - 6} width={length} height="5" rx="2.5" fill={COLORS.gray300} />
        <Rect x="64" y={y + 3} width={length - 10} height="4" rx="2" fill={COLORS.gray200} />
      </G>
    ))}
    <Rect x="42" y="114" width="60" height="4" rx="2" fill={COLORS.gray100} />
  </Svg>
);
