import { File } from 'expo-file-system';
import type { BundleUpdates } from './types';

const NEW = '01990000-0000-7000-8000-000000000002';
const NEWER = '01990000-0000-7000-8000-000000000003';

const mockLibrary = {
  init: () => {},
  getBundleId: () => 'running',
  checkForUpdate: jest.fn(),
  addListener: () => () => {},
};
jest.mock('@hot-updater/react-native', () => ({ HotUpdater: mockLibrary }));
jest.mock('expo-file-system', () => ({ File: class {}, Paths: {} }));
const mockStored = new Map<string, string>();
let mockIsFull = false;
jest.mock('../storage', () => ({
  plainStorage: {
    get: (key: string) => mockStored.get(key),
    set: (key: string, value: string) => !mockIsFull && Boolean(mockStored.set(key, value)),
    remove: (key: string) => mockStored.delete(key),
  },
}));

beforeEach(() => {
  jest.clearAllMocks();
  mockStored.clear();
  mockIsFull = false;
});

/** Starts the app in a new process. Each file of the update library has the given content. */
function start(content: object) {
  File.prototype.textSync = () => JSON.stringify(content);
  let started: { bundleUpdates: BundleUpdates } | undefined;
  jest.isolateModules(() => {
    started = require('.');
  });
  if (!started) throw new Error('The modules were not loaded');
  started.bundleUpdates.start('https://updates.example');
  return started.bundleUpdates;
}

describe('a crash', () => {
  /** Returns what two renders are told. */
  const crash = (stagingBundleId: string | null, verificationPending: boolean) => {
    const bundleUpdates = start({ stagingBundleId, verificationPending });
    return [bundleUpdates.isTakenBackByCrash(), bundleUpdates.isTakenBackByCrash()];
  };

  it.each([
    ['a new bundle', true, 'running', true],
    ['a bundle that has worked', false, 'running', false],
    ['the old bundle after the download of a new one', false, 'next', true],
    ['the bundle in the package', false, null, false],
  ])('takes back %s: %s', (_, isTakenBack, staging, isPending) => {
    expect(crash(staging, isPending)).toEqual([isTakenBack, isTakenBack]);
  });

  it('happens only once with the same bundle, even if the library keeps it', () => {
    expect(crash('running', true)).toEqual([true, true]);
    expect(crash('running', true)).toEqual([false, false]);
  });

  it('does not happen on a full phone, which could not remember it', () => {
    mockIsFull = true;
    expect(crash('running', true)).toEqual([false, false]);
  });
});

describe('an update server in wrong hands', () => {
  /** The server offers a bundle, whose download takes until the returned function is called. */
  function offer(id: string) {
    let arrive = () => {};
    const arrival = new Promise<boolean>((resolve) => {
      arrive = () => resolve(true);
    });
    const updateBundle = jest.fn(() => arrival);
    mockLibrary.checkForUpdate.mockResolvedValue({ id, shouldForceUpdate: true, updateBundle });
    return { arrive, updateBundle };
  }

  it.each([
    ['a new bundle', true, NEW],
    ['the bundle in the package', true, '00000000-0000-0000-0000-000000000000'],
    ['what lies in another folder', false, '../bundle-temp'],
    ['what an interrupted download has left', false, `${NEW}.tmp`],
  ])('can offer %s: %s', async (_, isOffered, id) => {
    offer(id);
    expect((await start({}).find()) !== null).toBe(isOffered);
  });

  it('cannot replace a download by a second one', async () => {
    const bundleUpdates = start({ bundleId: NEW });
    const first = offer(NEW);
    const update = await bundleUpdates.find();
    const second = offer(NEWER);
    const other = await bundleUpdates.find();
    const download = update?.download(() => {});
    const refusal = expect(other?.download(() => {})).rejects.toThrow();
    expect(second.updateBundle).not.toHaveBeenCalled();
    await refusal;
    // The library immediately refuses the same bundle under another status, while its download goes on.
    offer(NEW).updateBundle.mockRejectedValue(new Error('Not newer'));
    const repeated = await bundleUpdates.find();
    await expect(repeated?.download(() => {})).rejects.toThrow('Not newer');
    first.arrive();
    await download;
  });
});
