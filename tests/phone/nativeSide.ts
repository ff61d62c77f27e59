/** What lies below the libraries on a phone. Nothing of the app itself is replaced. */
import { request } from 'node:http';
import { Dimensions, NativeModules } from 'react-native';
import { nativeModules } from './nativeModules';

/** A small phone, in dp, with a status bar and three navigation buttons. */
const mockWindow = { width: 360, height: 800, scale: 3, fontScale: 1 };
Dimensions.set({ window: mockWindow, screen: mockWindow });

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-safe-area-context', () => ({
  ...require('react-native-safe-area-context/jest/mock').default,
  initialWindowMetrics: {
    frame: { x: 0, y: 0, ...mockWindow },
    // No spacing of the app is as wide, so room that is left for a bar is known by it.
    insets: { top: 31, bottom: 47, left: 0, right: 0 },
  },
}));
// Under Jest the storage library keeps its records in memory, but still loads what lies below it.
jest.mock('react-native-nitro-modules', () => ({}));
// The library's own set-up names an export that 2.0.2 does not have.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const box = (height: number) => () => ({ x: 0, y: 0, width: mockWindow.width, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(mockWindow.height),
    measureFirstChildLayout: box(mockWindow.height),
    measureItemLayout: box(80),
  };
});

for (const [name, members] of Object.entries(nativeModules)) {
  const value = new Proxy<Record<string | symbol, unknown>>(
    { ...members },
    { get: (known, member) => known[member] ?? (member === 'then' ? undefined : async () => undefined) },
  );
  // jest-expo has put some there that cannot be assigned to.
  Object.defineProperty(NativeModules, name, { value, configurable: true, enumerable: true, writable: true });
}

// Taken now: an answer may come when nothing can be loaded any more.
const { DeviceEventEmitter } = require('react-native');

// React Native's own XMLHttpRequest, with Node in the place of OkHttp.
NativeModules.Networking.sendRequest = (
  method: string,
  url: string,
  id: number,
  headers: [string, string][],
  data: { string?: string },
  responseType: string,
) => {
  const tell = (event: string, ...news: unknown[]) => DeviceEventEmitter.emit(event, [id, ...news]);
  if (data.string !== undefined && !headers.some(([name]) => name.toLowerCase() === 'content-type'))
    return void setTimeout(() =>
      tell('didCompleteNetworkResponse', 'Payload is set but no content-type header specified'),
    );
  request(url, { method, headers: Object.fromEntries(headers) }, async (response) => {
    const parts: Buffer[] = [];
    for await (const part of response) parts.push(part);
    const bytes = Buffer.concat(parts);
    // A blob stays on the native side under its id; here the id is the content.
    const blob = { blobId: bytes.toString('base64'), offset: 0, size: bytes.length };
    tell('didReceiveNetworkResponse', response.statusCode, response.headers, url);
    tell('didReceiveNetworkData', responseType === 'blob' ? blob : bytes.toString());
    tell('didCompleteNetworkResponse', null);
  })
    .on('error', (error) => tell('didCompleteNetworkResponse', error.message))
    .end(data.string);
};
Object.assign(globalThis, {
  navigator: { product: 'ReactNative' },
  // biome-ignore lint/suspicious/noReactNativeDeepImports: the phone's start makes a global of it
  XMLHttpRequest: require('react-native/Libraries/Network/XMLHttpRequest').default,
  // biome-ignore lint/suspicious/noReactNativeDeepImports: likewise
  FileReader: require('react-native/Libraries/Blob/FileReader').default,
  ...require('abort-controller/dist/abort-controller'),
});

// The build's settings, to be filled in before the app starts.
jest.mock('../../node_modules/expo-constants/build/ExponentConstants', () => ({
  manifest: { extra: { settings: {} } },
}));
