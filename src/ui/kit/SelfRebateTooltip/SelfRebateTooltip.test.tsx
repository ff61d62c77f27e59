import { ThemeProvider } from '@shopify/restyle';
import { render, screen } from '@testing-library/react';
import type { MetaAccount, Wallet } from '@/api';
import { lightTheme } from '@/ui/theme';
import { SelfRebateTooltip } from './SelfRebateTooltip';

const mail = 'vera@brimora.example';

test.each<[boolean, Partial<MetaAccount> | Partial<Wallet>]>([
  [true, { isDemo: false, partnerEmail: mail, userEmail: mail }],
  [false, { isDemo: false, partnerEmail: 'other@brimora.example', userEmail: mail }],
  [false, { isDemo: false }],
  [false, { isDemo: false, partnerEmail: '', userEmail: '' }],
  [false, { availableInUsd: 5 }],
])('appears: %s for %j', (marked, item) => {
  render(
    <ThemeProvider theme={lightTheme}>
      <SelfRebateTooltip item={item as MetaAccount} selected={false} />
    </ThemeProvider>,
  );
  expect(!!screen.queryByRole('button')).toBe(marked);
});
