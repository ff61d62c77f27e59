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

describe.each([
  ['small', { PIN: '1234' }],
  ['large', { PIN: '1234', TEXTS: 'of all screens' }],
])('on a full phone, a %s file', (_, others) => {
  const sizeOf = (entries: string[][]) => entries.join('').length;
  const SMALLEST = sizeOf([['PIN', '1234']]) + 20;

  /**
   * Like MMKV, this file keeps former values, and a removal takes room too. It is only trimmed if it can shrink. Other apps
   * take the room that it gives up.
   */
  const openFile = () => {
    let entries = [...Object.entries(others), ['AUTH', 'older'], ['AUTH', 'old']] as [string, string][];
    let room = sizeOf(Object.entries(others)) + 20;
    const current = () => new Map([...new Map(entries)].filter(([, value]) => value));
    const append = (key: string, value: string) => {
      const hasRoom = sizeOf([...entries, [key, value]]) <= room;
      if (hasRoom) entries.push([key, value]);
      return hasRoom;
    };
    const mmkv = {
      getString: (key: string) => current().get(key),
      contains: (key: string) => current().has(key),
      getAllKeys: () => [...current().keys()],
      set: (key: string, value: string) => {
        if (!append(key, value)) throw new Error(`Failed to set value for key "${key}"!`);
      },
      remove: (key: string) => current().has(key) && append(key, ''),
      trim: () => {
        if (room > SMALLEST) entries = [...current()];
      },
      clearAll: () => {
        entries = [];
        room = SMALLEST;
      },
    };
    jest.mocked(createMMKV).mockReturnValue(mmkv as never);
  };

  const start = () => {
    let storage: typeof import('.') | undefined;
    jest.isolateModules(() => {
      storage = require('.');
    });
    if (!storage) throw new Error('The module was not loaded');
    return storage.encryptedStorage;
  };

  it.each([
    ['takes the room of former values', 'newer', 'newer'],
    ['drops the old value if the new one does not fit', 'longer than the file', undefined],
    ['loses a removed value', undefined, undefined],
  ])('%s', (_, value, afterRestart) => {
    openFile();
    const storage = start();
    if (value) expect(storage.set('AUTH', value)).toBe(value === afterRestart);
    else storage.remove('AUTH');
    expect(storage.get('AUTH')).toBe(value);
    expect(start().get('AUTH')).toBe(afterRestart);
    for (const [key, kept] of Object.entries(others)) expect(start().get(key)).toBe(kept);
  });
});
