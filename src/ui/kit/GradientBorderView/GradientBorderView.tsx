import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { GradientBorder, type GradientBorderProps } from './GradientBorder';

interface GradientBorderViewProps extends GradientBorderProps {
  children?: ReactNode;
  /** The space between the children and the ring. */
  padding?: number;
}

export function GradientBorderView({ children, padding = 0, ...border }: GradientBorderViewProps) {
  const [content, setContent] = useState({ width: 0, height: 0 });
  const edge = padding + border.borderWidth;
  return (
    <View style={{ padding: edge }}>
      <View onLayout={({ nativeEvent }) => setContent(nativeEvent.layout)}>{children}</View>
      <GradientBorder {...border} width={content.width + 2 * edge} height={content.height + 2 * edge} />
    </View>
  );
}
