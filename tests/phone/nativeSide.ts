/**
 * Stands in for the native side, which lies below the libraries on a phone. Nothing of the app itself is replaced.
 */
import { request } from 'node:http';
import { Dimensions, NativeModules } from 'react-native';
import { nativeModules } from './nativeModules';

/** The window of a small phone, in dp. */
const mockWindow = { width: 360, height: 800, scale: 3, fontScale: 1 };
Dimensions.set({ window: mockWindow, screen: mockWindow });

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-safe-area-context', () => ({
  ...require('react-native-safe-area-context/jest/mock').default,
  initialWindowMetrics: {
    frame: { x: 0, y: 0, ...mockWindow },
    // The status bar and three navigation buttons. No spacing of the app has these values, so `layoutFaults`
    // recognises room for a system bar by them.
    insets: { top: 31, bottom: 47, left: 0, right: 0 },
  },
}));
// Under Jest, react-native-mmkv 4.3 keeps its records in memory, but still imports this module.
jest.mock('react-native-nitro-modules', () => ({}));
// The `jestSetup` of @shopify/flash-list 2.0 uses an export that the package does not have, so the sizes are mocked
// here.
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
  // Not assigned, because jest-expo defines some of these modules with only a getter.
  Object.defineProperty(NativeModules, name, { value, configurable: true, enumerable: true, writable: true });
}

// Under Jest, react-native-reanimated 4.5 has no flags. On a phone it has those of the build, and one of them makes it
// return the last values of an animation to the component as props.
const { ReanimatedModule } = require('react-native-reanimated/src/ReanimatedModule');
Object.assign(ReanimatedModule, {
  getStaticFeatureFlag: (name: string) => require('../../scripts/animationFlags')[name],
  getSettledUpdates: () => {
    const {
      PropsRegistryGarbageCollector,
    } = require('react-native-reanimated/src/PropsRegistryGarbageCollector');
    return Array.from(PropsRegistryGarbageCollector.viewsMap, ([viewTag, { jestAnimatedStyle }]) => ({
      viewTag,
      styleProps: { ...jestAnimatedStyle.value },
    }));
  },
});

// Loaded in advance, because a response may arrive after the tests, when Jest no longer loads modules.
const { DeviceEventEmitter } = require('react-native');

// The app uses React Native's own `XMLHttpRequest`, with Node instead of OkHttp below it.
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
    // On a phone, the content of a blob stays on the native side and has an id. Here the id is the content.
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
  // biome-ignore lint/suspicious/noReactNativeDeepImports: a global on a phone, which React Native does not export
  XMLHttpRequest: require('react-native/Libraries/Network/XMLHttpRequest').default,
  // biome-ignore lint/suspicious/noReactNativeDeepImports: a global on a phone, which React Native does not export
  FileReader: require('react-native/Libraries/Blob/FileReader').default,
  ...require('abort-controller/dist/abort-controller'),
});

// The settings of the build. The tests fill them in before the app starts.
jest.mock('../../node_modules/expo-constants/build/ExponentConstants', () => ({
  manifest: { extra: { settings: {} } },
}));
