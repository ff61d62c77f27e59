import Toast from 'react-native-toast-message';
import { processError } from './processError';

const UNEXPECTED = ['Error', 'Unexpected error. Check your internet connection.'];

it.each([
  [
    { type: 'UserNotFound', data: { message: 'No user' } },
    ['Wrong credentials', 'Please verify your email and password, and try again'],
  ],
  [
    { data: { message: 'FILE_TOO_LARGE' } },
    ['Error', 'The file is too large. The maximum allowed size is 20 MB.'],
  ],
  [{ type: 'Other', data: { message: 'Too short' } }, ['Error', 'Too short']],
  [{ data: { message: '' } }, UNEXPECTED],
  [{ data: { message: { text: 'Too short' } } }, UNEXPECTED],
  ['502 Bad Gateway', UNEXPECTED],
  [null, UNEXPECTED],
])('shows a toast for %j and announces it to screen readers', (error, texts) => {
  device.said = [];
  const show = jest.spyOn(Toast, 'show').mockReset();
  processError(error);
  expect(show.mock.calls.map(([notice]) => [notice?.text1, notice?.text2])).toEqual([texts]);
  expect(device.said).toEqual([texts.join('. ')]);
});
