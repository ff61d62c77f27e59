import { Path, Svg } from 'react-native-svg';
import { buildPath, type EdgeProps, edgeColors, type PathCommand, stretch } from './edge';

export const LEFT_EDGE_WIDTH = 12;
const CAP = 4.66273;

const BODY: PathCommand[] = [
  ['M', 12, 0],
  ['H', 3.00296],
  ['C', 0.880565, 0, -0.570708, 2.42939, 0.217529, 4.66273],
  ['L', 9.68052, 31.4745],
  ['C', 10.2527, 33.0957, 10.2527, 34.9043, 9.68052, 36.5255],
  ['L', 0.217528, 63.3373],
  ['C', 0, 65.5706, 0.880564, 68, 3.00296, 68],
  ['H', 12],
  ['Z'],
];

const BORDER: PathCommand[] = [
  ['M', 3.00267, 0],
  ['H', 12],
  ['V', 1.13333],
  ['H', 3.00267],
  ['C', 1.58798, 0, 0.620786, 2.75351, 1.14622, 4.24225],
  ['L', 10.6091, 31.0538],
  ['C', 11.2766, 32.9451, 11.2766, 35.0549, 10.6091, 36.9462],
  ['L', 1.14622, 63.7577],
  ['C', 0.620786, 65.2465, 1.58798, 66.8667, 3.00267, 66.8667],
  ['H', 12],
  ['V', 68],
  ['H', 3.00267],
  ['C', 0.880512, 67.9997, -0.57067, 65.5704, 0.217513, 63.3372],
  ['L', 9.6804, 36.5257],
  ['C', 10.2526, 34.9045, 10.2526, 33.0955, 9.6804, 31.4743],
  ['L', 0.217513, 4.66283],
  ['C', 0, 2.42964, 0.880513, 0.000331825, 3.00267, 0],
  ['Z'],
];

/** The notch at the start of a step, into which the arrow point of the previous step reaches. */
export function LeftEdge({ height = 0, mirror = false, ...state }: EdgeProps) {
  const { body, border } = edgeColors(state);
  const path = (shape: PathCommand[]) => buildPath(shape, stretch(height, CAP), mirror, LEFT_EDGE_WIDTH);
  return (
    <Svg width={LEFT_EDGE_WIDTH} height={height} viewBox={`0 0 ${LEFT_EDGE_WIDTH} ${height}`}>
      <Path d={path(BODY)} fill={body} />
      <Path d={path(BORDER)} fill={border} />
    </Svg>
  );
}
