// Starts the app with a root component that cannot be rendered. The way to a newer version must stay open.
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import Constants from 'expo-constants';
import type { ComponentType } from 'react';
import type { AppPackage } from '@/platform/app-package/types';
import type { BundleUpdates } from '@/platform/bundle-updates/types';
import type { Restart } from '@/platform/restart/types';

jest.setTimeout(120_000);

let mockBroken = '';
const mockBreak = (part: string) => () => {
  if (mockBroken === part) throw new Error(`The ${part} is broken`);
  return null;
};
jest.mock('@/app/splash/SplashScreen', () => ({ SplashScreen: mockBreak('splash screen') }));
jest.mock('expo-application', () => ({ nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' }));
jest.mock('@/app/notices/GlobalNotifications', () => ({ GlobalNotifications: mockBreak('root') }));

const SOON = { timeout: 20_000 };
let server: Server;
let manifest: object;
let App: ComponentType;
let bundleUpdates: BundleUpdates;
let appPackage: AppPackage;
let restart: Restart;

beforeAll(async () => {
  server = createServer((_, response) => response.end(JSON.stringify(manifest))).listen(0);
  const UPDATE_MANIFEST_URL = `http://localhost:${(server.address() as AddressInfo).port}/`;
  // The app reads its settings when it is loaded.
  Object.assign(Constants.expoConfig?.extra?.settings, { UPDATE_MANIFEST_URL });
  ({ App } = require('@/app/App'));
  ({ bundleUpdates } = require('@/platform/bundle-updates'));
  ({ appPackage } = require('@/platform/app-package'));
  ({ restart } = require('@/platform/restart'));
});

afterAll(() => {
  server.close();
  // Otherwise the timers of the cache keep the process alive for minutes.
  require('@/core/http/queryClient').queryClient.clear();
});

describe.each(['root', 'splash screen'])('if the %s cannot be rendered', (part) => {
  beforeEach(() => {
    jest.restoreAllMocks();
    jest.spyOn(console, 'error').mockImplementation(() => {});
    mockBroken = part;
    manifest = {};
  });

  it('installs a required package', async () => {
    manifest = { minVersion: '99', downloadUrl: 'https://updates.example/app.apk' };
    const download = jest.spyOn(appPackage, 'download').mockResolvedValue('file:///update.apk');
    const install = jest.spyOn(appPackage, 'install').mockResolvedValue();
    render(<App />);
    await screen.findByText('Update the app', {}, SOON);
    fireEvent.press(screen.getByText('Update'));
    await waitFor(() => expect(install).toHaveBeenCalledWith('file:///update.apk'), SOON);
    expect(download).toHaveBeenCalledWith('https://updates.example/app.apk', expect.anything());
  });

  it('restarts with a new bundle, also with an optional one', async () => {
    const download = jest.fn().mockResolvedValue(undefined);
    jest.spyOn(bundleUpdates, 'find').mockResolvedValue({ isForced: false, download });
    const start = jest.spyOn(restart, 'now').mockResolvedValue();
    render(<App />);
    await waitFor(() => expect(start).toHaveBeenCalled(), SOON);
    expect(download).toHaveBeenCalled();
  });

  it('ends with an error before anything is shown if the previous bundle then comes back', () => {
    jest.spyOn(bundleUpdates, 'isTakenBackByCrash').mockReturnValue(true);
    expect(() => render(<App />)).toThrow(`The ${part} is broken`);
  });
});
