import { Linking, NativeModules } from 'react-native';

const system = { wasRefused: false, answer: 'denied' };
NativeModules.PermissionsAndroid = {
  checkPermission: async () => false,
  shouldShowRequestPermissionRationale: async () => system.wasRefused,
  requestPermission: async () => system.answer,
};
// React Native looks for its native half as soon as it is loaded.
const { microphone }: typeof import('.') = require('.');

it.each([
  ['refused for good just now', true, 'never_ask_again', 0],
  ['refused for good long ago', false, 'never_ask_again', 1],
  ['refused for the first time', false, 'denied', 0],
])(
  '%s, a microphone opens the settings only in place of the question',
  async (_, wasRefused, answer, opened) => {
    Object.assign(system, { wasRefused, answer });
    const openSettings = jest.spyOn(Linking, 'openSettings').mockReset();
    await microphone.requestPermission(true);
    expect(openSettings).toHaveBeenCalledTimes(opened);
  },
);
