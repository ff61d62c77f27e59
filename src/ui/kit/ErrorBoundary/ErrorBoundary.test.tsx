import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import Toast from 'react-native-toast-message';
import { errorRecorder } from '@/platform/error-recorder';
import { toastConfig } from '../Toast';
import { ErrorBoundary } from './ErrorBoundary';

const record = jest.spyOn(errorRecorder, 'record').mockImplementation(() => {});
const RECORDS = 2; // of each failure
let failures = 0;

/** Cannot be drawn until so many failures are on record: React itself tries more than once before it gives up. */
function Screen() {
  if (record.mock.calls.length < failures * RECORDS) throw new Error('broken');
  return <Text>Home</Text>;
}

const drawFailing = (times: number) => {
  failures = times;
  render(
    <ErrorBoundary>
      <Screen />
      <Toast config={toastConfig} />
    </ErrorBoundary>,
  );
};

beforeEach(() => {
  record.mockClear();
  // React reports what it caught.
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => act(() => Toast.hide()));

test('draws everything anew after a failure and tells the person', async () => {
  drawFailing(1);
  expect(screen.getByText('Home')).toBeTruthy();
  expect(record).toHaveBeenCalledTimes(RECORDS);
  expect(await screen.findByText('Unexpected error. Check your internet connection.')).toBeTruthy();
});

test('offers another try when drawing fails again straight away', () => {
  drawFailing(2);
  expect(screen.queryByText('Home')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  expect(screen.getByText('Home')).toBeTruthy();
});
