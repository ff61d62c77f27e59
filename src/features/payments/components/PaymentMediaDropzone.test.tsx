import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import type { Photo } from '@/core/utils';
import { inApp } from '@/ui/inApp';
import { PaymentMediaDropzone, usePhotoField } from './PaymentMediaDropzone';

let endPick: (picked?: Photo) => void;
jest.mock('@/core/files/pickPhoto', () => ({
  pickPhoto: () => new Promise<Photo | undefined>((resolve) => (endPick = resolve)),
}));

const photo = (fileName: string): Photo => ({
  file: { fileName, type: '', data: '' },
  size: 1,
  uri: 'data:,',
});
const [OLD, NEW] = [photo('old.png'), photo('new.png')];

let sent: Photo | undefined;
const Field = (photo: Parameters<typeof usePhotoField>[0]) => (
  <PaymentMediaDropzone title="Pick" field={usePhotoField(photo)} />
);
function Wizard({ isOpen }: { isOpen: boolean }) {
  const [photo, setPhoto] = useState<Photo | undefined>(OLD);
  sent = photo;
  return isOpen && <Field photo={photo} onChange={setPhoto} />;
}

it.each([
  ['is replaced by the new one', NEW, true, NEW],
  ['returns if the user closes the picker', undefined, true, OLD],
  ['is not replaced by one that arrives after the user has left', NEW, false, undefined],
])('a photo cannot be sent while it is being replaced, and %s', async (_, picked, stays, expected) => {
  const { rerender } = render(inApp(<Wizard isOpen />));
  fireEvent.click(screen.getByText('Pick'));
  expect(sent).toBeUndefined();
  rerender(inApp(<Wizard isOpen={stays} />));
  await act(async () => endPick(picked));
  expect(sent).toBe(expected);
});
