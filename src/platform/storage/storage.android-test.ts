import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';

jest.mock('expo-crypto', () => ({ getRandomBytes: (length: number) => new Uint8Array(length).fill(1) }));
jest.mock('expo-secure-store', () => ({ getItem: jest.fn(), setItem: jest.fn() }));
jest.mock('react-native-mmkv', () => ({ createMMKV: jest.fn(), deleteMMKV: jest.fn() }));

const fails = () => {
  throw new Error('The key store is broken');
};

it.each([
  ['opens the storage with the key of this phone', () => 'kept', 'kept', 0],
  ['creates a new storage when the key is missing', () => null, 'B'.repeat(32), 1],
  ['creates a new storage when the key cannot be read', fails, 'B'.repeat(32), 1],
])('%s', (_, getItem, encryptionKey, deletions) => {
  jest.mocked(SecureStore.getItem).mockImplementation(getItem);
  jest.mocked(SecureStore.setItem).mockImplementation(fails);
  jest.mocked(createMMKV).mockClear();
  jest.mocked(deleteMMKV).mockClear();
  jest.isolateModules(() => require('.'));
  expect(createMMKV).toHaveBeenCalledWith(expect.objectContaining({ id: 'encrypted', encryptionKey }));
  expect(deleteMMKV).toHaveBeenCalledTimes(deletions);
});

it('keeps its contents when the key store fails now and then', () => {
  let kept: string | null = null;
  /** Every second call works. */
  const shaky = <Args extends unknown[], Result>(use: (...args: Args) => Result) => {
    let isFailing = false;
    return (...args: Args) => {
      isFailing = !isFailing;
      return isFailing ? fails() : use(...args);
    };
  };
  jest.mocked(SecureStore.getItem).mockImplementation(shaky(() => kept));
  jest.mocked(SecureStore.setItem).mockImplementation(
    shaky((_, key) => {
      kept = key;
    }),
  );
  jest.isolateModules(() => require('.'));
  jest.mocked(deleteMMKV).mockClear();
  jest.isolateModules(() => require('.'));
  expect(deleteMMKV).not.toHaveBeenCalled();
});
