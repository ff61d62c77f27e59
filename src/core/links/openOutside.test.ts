import Toast from 'react-native-toast-message';
import { openOutside } from './openOutside';

it.each([
  [' HTTPS://example.com/A?b=C', ['https://example.com/A?b=C']],
  ['intent://scan#Intent;S.url=https://example.com;end', []],
  ['javascript:alert(1)', []],
  [undefined, []],
])('opens only web addresses, and shows an error for others: %s', async (address, opened) => {
  jest.spyOn(window, 'open').mockReturnValue(null);
  const show = jest.spyOn(Toast, 'show').mockClear();
  await openOutside(address);
  expect(device.opened.splice(0)).toEqual(opened);
  expect(show).toHaveBeenCalledTimes(opened.length ? 0 : 1);
});
