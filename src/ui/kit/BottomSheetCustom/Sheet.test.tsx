import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { inApp } from '@/ui/inApp';
import { Text } from '../Text';
import { type BottomSheetRef, Sheet } from './Sheet';
import { SheetContent } from './SheetContent';

let isBroken = true;
function Row() {
  if (isBroken) throw new Error('A bad row');
  return <Text>The row</Text>;
}

it('an error in a sheet does not affect the screen, and the user can retry or close the sheet', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const sheet = createRef<BottomSheetRef>();
  render(
    inApp(
      <>
        <Text>The form</Text>
        <Sheet ref={sheet} isInsistent>
          <SheetContent>
            <Row />
          </SheetContent>
        </Sheet>
      </>,
    ),
  );
  act(() => sheet.current?.present());
  const retry = await screen.findByRole('button', { name: 'Retry' });
  screen.getByText('The form');
  screen.getByRole('button', { name: 'Close' });

  isBroken = false;
  fireEvent.click(retry);
  await screen.findByText('The row');
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});
