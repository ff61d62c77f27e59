import type { ReactNode } from 'react';
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { COLORS } from '@/ui/theme';

const { mainGreen: GREEN, white: WHITE, gray200: LINE, primaryText: INK } = COLORS;

const Canvas = ({ children }: { children: ReactNode }) => (
  <Svg width={280} height={160} fill="none" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
    {children}
  </Svg>
);

const MANAGERS = [
  { y: 16, curve: 'M176 26l12-6 12 4 12-8 14 6', isChosen: false },
  { y: 61, curve: 'M176 29l12-8 10 4 14-12 14-4', isChosen: true },
  { y: 106, curve: 'M176 22l12 4 12-8 12 6 14-8', isChosen: false },
];

export const ChoosingPicture = () => (
  <Canvas>
    {MANAGERS.map(({ y, curve, isChosen }) => (
      <G key={y} transform={`translate(0 ${y})`}>
        <Rect x="40" width="200" height="38" rx="10" fill={WHITE} stroke={isChosen ? GREEN : 'none'} />
        <Circle cx="62" cy="19" r="11" fill={isChosen ? GREEN : LINE} />
        {isChosen ? <Path d="M57 19l4 4 6-7" stroke={WHITE} /> : null}
        <Path d="M84 14h58M84 25h34" stroke={LINE} strokeWidth={5} />
        <Path d={curve} stroke={isChosen ? GREEN : COLORS.gray400} />
      </G>
    ))}
  </Canvas>
);

export const DepositPicture = () => (
  <Canvas>
    <Rect x="14" y="50" width="92" height="64" rx="10" fill={INK} />
    <Path d="M28 68h20M28 98h48" stroke={WHITE} strokeWidth={5} opacity={0.6} />
    <Path d="M116 82h42" stroke={GREEN} strokeDasharray="2 6" />
    <Path d="M156 76l6 6-6 6" stroke={GREEN} />
    <Rect x="174" y="32" width="92" height="100" rx="10" fill={WHITE} />
    <Circle cx="220" cy="68" r="21" fill={GREEN} />
    <Path d="M220 56v24M226 61h-8a3.5 3.5 0 0 0 0 7h4a3.5 3.5 0 0 1 0 7h-8" stroke={WHITE} />
    <Path d="M194 104h52M204 116h32" stroke={LINE} strokeWidth={5} />
  </Canvas>
);

const RISE = 'M48 116l28-14 24 8 32-30 26 10 34-32 36-14';

export const GrowthPicture = () => (
  <Canvas>
    <Rect x="32" y="16" width="216" height="128" rx="10" fill={WHITE} />
    <Path d="M50 36h56M50 48h32" stroke={LINE} strokeWidth={5} />
    <Path d={`${RISE}V130H48z`} fill={GREEN} fillOpacity={0.12} />
    <Path d={RISE} stroke={GREEN} />
    <Circle cx="228" cy="44" r="5" fill={WHITE} stroke={GREEN} />
  </Canvas>
);
