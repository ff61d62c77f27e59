/** Loads the theme in a window of this size. */
const themeOf = (height: number, width = 393): typeof import('.') => {
  jest.resetModules();
  const { Dimensions }: typeof import('react-native') = require('react-native');
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
  return require('.');
};

test.each([
  [900, { s16: 16, s180: 180, sz16: 16 }, 41],
  [640, { s2: 1.58, s8: 6.31, s16: 12.62, s30: 23.66, '-s16': -12.62, sz16: 16 }, 32.34],
  [400, { s16: 9.39, s180: 105.63, sz16: 16 }, 24.06],
])('sizes shrink with the height of the window and never grow: %i', (height, sizes, lineHeight) => {
  const { lightTheme } = themeOf(height);
  expect(lightTheme.spacing).toMatchObject(sizes);
  expect(lightTheme.textVariants['primary34-700'].lineHeight).toBe(lineHeight);
});

test('`scaleWidthSize` and `scaleHeightSize` shrink and grow with the window', () => {
  const { scaleHeightSize, scaleWidthSize, LAYOUT } = themeOf(900, 360);
  expect(scaleHeightSize(30)).toBeCloseTo(31.69, 2);
  expect(scaleWidthSize(75)).toBeCloseTo(68.702, 3);
  expect(LAYOUT.isSmallDevice).toBe(true);
});
