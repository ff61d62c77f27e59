import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { inApp } from '@/ui/inApp';
import { RangeInput, type RangeInputProps } from './RangeInput';

const onChange = jest.fn();
const onReset = jest.fn();

const field = (props: Partial<RangeInputProps>) =>
  inApp(<RangeInput label="Period" showClearButton onChange={onChange} onReset={onReset} {...props} />);

const button = (name: string | RegExp) => screen.getByRole<HTMLButtonElement>('button', { name });
const shown = () => screen.getByPlaceholderText<HTMLInputElement>('DD/MM/YYYY - DD/MM/YYYY').value;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2025, 2, 15, 23, 30), advanceTimers: true });
  jest.clearAllMocks();
});

test('selects whole UTC days up to today, in every time zone', async () => {
  render(field({ minDate: new Date(2025, 2, 2) }));
  fireEvent.click(button(/^Period/));
  await screen.findByRole('button', { name: 'March 15, 2025' });
  expect(
    ['March 1', 'March 2', 'March 15', 'March 16'].map((day) => button(`${day}, 2025`).disabled),
    // Histories use UTC days, and west of Greenwich the 16th has already begun in UTC.
  ).toEqual([true, false, false, new Date().getUTCDate() === 15]);

  fireEvent.click(button('March 12, 2025'));
  expect(button('Submit').disabled).toBe(true);
  // Picking an earlier day starts a new range.
  for (const name of ['March 5, 2025', 'March 12, 2025', 'Submit']) fireEvent.click(button(name));
  expect(shown()).toBe('05/03/2025 - 12/03/2025');
  expect(onChange.mock.calls).toEqual([
    [{ from: new Date('2025-03-05T00:00:00.000Z'), to: new Date('2025-03-12T23:59:59.999Z') }],
  ]);

  fireEvent.click(button('Clear'));
  expect([shown(), onReset.mock.calls.length]).toEqual(['', 1]);
  fireEvent.click(button(/^Period/));
  await waitFor(() => expect(button('Submit').disabled).toBe(true));
});

test('selects the whole first day if it begins at 01:00, because the clocks go forward at midnight', async () => {
  // As in Santiago, the time zone of these tests.
  jest.setSystemTime(new Date(2024, 8, 10, 12));
  render(field({}));
  fireEvent.click(button(/^Period/));
  await screen.findByRole('button', { name: 'September 8, 2024' });
  for (const name of ['September 8, 2024', 'September 9, 2024', 'Submit']) fireEvent.click(button(name));
  expect(onChange.mock.calls).toEqual([
    [{ from: new Date('2024-09-08T00:00:00.000Z'), to: new Date('2024-09-09T23:59:59.999Z') }],
  ]);
});

test('offers no month outside the allowed range', async () => {
  render(field({ minDate: new Date(2024, 10, 20) }));
  fireEvent.click(button(/^Period/));
  fireEvent.click(await screen.findByRole('button', { name: 'March 2025' }));
  fireEvent.click(button('Previous'));
  fireEvent.click(button('2024'));
  expect(button('November 2024')).toBeTruthy();
  expect([button('Previous').disabled, button('Next').disabled]).toEqual([true, false]);
});

test('cannot be cleared while it is disabled', () => {
  const { rerender } = render(field({ defaultRangeValue: '01/03/2025 - 02/03/2025', disabled: true }));
  expect(screen.queryByRole('button', { name: 'Clear' })).toBeNull();
  rerender(field({ defaultRangeValue: '' }));
  expect(shown()).toBe('01/03/2025 - 02/03/2025');
  expect(button('Clear')).toBeTruthy();
});
