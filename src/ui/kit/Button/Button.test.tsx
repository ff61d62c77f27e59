import { ThemeProvider } from '@shopify/restyle';
import { fireEvent, render, screen } from '@testing-library/react';
import { darkTheme, lightTheme } from '@/ui/theme';
import { Button, type ButtonProps } from './Button';

const draw = (props: ButtonProps, theme = lightTheme) => {
  const onPress = jest.fn();
  render(
    <ThemeProvider theme={theme}>
      <Button onPress={onPress} {...props}>
        Go
      </Button>
    </ThemeProvider>,
  );
  const box = screen.getByRole('button');
  fireEvent.click(box);
  const { backgroundColor, borderTopLeftRadius, opacity, paddingTop } = getComputedStyle(box);
  const { color, fontSize } = getComputedStyle(screen.getByText('Go'));
  return {
    pressed: onPress.mock.calls.length,
    backgroundColor,
    borderTopLeftRadius,
    opacity,
    paddingTop,
    color,
    fontSize,
  };
};

const DARK = 'rgb(39, 47, 60)';
const WHITE = 'rgb(255, 255, 255)';

test.each<[string, ButtonProps, object]>([
  [
    'has a default look without a variant',
    {},
    { pressed: 1, color: DARK, borderTopLeftRadius: '12px', fontSize: '17px' },
  ],
  ['takes its colours from its variant', { variant: 'primary' }, { backgroundColor: DARK, color: WHITE }],
  [
    'prefers variant and size to the caller’s style props',
    { variant: 'red', size: 'ml', paddingVertical: 's2', backgroundColor: 'green' },
    { paddingTop: '16px', backgroundColor: 'rgb(254, 243, 242)' },
  ],
  [
    'prefers the font size of `size` to that of `textVariant`',
    { size: 'lg', textVariant: 'secondary15-500' },
    { fontSize: '16px' },
  ],
  ['ignores presses while loading', { loading: true }, { pressed: 0, opacity: '1' }],
  [
    'is grey and half transparent while disabled',
    { disabled: true, opacity: 0.9, color: 'green', variant: 'primary' },
    { pressed: 0, opacity: '0.5', backgroundColor: 'rgb(153, 161, 173)', color: WHITE },
  ],
  [
    'uses `disabledColor` and its own opacity while disabled',
    { disabled: true, disabledColor: 'gray100', opacity: 0.9 },
    { pressed: 0, opacity: '0.9', backgroundColor: 'rgb(243, 244, 246)' },
  ],
])('%s', (_, props, expected) => {
  expect(draw(props)).toMatchObject(expected);
});

test('inverts the primary variant in the dark theme', () => {
  expect(draw({ variant: 'primary' }, darkTheme)).toMatchObject({
    backgroundColor: WHITE,
    color: 'rgb(32, 38, 48)',
  });
});
