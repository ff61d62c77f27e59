import { ThemeProvider } from '@shopify/restyle';
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { lightTheme } from '@/ui/theme';
import { Text } from './Text';

jest.mock('@/i18n', () => ({ isRTL: true }));

test.each<[string, ReactNode, string]>([
  ['a phone number runs from the left', '+44 20 7946', '\u200E+44 20 7946'],
  ['so does a loss in pieces', ['-', 12.6, '%'], '\u200E-12.6%'],
  ['an Arabic sentence runs from the right, however it begins', 'PNG أو JPG', '\u200FPNG أو JPG'],
  ['a number before nested Arabic words leaves them so', ['1. ', <Text key="step">اختر</Text>], '1. اختر'],
  ['a bare number needs nothing', '1,840.55', '1,840.55'],
  ['nor do Latin words', 'MT5 account', 'MT5 account'],
])('in Arabic %s', (_, words, drawn) => {
  const { container } = render(
    <ThemeProvider theme={lightTheme}>
      <Text>{words}</Text>
    </ThemeProvider>,
  );
  expect(container.textContent).toBe(drawn);
});
