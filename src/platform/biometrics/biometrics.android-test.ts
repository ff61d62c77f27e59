import * as library from 'expo-local-authentication';
import { AppState } from 'react-native';
import { biometrics } from '.';

jest.mock('expo-local-authentication', () => ({
  ...jest.requireActual('expo-local-authentication'),
  getEnrolledLevelAsync: jest.fn(),
  supportedAuthenticationTypesAsync: jest.fn(),
  authenticateAsync: jest.fn(),
}));

const { AuthenticationType, SecurityLevel } = library;
const { FACIAL_RECOGNITION: FACE, FINGERPRINT: FINGER, IRIS } = AuthenticationType;

it.each([
  [[FINGER], 'fingerprint'],
  [[FACE, IRIS], 'face'],
  // Most phones with a camera for faces also have a sensor for fingers, and users may have set up either.
  [[FINGER, FACE], 'other'],
  [[], null],
])('takes the sensors %j for %s', async (sensors, kind) => {
  jest.mocked(library.getEnrolledLevelAsync).mockResolvedValue(SecurityLevel.BIOMETRIC_WEAK);
  jest.mocked(library.supportedAuthenticationTypesAsync).mockResolvedValue(sensors);
  expect(await biometrics.kind()).toBe(kind);
});

it('waits with its question until the user is back in the app', async () => {
  const ask = jest.mocked(library.authenticateAsync).mockResolvedValue({ success: true });
  const changeState = jest.spyOn(AppState, 'addEventListener');
  AppState.currentState = 'background';
  const confirmed = biometrics.confirm({ title: 'Sign in', description: 'Use your finger' });
  await new Promise(setImmediate);
  expect(ask).not.toHaveBeenCalled();

  AppState.currentState = 'active';
  changeState.mock.lastCall?.[1]('active');
  await confirmed;
  expect(ask).toHaveBeenCalledTimes(1);
});
