import Toast from 'react-native-toast-message';
import { clearToken, setFxToken } from '@/core/stores/auth';
import { showToastMessage } from './showToastMessage';

it.each([
  [true, 'Tickets', false],
  [true, undefined, true],
  [false, 'Tickets', true],
])(
  'with a screen reader: %s, a toast with the button %s closes by itself: %s',
  (isOn, buttonText, closes) => {
    device.hasScreenReader = isOn;
    const show = jest.spyOn(Toast, 'show').mockReset();
    const hide = jest.spyOn(Toast, 'hide').mockReset();
    setFxToken('token');
    showToastMessage({ type: 'info', title: 'Look first', buttonText });
    device.hasScreenReader = false;
    expect(show.mock.calls[0]?.[0].autoHide).toBe(closes);
    // The next user must not find a toast that would stay.
    clearToken();
    expect(hide).toHaveBeenCalledTimes(closes ? 0 : 1);
  },
);

it('shows what happens in the background when the user returns, and not for longer if the session has ended', async () => {
  const show = jest.spyOn(Toast, 'show').mockReset();
  device.hasScreenReader = true;
  setFxToken('token');
  device.background();
  showToastMessage({ type: 'error', title: 'The transfer has failed', buttonText: 'History' });
  expect(show).not.toHaveBeenCalled();
  clearToken();
  device.foreground();
  await Promise.resolve();
  device.hasScreenReader = false;
  expect(show.mock.calls.map(([toast]) => toast.autoHide)).toEqual([true]);
});
