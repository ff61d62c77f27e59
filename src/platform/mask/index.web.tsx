import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Mask } from './types';

const isOpaque = (element: Element) =>
  !/^(transparent|rgba\(.*, 0\))$/.test(getComputedStyle(element).backgroundColor);

/** The SVG path of a box with rounded corners, relative to `frame`. */
const outlineOf = (element: Element, frame: DOMRect) => {
  const { left, top, width, height } = element.getBoundingClientRect();
  const radius = Math.min(
    Number.parseFloat(getComputedStyle(element).borderTopLeftRadius) || 0,
    width / 2,
    height / 2,
  );
  const corner = (x: number, y: number) => `a${radius},${radius} 0 0 1 ${x * radius},${y * radius}`;
  const across = width - 2 * radius;
  const down = height - 2 * radius;
  return (
    `M${left - frame.left + radius},${top - frame.top}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}` +
    `h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`
  );
};

// CSS cannot mask with live elements, so the content is clipped to the outlines of the mask's boxes.
export const mask: Mask = {
  View: ({ maskElement, style, children }) => {
    const shapes = useRef<View>(null);
    const content = useRef<View>(null);

    useLayoutEffect(() => {
      // In react-native-web, a view's ref is its DOM element.
      const frame = shapes.current as unknown as HTMLElement;
      const clipped = content.current as unknown as HTMLElement;
      const bounds = frame.getBoundingClientRect();
      const outlines = [...frame.querySelectorAll('*')]
        .filter(isOpaque)
        .map((shape) => outlineOf(shape, bounds));
      clipped.style.clipPath = `path('${outlines.join('')}')`;
    }, []);

    return (
      <View style={style}>
        <View ref={shapes} aria-hidden style={[StyleSheet.absoluteFill, { opacity: 0 }]}>
          {maskElement}
        </View>
        <View ref={content} style={StyleSheet.absoluteFill}>
          {children}
        </View>
      </View>
    );
  },
};
