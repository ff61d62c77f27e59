import { File } from 'expo-file-system';
import type { BundleUpdates } from './types';

jest.mock('@hot-updater/react-native', () => ({
  HotUpdater: { init: () => {}, getBundleId: () => 'running' },
}));
jest.mock('expo-file-system', () => ({ File: class {}, Paths: {} }));
const mockStored = new Map<string, string>();
jest.mock('../storage', () => ({ plainStorage: mockStored }));

/** Starts the app with the given record of the update library, and returns what two renders are told. */
function start(record: string): boolean[] {
  File.prototype.textSync = () => record;
  let bundleUpdates: BundleUpdates | undefined;
  jest.isolateModules(() => {
    ({ bundleUpdates } = require('.'));
  });
  bundleUpdates?.start('https://updates.example');
  return [bundleUpdates?.isTakenBackByCrash(), bundleUpdates?.isTakenBackByCrash()].map(Boolean);
}

const record = (stagingBundleId: string | null, verificationPending: boolean) =>
  JSON.stringify({ stagingBundleId, verificationPending });

beforeEach(() => mockStored.clear());

it.each([
  ['a new bundle', true, record('running', true)],
  ['a bundle that has worked', false, record('running', false)],
  ['the old bundle after the download of a new one', false, record('next', true)],
  ['the bundle in the package', false, ''],
])('a crash takes back %s: %s', (_, isTakenBack, written) => {
  expect(start(written)).toEqual([isTakenBack, isTakenBack]);
});

it('crashes only once with the same bundle, even if the library keeps it', () => {
  expect(start(record('running', true))).toEqual([true, true]);
  expect(start(record('running', true))).toEqual([false, false]);
});
