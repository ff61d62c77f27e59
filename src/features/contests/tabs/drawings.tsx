import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { Box } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';

const GOLD = '#FFD24C';

export const PromocodeBackground = () => (
  <Box style={StyleSheet.absoluteFill} backgroundColor="greenTag">
    <Svg width="100%" height="100%" viewBox="0 0 360 150" preserveAspectRatio="xMidYMid slice">
      <Circle cx="340" cy="10" r="80" fill={COLORS.mainGreen} opacity={0.25} />
      <Circle cx="20" cy="150" r="60" fill={GOLD} opacity={0.5} />
    </Svg>
  </Box>
);

const Scene = ({ children }: { children: ReactNode }) => (
  <Box aspectRatio={2.25} borderRadius={RV(12)} backgroundColor="gray100">
    <Svg width="100%" height="100%" viewBox="0 0 360 160">
      {children}
    </Svg>
  </Box>
);

const Choosing = () => (
  <Scene>
    {[30, 134, 238].map((x, index) => (
      <G key={x} transform={`translate(${x} ${index === 1 ? 18 : 30})`}>
        <Rect
          width="92"
          height="112"
          rx="10"
          fill={COLORS.white}
          stroke={index === 1 ? COLORS.mainGreen : COLORS.gray200}
          strokeWidth="2"
        />
        <Rect
          x="9"
          y="9"
          width="74"
          height="38"
          rx="6"
          fill={index === 1 ? COLORS.greenTag : COLORS.gray200}
        />
        <Rect x="9" y="56" width="56" height="6" rx="3" fill={COLORS.gray300} />
        <Rect x="9" y="68" width="38" height="6" rx="3" fill={COLORS.gray200} />
        <Rect
          x="9"
          y="87"
          width="74"
          height="16"
          rx="6"
          fill={index === 1 ? COLORS.gray900 : COLORS.gray200}
        />
      </G>
    ))}
  </Scene>
);

const Trading = () => (
  <Scene>
    <Rect x="30" y="18" width="300" height="124" rx="10" fill={COLORS.white} />
    {[98, 84, 90, 70, 58, 66, 48, 36].map((y, index) => {
      const color = index % 3 === 2 ? COLORS.mainRed : COLORS.mainGreen;
      return (
        <G key={y} transform={`translate(${54 + index * 34} ${y})`}>
          <Path d="M7-8v42" stroke={color} strokeWidth="2" />
          <Rect width="14" height="26" rx="3" fill={color} />
        </G>
      );
    })}
  </Scene>
);

const Ranking = () => (
  <Scene>
    {[GOLD, COLORS.gray300, '#E8AE7C'].map((metal, index) => (
      <G key={metal} transform={`translate(50 ${20 + index * 42})`}>
        <Rect width="260" height="36" rx="10" fill={COLORS.white} />
        <Circle cx="22" cy="18" r="10" fill={metal} />
        <Rect x="42" y="15" width="64" height="6" rx="3" fill={COLORS.gray300} />
        <Rect
          x={140 + index * 28}
          y="13"
          width={106 - index * 28}
          height="10"
          rx="5"
          fill={index ? COLORS.greenTag : COLORS.mainGreen}
        />
      </G>
    ))}
  </Scene>
);

export const STEP_PICTURES = { step1: Choosing, step2: Trading, step3: Ranking };
