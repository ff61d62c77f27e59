import { colorShade } from './colorShade';
import { getLocalizedValue, validateEmailAddress } from './text';

it.each([
  [-0.8, '#2EB67F', 'linear', 'rgb(9,36,25)'],
  [0.8, '#2EB67F', 'linear', 'rgb(213,240,229)'],
  [-1, '#fff', 'linear', 'rgb(0,0,0)'],
  [0.5, 'rgba(0,100,200,0.50)', 'linear', 'rgba(128,178,228,0.50)'],
  [0.5, 'rgb(0,100,200)', 'logarithmic', 'rgb(180,194,229)'],
] as const)('shading by %d changes the colour %s in the mode %s', (amount, color, mode, shade) => {
  expect(colorShade(amount, color, mode)).toBe(shade);
});

it.each([
  ['first.last+tag@mail.example.org', true],
  ['a@b.c', false],
  ['a@b.company', false],
  ['a@b', false],
  ['a b@c.org', false],
  ['a@b.c0m', false],
  ['a@b.org\n', false],
])('accepts %j as an email address: %s', (text, isAddress) => {
  expect(validateEmailAddress(text)).toBe(isAddress);
});

it("returns the text in the user's language, or else a fallback", () => {
  const text = { translations: { en: 'Hello', es: 'Hola', ar: '' } };
  expect(getLocalizedValue(text, 'es')).toBe('Hola');
  expect(getLocalizedValue(text, 'ar')).toBe('Hello');
  expect(getLocalizedValue(text, 'ar', 'common:units.wallet')).toBe('Wallet');
  expect(getLocalizedValue({ translations: undefined }, 'en')).toBe('');
});
