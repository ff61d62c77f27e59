import { Linking } from 'react-native';
import { restart } from '../restart';
import { links } from '.';

jest.mock('@hot-updater/react-native', () => ({ HotUpdater: { reload: jest.fn(async () => {}) } }));
jest.mock('expo-crypto', () => ({ getRandomBytes: (length: number) => new Uint8Array(length) }));
jest.mock('expo-secure-store', () => ({ getItem: jest.fn(), setItem: jest.fn() }));
jest.mock('react-native-mmkv', () => ({
  createMMKV: () => {
    const stored = new Map<string, string>();
    return {
      getString: (key: string) => stored.get(key),
      set: (key: string, value: string) => stored.set(key, value),
      remove: (key: string) => stored.delete(key),
    };
  },
  deleteMMKV: jest.fn(),
}));

it('returns the link that started the process only once, even after the app restarts', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('brimora://promotions');
  expect(await links.initial()).toBe('brimora://promotions');
  await restart.now();
  expect(await links.initial()).toBeNull();
  // A restart is reported only once, so this call behaves as in a new process.
  expect(await links.initial()).toBe('brimora://promotions');
});
