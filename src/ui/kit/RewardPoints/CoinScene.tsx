import type { ComponentProps } from 'react';
import { Circle, G, Path, Svg } from 'react-native-svg';
import { COLORS } from '@/ui/theme';

/** Outlines in a square of 100 by 100. */
const MOTIFS = {
  cup: 'M30 16h40v24a20 20 0 0 1-40 0zM30 24H16q0 22 16 24M70 24h14q0 22-16 24M50 60v14M34 86l4-12h24l4 12z',
  receipt: 'M24 12h52v76l-9-6-8 6-9-6-9 6-8-6-9 6zM36 32h28M36 46h28M36 60h16',
  gift: 'M16 36h68v16H16zM22 52v34h56V52M50 36v50M50 36C24 36 26 8 42 16q8 6 8 20q0-14 8-20c16-8 18 20-8 20',
  bag: 'M22 34h56l6 52H16zM36 46V28a14 14 0 0 1 28 0v18',
  parcel: 'M50 12l34 17v42L50 88 16 71V29zM16 29l34 17 34-17M50 46v42M33 20l34 17v12',
  chart: 'M14 18h72v64H14zM24 68l16-18 12 10 22-26M62 34h12v12',
  purse: 'M14 30h70v52H14zM14 30l54-16v16M84 46H64a10 10 0 0 0 0 20h20zM66 56h1',
};

const COINS = [
  [26, 30, 11],
  [128, 92, 13],
  [122, 22, 7],
] as const;

interface CoinSceneProps extends Pick<ComponentProps<typeof Svg>, 'width' | 'height'> {
  motif: keyof typeof MOTIFS;
}

/** An illustration for the loyalty programme: an object surrounded by coins. */
export const CoinScene = ({ motif, width = 150, height = 120 }: CoinSceneProps) => (
  <Svg width={width} height={height} viewBox="0 0 150 120">
    <Circle cx={75} cy={60} r={54} fill={COLORS.mainGreen} fillOpacity={0.14} />
    <Path
      d={MOTIFS[motif]}
      transform="translate(40 25) scale(0.7)"
      fill={COLORS.white}
      stroke={COLORS.darkBlue}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    {COINS.map(([x, y, radius]) => (
      <G key={x} fill="#FFDD2F" stroke="#D2B526">
        <Circle cx={x} cy={y} r={radius} />
        <Circle cx={x} cy={y} r={radius * 0.65} />
      </G>
    ))}
  </Svg>
);
