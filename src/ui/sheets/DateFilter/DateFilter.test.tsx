import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { ThemeProvider } from '@shopify/restyle';
import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DATE_VALUES } from '@/ui/constants';
import { lightTheme } from '@/ui/theme';
import { DateFilter, type DateFilterProps } from './DateFilter';

const metrics = {
  frame: { x: 0, y: 0, width: 393, height: 852 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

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
])('%s', async (period, props, label, range) => {
  jest.useFakeTimers({ now: new Date('2025-03-15T23:59:00Z'), advanceTimers: true });
  const onSelectDateRange = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ThemeProvider theme={lightTheme}>
        <BottomSheetModalProvider>
          <DateFilter {...props} onSelectDateRange={onSelectDateRange} />
        </BottomSheetModalProvider>
      </ThemeProvider>
    </SafeAreaProvider>,
  );
  fireEvent.click(screen.getByText(label));
  await screen.findByRole('button', { name: 'Yesterday' });
  // Midnight passes while the sheet is open.
  jest.setSystemTime(new Date('2025-03-16T00:01:00Z'));
  // The chip may say the same; the sheet stands behind it on the page.
  fireEvent.click(screen.getAllByRole('button', { name: period }).at(-1) as HTMLElement);
  expect(onSelectDateRange.mock.calls).toEqual([[range]]);
});
