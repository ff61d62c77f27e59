import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import type { Photo } from '@/core/files/pickPhoto';
import { inApp } from '@/ui/inApp';
import { LocalDepositorAttachDocument, ProofSheet, type Proofs } from './pictures';

let endPick: (picked: Photo) => void;
jest.mock('@/core/files/pickPhoto', () => ({
  pickPhoto: () => new Promise<Photo>((resolve) => (endPick = resolve)),
}));

function Details({ id }: { id: number }) {
  const proofs = useState<Proofs>({});
  return (
    <NavigationContainer>
      <ProofSheet value={{ proofs, stepAside: () => {} }}>
        <LocalDepositorAttachDocument key={id} transId={id} />
      </ProofSheet>
    </NavigationContainer>
  );
}

it.each([
  ['appears in the payment for which it was picked', 1, 1],
  ['does not appear in another payment that has been opened meanwhile', 2, 0],
])('a proof %s', async (_, opened, shown) => {
  const { rerender } = render(inApp(<Details id={1} />));
  fireEvent.click(screen.getByText('Attach payment confirmation'));
  rerender(inApp(<Details id={opened} />));
  await act(async () => endPick({ file: { fileName: '', type: '', data: '' }, size: 1, uri: 'data:,' }));
  expect(screen.queryAllByText('Send')).toHaveLength(shown);
});

it('a proof can still be picked after one for another payment has arrived late', async () => {
  const photo = { file: { fileName: '', type: '', data: '' }, size: 1, uri: 'data:,' };
  const { rerender } = render(inApp(<Details id={1} />));
  fireEvent.click(screen.getByText('Attach payment confirmation'));
  rerender(inApp(<Details id={2} />));
  await act(async () => endPick(photo));
  fireEvent.click(screen.getByText('Attach payment confirmation'));
  await act(async () => endPick(photo));
  expect(screen.queryAllByText('Send')).toHaveLength(1);
});
