import { fireEvent, render, screen } from '@testing-library/react';
import { DATE_VALUES } from '@/ui/constants';
import { inApp } from '@/ui/inApp';
import { DateFilter, type DateFilterProps } from './DateFilter';

const { all_period, ...bounded } = DATE_VALUES;
const withCustom = { ...bounded, custom: { label: 'date_periods.custom' as const, isCustom: true } };

test.each<[string, DateFilterProps, label: string, object]>([
  [
    'Today',
    {},
    'All Period',
    { from: new Date('2025-03-16T00:00:00.000Z'), to: new Date('2025-03-16T23:59:59.999Z') },
  ],
  ['All Period', {}, 'All Period', { from: new Date(0), to: new Date('2025-03-16T23:59:59.999Z') }],
  ['All Period', { omitDatesForAllPeriod: true }, 'All Period', {}],
  ['Custom', { options: withCustom, defaultValue: 'this_month' }, 'This month', { isCustom: true }],
])('selecting "%s" returns its dates at the moment of the press', async (period, props, label, range) => {
  jest.useFakeTimers({ now: new Date('2025-03-15T23:59:00Z'), advanceTimers: true });
  const onSelectDateRange = jest.fn();
  render(inApp(<DateFilter {...props} onSelectDateRange={onSelectDateRange} />));
  fireEvent.click(screen.getByText(label));
  await screen.findByRole('button', { name: 'Yesterday' });
  // Midnight passes while the sheet is open.
  jest.setSystemTime(new Date('2025-03-16T00:01:00Z'));
  // The filter button can have the same label as the option. The option comes later in the document.
  fireEvent.click(screen.getAllByRole('button', { name: period }).at(-1) as HTMLElement);
  expect(onSelectDateRange.mock.calls).toEqual([[range]]);
});
