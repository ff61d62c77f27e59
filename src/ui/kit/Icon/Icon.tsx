import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';
import { isRTL } from '@/i18n';
import { COLORS, useTheme } from '@/ui/theme';
import { Flag } from './Flag';
import { type IconName, icons } from './icons';

const STROKE_WIDTH = 1.75;

type Length = ComponentProps<typeof Svg>['width'];

interface IconProps<Name extends string = IconName> {
  /** The name of an icon, or a country's two-letter code for its flag. */
  name: Name;
  width?: Length;
  height?: Length;
  /** A colour value, not a token of the theme. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  transform?: ViewStyle['transform'];
}

/**
 * A literal name must be that of an icon or a country code in capitals. A name of type `string` comes from data and
 * may be any text.
 */
type Known<Name extends string> = string extends Name
  ? Name
  : Name extends IconName | Uppercase<Name>
    ? Name
    : IconName;

const isIcon = (name: string): name is IconName => Object.hasOwn(icons, name);

/** Returns both lengths. If only one is given, the other follows from the drawing's proportions. */
const sizeOf = (drawing: { width: number; height: number }, width: Length, height: Length) => {
  const ratio = drawing.width / drawing.height;
  if (width === undefined && height === undefined) return { width: drawing.width, height: drawing.height };
  return {
    width: width ?? (typeof height === 'number' ? height * ratio : height),
    height: height ?? (typeof width === 'number' ? width / ratio : width),
  };
};

export function Icon<Name extends string>({
  name,
  width,
  height,
  color,
  style,
  transform,
}: IconProps<Name & Known<Name>>) {
  const { colors } = useTheme();
  if (!isIcon(name)) return <Flag name={name} width={width} height={height} style={style} />;

  const drawing = icons[name]();
  // Toasts are rendered outside the theme's provider, where `colors` is empty.
  const ink = color ?? drawing.color ?? colors.iconPrimary ?? COLORS.primaryText;
  const turned = [
    ...(drawing.directed && isRTL ? [{ scaleX: -1 }] : []),
    ...(Array.isArray(transform) ? transform : []),
  ];

  const canvas = (
    <Svg
      {...sizeOf(drawing, width, height)}
      viewBox={`0 0 ${drawing.width} ${drawing.height}`}
      fill="none"
      stroke={ink}
      strokeWidth={STROKE_WIDTH}
      strokeLinecap="round"
      strokeLinejoin="round"
      // A list, because the browser half of react-native-svg 15.15 types `style` as one.
      style={turned.length ? undefined : [style]}
    >
      {typeof drawing.shapes === 'function' ? drawing.shapes(ink) : drawing.shapes}
    </Svg>
  );
  return turned.length ? <View style={[{ transform: turned }, style]}>{canvas}</View> : canvas;
}
