import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import Toast from 'react-native-toast-message';
import { errorRecorder } from '@/platform/error-recorder';
import { toastConfig } from '../Toast';
import { ErrorBoundary } from './ErrorBoundary';

const record = jest.spyOn(errorRecorder, 'record').mockImplementation(() => {});
const RECORDS = 2; // each failure is recorded twice
let failures = 0;

/**
 * Throws until the given number of failures is recorded. It does not count renders, because React tries more than
 * once before it gives up.
 */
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
  // React logs each error that the boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => act(() => Toast.hide()));

test('re-renders its children after a failure and shows a toast', async () => {
  drawFailing(1);
  expect(screen.getByText('Home')).toBeTruthy();
  expect(record).toHaveBeenCalledTimes(RECORDS);
  expect(await screen.findByText('Unexpected error. Check your internet connection.')).toBeTruthy();
});

test('offers a retry when rendering fails again immediately', () => {
  drawFailing(2);
  expect(screen.queryByText('Home')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  expect(screen.getByText('Home')).toBeTruthy();
});
