// The globals and native modules that a phone provides before the script runs. They are enough to load every module
// and to render without a connection.
import { createRequire } from 'node:module';
import { runInContext } from 'node:vm';
import animationFlags from './animationFlags.js';

const nitro = createRequire(import.meta.url)('react-native-nitro-modules/package.json');
const nothing = () => {};

const FROM_NODE = { setTimeout, clearTimeout, setInterval, clearInterval, TextEncoder, atob, btoa };

/** An object with the `known` members. All its other methods are `otherwise`, which does nothing by default. */
const standIn = (known = {}, otherwise = async () => {}) =>
  new Proxy(known, {
    get: (_, name) => known[name] ?? (/^(?!then$)[a-z]/.test(String(name)) ? otherwise : undefined),
  });
const constants = (values) => ({ getConstants: () => values });

class Shared {
  addListener = () => ({ remove: nothing });
}

class Entry {
  constructor(uri) {
    this.uri = uri;
  }
  validatePath() {}
}

function storage() {
  const records = new Map();
  const methods = { getString: (key) => records.get(key), set: (key, value) => records.set(key, value) };
  return standIn({ ...methods, getAllKeys: () => [] }, () => ({ remove: nothing }));
}

export function nativeGlobals({ settings, onError, onText }) {
  const screen = { width: 393, height: 852, scale: 1, fontScale: 1 };
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  const modules = {
    AppState: constants({ initialAppState: 'active' }),
    DeviceInfo: constants({ Dimensions: { window: screen, screen } }),
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: Date.now, timeOrigin: Date.now },
    // The push SDK creates its own Firebase app, even in a build without Firebase's key file.
    NativeRNFBTurboApp: constants({
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: 'ONESIGNAL_SDK_FCM_APP_NAME' }, options: {} }],
      FIREBASE_RAW_JSON: '{}',
    }),
    Networking: {
      sendRequest: (_method, _url, id) =>
        setTimeout(() => globals.__rctDeviceEventEmitter.emit('didCompleteNetworkResponse', [id, 'Offline'])),
    },
    PlatformConstants: constants({ Version: 35, reactNativeVersion: { major: 0, minor: 86, patch: 3 } }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame: screen } }),
    RNSentry: { getCurrentReplayId: nothing },
    SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
  };
  const ABSENT = /^(Expo|EX|NativeUnimodule|UIManager$)/;
  const expoModules = {
    ExpoCryptoAES: { EncryptionKey: Shared, SealedData: Shared },
    ExpoFetchModule: { NativeResponse: Shared },
    ExpoLocalization: { getLocales: () => [{ languageTag: 'en-US', languageCode: 'en' }] },
    ExponentConstants: { manifest: { extra: { settings } } },
    FileSystem: {
      FileSystemFile: Entry,
      FileSystemDirectory: Entry,
      FileSystemUploadTask: Shared,
      FileSystemDownloadTask: Shared,
      cacheDirectory: 'file:///cache/',
      documentDirectory: 'file:///files/',
      info: () => ({ exists: false }),
    },
  };
  const byName = (find) => new Proxy({}, { get: (_, name) => find(String(name)) });
  // An object of the phone's script, because worklets refuse to copy those of another one.
  const record = () => runInContext('({})', globals);
  const createNode = (_tag, _type, _root, props) => {
    if (props?.text) onText(props.text);
    return record();
  };

  const globals = {
    ...FROM_NODE,
    requestAnimationFrame: (work) => setTimeout(work, 16, Date.now()),
    cancelAnimationFrame: clearTimeout,
    nativeLoggingHook: nothing,
    HermesInternal: standIn({ hasPromise: () => true }, record),
    RN$Bridgeless: true,
    RN$registerCallableModule: nothing,
    RN$handleException: (error) => Boolean(onError(error)),
    RN$LegacyInterop_UIManager_getConstants: record,
    RN$LegacyInterop_UIManager_getConstantsForViewManager: record,
    __nativeComponentRegistry__hasComponent: () => true,
    nativeModuleProxy: byName((name) => {
      if (name === 'NativeReactNativeFeatureFlagsCxx') return standIn({}, nothing);
      return ABSENT.test(name) ? null : standIn({ ...constants({}), ...modules[name] });
    }),
    nativeFabricUIManager: standIn({ createNode }, record),
    expo: {
      EventEmitter: Shared,
      NativeModule: Shared,
      SharedObject: Shared,
      SharedRef: Shared,
      getViewConfig: () => ({ validAttributes: {} }),
      modules: byName((name) =>
        /^(ExpoGo|ExpoUpdates|NativeModulesProxy)$/.test(name)
          ? undefined
          : standIn(expoModules[name], nothing),
      ),
    },
    NitroModulesProxy: standIn({
      version: nitro.version,
      box: () => ({ unbox: () => ({ isHybridObject: () => false }) }),
      createHybridObject: () => standIn({ createMMKV: storage }, nothing),
    }),
    // Worklets are accepted but never run.
    __workletsModuleProxy: standIn({ synchronizableGetBlocking: nothing }, record),
    __reanimatedModuleProxy: standIn({ getStaticFeatureFlag: (name) => animationFlags[name] }, nothing),
  };
  return globals;
}
