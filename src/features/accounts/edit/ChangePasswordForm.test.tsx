import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import type { MetaAccount } from '@/api';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { inApp } from '@/ui/inApp';
import type { BottomSheetRef } from '@/ui/kit';
import { ChangePasswordBottomSheet } from './ChangePasswordBottomSheet';
import { ChangePasswordForm } from './ChangePasswordForm';

const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

it('compares the two passwords again when the first one changes', async () => {
  render(inApp(<ChangePasswordForm accountPlatform="meta4" onPasswordChange={async () => {}} />));

  type('Set a password', 'Trader124');
  type('Repeat password', 'Trader123');
  await screen.findByText("Passwords don't match");
  type('Set a password', 'Trader123');
  await waitFor(() => expect(screen.queryByText("Passwords don't match")).toBeNull());
});

// Whoever has only the investor password must not be able to trade.
it.each([
  ['master', '/api.user.meta.changeMasterPassword'],
  ['investor', '/api.user.meta.changeInvestorPassword'],
] as const)('the sheet for the %s password changes no other', async (passwordType, path) => {
  const requests = scriptBackend(() => ({}));
  const account = { id: 101, platform: 'meta4' } as MetaAccount;
  const sheet = createRef<BottomSheetRef>();
  render(inApp(<ChangePasswordBottomSheet ref={sheet} account={account} passwordType={passwordType} />));
  act(() => sheet.current?.present());
  await screen.findByLabelText('Set a password');
  for (const label of ['Set a password', 'Repeat password']) type(label, 'Looker123');
  fireEvent.click(screen.getByText('Submit'));
  await waitFor(() => expect(requests).toMatchObject([{ path, params: { id: 101, password: 'Looker123' } }]));
});
