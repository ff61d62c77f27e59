import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { VoiceMessage } from '@/api';
import { inApp } from '@/ui/inApp';
import { VoiceMessageCard } from './VoiceMessageCard';

it('a question about the review closes when the message is approved, and does not send it to everybody', async () => {
  const card = (status: string) =>
    inApp(
      <NavigationContainer>
        <VoiceMessageCard
          voiceMessage={{ id: 1, title: 'News', status, recipientsType: 'clients' } as VoiceMessage}
        />
      </NavigationContainer>,
    );
  const { rerender } = render(card('notReviewed'));
  fireEvent.click(screen.getByText('Send for review'));
  await screen.findByRole('button', { name: 'Send' });
  rerender(card('approved'));
  await screen.findByText('Send to clients');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Send' })).toBeNull());
});
