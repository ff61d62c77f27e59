import Toast from 'react-native-toast-message';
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
    showToastMessage({ type: 'info', title: 'Look first', buttonText });
    device.hasScreenReader = false;
    expect(show.mock.calls[0]?.[0].autoHide).toBe(closes);
  },
);
