import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { inApp } from '@/ui/inApp';
import { DateFilter, type Period, usePeriodDates } from '.';

const DAY_MS = 86_400_000;

function History({ first }: { first: Period }) {
  const [period, setPeriod] = useState(first);
  const { from, to } = usePeriodDates(period);
  return (
    <>
      <DateFilter value={typeof period === 'string' ? period : 'custom'} onChange={setPeriod} />
      <Text>{`${from} ${to}`}</Text>
    </>
  );
}

const days = (first: string, last = first) => `${first}T00:00:00.000Z ${last}T23:59:59.999Z`;

beforeEach(() => jest.useFakeTimers({ now: new Date('2025-03-31T23:59:00Z'), advanceTimers: true }));

test('the dates of the selected period follow the clock, at midnight in UTC and after a day in the background', async () => {
  render(inApp(<History first="this_month" />));
  screen.getByText(days('2025-03-01', '2025-03-31'));
  fireEvent.click(screen.getByText('This month'));
  fireEvent.click(await screen.findByRole('button', { name: 'Yesterday' }));
  screen.getByText(days('2025-03-30'));

  act(() => jest.advanceTimersByTime(60_000));
  screen.getByText(days('2025-03-31'));

  act(() => globalThis.device.background());
  jest.setSystemTime(Date.now() + DAY_MS);
  act(() => globalThis.device.foreground());
  screen.getByText(days('2025-04-01'));
});

test.each<[string, Period, string]>([
  [
    'a range that the user has picked',
    { from: new Date('2025-03-05T00:00:00.000Z'), to: new Date('2025-03-31T23:59:59.999Z') },
    days('2025-03-05', '2025-03-31'),
  ],
  ['"All Period"', 'all_period', '1970-01-01T00:00:00.000Z 2100-01-01T00:00:00.000Z'],
])('%s keeps its dates when a new day begins', (_, first, dates) => {
  render(inApp(<History first={first} />));
  act(() => jest.advanceTimersByTime(DAY_MS));
  screen.getByText(dates);
});
