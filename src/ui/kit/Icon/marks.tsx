/*
 * Supplies the brand's drawings as filled outlines, each passed to `lazily` with its size, a
 * colour and a function that paints the path.
 */
import { Path } from 'react-native-svg';
import { COLORS } from '@/ui/theme';
import { lazily } from './drawing';
import { BRIMORA } from './lettering';

/** The brand's logo: a capital B with the line of a rising price across its middle. */
const MARK =
  'M4,0h10c4.69,0 8.5,3.81 8.5,8.5v1c0,0.07 0,0.14 0,0.2l-11.24,6.31l-4.67,-4.56l-6.59,5.4v-12.86c0,-2.21 1.79,-4 4,-4z' +
  'M21.32,14.04c3.08,1.57 5.18,4.77 5.18,8.46c0,5.25 -4.25,9.5 -9.5,9.5h-13c-2.21,0 -4,-1.79 -4,-4v-7.01l6.41,-5.25l4.33,4.24z';

const mark = () => ({
  width: 26.5,
  height: 32,
  color: COLORS.darkBlue,
  // The path is an area, so a stroke would thicken its edges.
  shapes: (color: string) => <Path d={MARK} fill={color} stroke="none" />,
});

/**
 * `Logo` and `QJLogo` share one description but make separate `lazily` calls.
 */
export const marks = {
  Logo: lazily(mark),
  QJLogo: lazily(mark),
  QJSublogo: lazily(() => ({
    width: 146,
    height: 30,
    color: COLORS.white,
    shapes: (color) => <Path d={BRIMORA} fill={color} stroke="none" />,
  })),
};
