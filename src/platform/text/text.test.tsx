import { render, screen } from '@testing-library/react';
import type { TextStyle } from 'react-native';
import { direction } from '../direction';
import { Text } from '.';

afterEach(() => direction.set(false));

test.each<[TextStyle['textAlign'], leftToRight: string, rightToLeft: string]>([
  [undefined, 'start', 'right'],
  ['left', 'left', 'right'],
  ['right', 'right', 'left'],
  ['center', 'center', 'center'],
])('a number with `textAlign` %s follows the layout direction', (textAlign, ...sides) => {
  const drawn = [false, true].map((rightToLeft) => {
    direction.set(rightToLeft);
    const { unmount } = render(<Text style={{ textAlign }}>2026</Text>);
    const side = getComputedStyle(screen.getByText('2026')).textAlign;
    unmount();
    return side;
  });
  expect(drawn).toEqual(sides);
});
