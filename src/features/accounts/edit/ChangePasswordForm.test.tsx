import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { inApp } from '@/ui/inApp';
import { ChangePasswordForm } from './ChangePasswordForm';

it('compares the two passwords again when the first one changes', async () => {
  render(inApp(<ChangePasswordForm accountPlatform="meta4" onPasswordChange={async () => {}} />));
  const type = (label: string, value: string) =>
    fireEvent.change(screen.getByLabelText(label), { target: { value } });

  type('Set a password', 'Trader124');
  type('Repeat password', 'Trader123');
  await screen.findByText("Passwords don't match");
  type('Set a password', 'Trader123');
  await waitFor(() => expect(screen.queryByText("Passwords don't match")).toBeNull());
});
