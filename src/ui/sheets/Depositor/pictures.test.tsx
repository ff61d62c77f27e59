import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import type { Photo } from '@/core/files/pickPhoto';
import { retryFailedQueries } from '@/core/http/queryClient';
import { setFxToken } from '@/core/stores/auth';
import { inApp } from '@/ui/inApp';
import { LocalDepositorAttachDocument, LocalDepositorImage, ProofSheet, type Proofs } from './pictures';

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

it("a depositor's picture that has failed can be loaded again, and is also retried automatically", () => {
  setFxToken('token');
  const { container } = render(inApp(<LocalDepositorImage imageId={1} />));
  const picture = () => container.querySelector('img') as HTMLImageElement;
  const isLoading = () => !!screen.queryByRole('progressbar');
  const retry = () => screen.queryByRole('button', { name: 'Retry' });
  expect([isLoading(), retry()]).toEqual([true, null]);

  fireEvent.error(picture());
  expect([isLoading(), !!retry()]).toEqual([false, true]);
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  expect([isLoading(), retry()]).toEqual([true, null]);

  const failed = picture();
  fireEvent.error(failed);
  act(() => retryFailedQueries());
  expect(picture()).not.toBe(failed);
  // The button stays until the picture has loaded.
  expect(retry()).not.toBeNull();
  fireEvent.load(picture());
  expect([isLoading(), retry()]).toEqual([false, null]);
});
