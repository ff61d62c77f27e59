import { ThemeProvider } from '@shopify/restyle';
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { lightTheme } from '@/ui/theme';
import { Text } from './Text';

jest.mock('@/i18n', () => ({ isRTL: true }));

test.each<[string, ReactNode, string]>([
  ['a phone number is marked as left-to-right', '+44 20 7946', '\u200E+44 20 7946'],
  ['a negative number in several parts is marked as left-to-right', ['-', 12.6, '%'], '\u200E-12.6%'],
  [
    'an Arabic sentence is marked as right-to-left, even if it begins in Latin',
    'PNG أو JPG',
    '\u200FPNG أو JPG',
  ],
  ['a number before nested Arabic text is not marked', ['1. ', <Text key="step">اختر</Text>], '1. اختر'],
  ['a plain number is not marked', '1,840.55', '1,840.55'],
  ['Latin words are not marked', 'MT5 account', 'MT5 account'],
])('in Arabic, %s', (_, words, drawn) => {
  const { container } = render(
    <ThemeProvider theme={lightTheme}>
      <Text>{words}</Text>
    </ThemeProvider>,
  );
  expect(container.textContent).toBe(drawn);
});
