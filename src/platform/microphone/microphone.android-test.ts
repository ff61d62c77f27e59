import { Linking, NativeModules } from 'react-native';

const system = { wasRefused: false, answer: 'denied' };
NativeModules.PermissionsAndroid = {
  checkPermission: async () => false,
  shouldShowRequestPermissionRationale: async () => system.wasRefused,
  requestPermission: async () => system.answer,
};
// React Native looks up its native module on import, so the mock above has to come first.
const { microphone }: typeof import('.') = require('.');

it.each([
  ['refused permanently just now', true, 'never_ask_again', 0],
  ['refused permanently long ago', false, 'never_ask_again', 1],
  ['refused for the first time', false, 'denied', 0],
])(
  'when the permission was %s, the settings open only if Android has shown no dialog',
  async (_, wasRefused, answer, opened) => {
    Object.assign(system, { wasRefused, answer });
    const openSettings = jest.spyOn(Linking, 'openSettings').mockReset();
    await microphone.requestPermission(true);
    expect(openSettings).toHaveBeenCalledTimes(opened);
  },
);
