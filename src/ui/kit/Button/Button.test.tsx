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
  ['without a look', {}, { pressed: 1, color: DARK, borderTopLeftRadius: '12px', fontSize: '17px' }],
  ['with a look', { variant: 'primary' }, { backgroundColor: DARK, color: WHITE }],
  [
    'a size that the caller contradicts',
    { variant: 'red', size: 'ml', paddingVertical: 's2', backgroundColor: 'green' },
    { paddingTop: '16px', backgroundColor: 'rgb(254, 243, 242)' },
  ],
  ['a large label', { size: 'lg', textVariant: 'secondary15-500' }, { fontSize: '16px' }],
  ['while loading', { loading: true }, { pressed: 0, opacity: '1' }],
  [
    'disabled',
    { disabled: true, opacity: 0.9, color: 'green', variant: 'primary' },
    { pressed: 0, opacity: '0.5', backgroundColor: 'rgb(153, 161, 173)', color: WHITE },
  ],
  [
    'disabled with a colour',
    { disabled: true, disabledColor: 'gray100', opacity: 0.9 },
    { pressed: 0, opacity: '0.9', backgroundColor: 'rgb(243, 244, 246)' },
  ],
])('%s', (_, props, expected) => {
  expect(draw(props)).toMatchObject(expected);
});

test('the main look turns round with the theme', () => {
  expect(draw({ variant: 'primary' }, darkTheme)).toMatchObject({
    backgroundColor: WHITE,
    color: 'rgb(32, 38, 48)',
  });
});
