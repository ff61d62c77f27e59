import { ThemeProvider } from '@shopify/restyle';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { lightTheme } from '@/ui/theme';
import { DatePickerInput } from './DatePickerInput';

// jsdom 20.0 does not implement `showModal`.
HTMLDialogElement.prototype.showModal = () => {};

const answer = async (day?: string) => {
  const dialog = document.querySelector('dialog') as HTMLDialogElement;
  fireEvent.change(dialog.querySelector('input') as HTMLInputElement, { target: { value: day } });
  dialog.returnValue = day ? 'set' : '';
  await act(async () => dialog.dispatchEvent(new Event('close')));
};

type Limits = { minimumDate?: Date; maximumDate?: Date };

test.each<[string, day: string | undefined, Limits, told: string[], left: number, shown: string]>([
  ['reports the picked day', '2000-05-12', {}, ['2000-05-12T00:00:00.000Z'], 1, '12/05/2000'],
  ['takes today for an unchanged dialog', '2025-03-15', {}, [], 1, ''],
  [
    'reports `maximumDate` instead of today',
    '2025-03-15',
    { maximumDate: new Date(2007, 2, 15) },
    ['2007-03-15T00:00:00.000Z'],
    1,
    '15/03/2007',
  ],
  [
    'reports today if it is the `minimumDate`',
    '2025-03-15',
    { minimumDate: new Date(2025, 2, 15, 9) },
    ['2025-03-15T00:00:00.000Z'],
    1,
    '15/03/2025',
  ],
  ['reports nothing when the dialog is closed', undefined, { maximumDate: new Date(2007, 2, 15) }, [], 0, ''],
])('%s', async (_, day, limits, told, left, shown) => {
  jest.useFakeTimers({ now: new Date(2025, 2, 15, 23, 30) });
  const [onChangeText, onBlur] = [jest.fn(), jest.fn()];
  render(
    <ThemeProvider theme={lightTheme}>
      <DatePickerInput label="Birthday" {...{ ...limits, onChangeText, onBlur }} />
    </ThemeProvider>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Birthday' }));
  await answer(day);
  expect(onChangeText.mock.calls.flat()).toEqual(told);
  expect(onBlur).toHaveBeenCalledTimes(left);
  expect(screen.getByDisplayValue(shown)).toBeTruthy();
});
