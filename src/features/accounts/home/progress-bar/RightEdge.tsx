import { Path, Svg } from 'react-native-svg';
import { buildPath, type EdgeProps, edgeColors, type PathCommand, stretch } from './edge';

export const RIGHT_EDGE_WIDTH = 14;
const CAP = 2.13727;

const BODY: PathCommand[] = [
  ['M', 0, 0],
  ['L', 0.431101, 0],
  ['C', 1.65781, 0, 2.76094, 0.846433, 3.21653, 2.13727],
  ['L', 13.5709, 31.4745],
  ['C', 14.143, 33.0957, 14.143, 34.9043, 13.5709, 36.5255],
  ['L', 3.21653, 65.8627],
  ['C', 2.76094, 67.1536, 1.65781, 68, 0.431101, 68],
  ['H', 0],
  ['Z'],
];

const BORDER: PathCommand[] = [
  ['M', 13.0003, 34],
  ['C', 13.0003, 33.2852, 12.8813, 32.5704, 12.6429, 31.8949],
  ['L', 2.28837, 2.55775],
  ['C', 1.98459, 1.69733, 1.24868, 1.13333, 0.43095, 1.13333],
  ['H', 0.0000038147],
  ['V', 0],
  ['H', 0.43095],
  ['C', 1.65758, 0, 2.76046, 0.846477, 3.21611, 2.13717],
  ['L', 13.5706, 31.4743],
  ['C', 13.8567, 32.2849, 13.9993, 33.1425, 13.9993, 34],
  ['C', 13.9993, 34.8575, 13.8567, 35.7151, 13.5706, 36.5257],
  ['L', 3.21611, 65.8628],
  ['C', 2.76046, 67.1535, 1.65758, 68, 0.43095, 68],
  ['H', 0.0000038147],
  ['V', 66.8667],
  ['H', 0.43095],
  ['C', 1.24868, 66.8667, 1.98459, 66.3027, 2.28837, 65.4423],
  ['L', 12.6429, 36.1051],
  ['C', 12.8813, 35.4296, 13.0003, 34.7148, 13.0003, 34],
  ['Z'],
];

interface RightEdgeProps extends EdgeProps {
  strokeWidth?: number;
}

/** The arrow point at the end of a step. */
export function RightEdge({ height = 0, mirror = false, strokeWidth = 2 / 3, ...state }: RightEdgeProps) {
  const { body, border } = edgeColors(state);
  const path = (shape: PathCommand[]) => buildPath(shape, stretch(height, CAP), mirror, RIGHT_EDGE_WIDTH);
  return (
    <Svg width={RIGHT_EDGE_WIDTH} height={height} viewBox={`0 0 ${RIGHT_EDGE_WIDTH} ${height}`}>
      <Path d={path(BODY)} fill={body} />
      <Path d={path(BORDER)} fill="none" stroke={border} strokeWidth={strokeWidth} />
    </Svg>
  );
}
