import { ThemeProvider } from '@shopify/restyle';
import { render, screen } from '@testing-library/react';
import { i18nInstance } from '@/i18n';
import { lightTheme } from '@/ui/theme';
import { PasswordPoints, type PasswordPointsProps } from './PasswordPoints';

const SEGMENTS = {
  [lightTheme.colors.passwordComplexityNeutral]: '-',
  [lightTheme.colors.passwordComplexityWarning]: 'o',
  [lightTheme.colors.passwordComplexitySuccess]: '+',
  [lightTheme.colors.passwordError]: '!',
};

const hex = (color: string) =>
  `#${(color.match(/\d+/g) ?? []).map((part) => Number(part).toString(16).padStart(2, '0')).join('')}`.toUpperCase();

/** Returns the signs of the rules, followed by the colours of the strength bar. */
function judge(props: Partial<PasswordPointsProps>) {
  const { container } = render(
    <ThemeProvider theme={lightTheme}>
      <PasswordPoints showPasswordComplexity fieldState={{ isTouched: true, isDirty: false }} {...props} />
    </ThemeProvider>,
  );
  const signs = container.innerHTML
    .match(/•|<svg/g)
    ?.join('')
    .replaceAll('<svg', '⎷');
  const bar = [...container.querySelectorAll('div')].flatMap(
    (box) => (box.children.length === 0 && SEGMENTS[hex(getComputedStyle(box).backgroundColor)]) || [],
  );
  return `${signs} ${bar.join('')}`;
}

// The texts of some languages contain the bullet too.
const FIRST = 'passwordInput.passwordRequirements.first';
beforeAll(() => {
  i18nInstance.addResource('en', 'signUp', FIRST, `• ${i18nInstance.t(`signUp:${FIRST}`)}`);
});

test.each<[string, Partial<PasswordPointsProps>, string]>([
  ['untouched', { password: 'Abcdefg1', fieldState: { isTouched: false, isDirty: false } }, '••• ---'],
  ['empty', {}, '••• !--'],
  ['empty but optional', { optional: true }, '••• ---'],
  ['good', { password: 'Abcdefg1' }, '⎷⎷⎷ +++'],
  ['too long', { password: 'Abcdefghijklmn12' }, '•⎷⎷ oo-'],
  ['letters of another script', { password: 'Пароль12' }, '⎷•• o--'],
  [
    'a tilde is not a special symbol',
    { password: 'Abcdef1~', enableSpecialCharacterRule: true },
    '⎷⎷⎷• ooo-',
  ],
  [
    'an underscore is a special symbol, but not an allowed one',
    { password: 'Abcdef1_', enableSpecialCharacterRule: true, allowedSpecialSymbolsOnly: true },
    '⎷⎷⎷⎷• ++++',
  ],
  [
    'the same as the compared password',
    { password: 'Abcdefg1', compareField: { name: 'Main', value: 'Abcdefg1' } },
    '⎷⎷⎷• +++',
  ],
  [
    'compared with an empty password',
    { password: 'Abcdefg1', compareField: { name: 'Main', value: '' } },
    '⎷⎷⎷ +++',
  ],
])('rates a password: %s', (_, props, verdict) => {
  expect(judge(props)).toBe(verdict);
});

test('labels each rule as met or not met', () => {
  judge({ password: 'Abcdefghijklmn12' });
  const verdicts = screen.getAllByRole('img').map((sign) => sign.getAttribute('aria-label'));
  expect(verdicts).toEqual(['Not met', 'Met', 'Met']);
});
