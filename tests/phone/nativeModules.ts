/**
 * The native modules that the libraries look for, by name. A method that is not written here does nothing and
 * answers with nothing. Expo's own modules are played by jest-expo.
 */
export const nativeModules: Record<string, object> = {
  AudioWaveform: {},
  DocumentScanner: {},
  HotUpdater: { getConstants: () => ({}) },
  NativeRNFBTurboApp: { getConstants: () => ({ NATIVE_FIREBASE_APPS: [], FIREBASE_RAW_JSON: '{}' }) },
  NativeRNFBTurboMessaging: { getConstants: () => ({}) },
  NotifeeApiModule: {},
  OneSignal: {},
  PlatformConstants: {
    getConstants: () => ({
      Version: 35,
      Release: '15',
      Manufacturer: 'Maker',
      Model: 'Phone',
      Brand: 'Maker',
      isTesting: true,
      reactNativeVersion: { major: 0, minor: 85, patch: 3 },
    }),
  },
  RNCDatePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNCNetInfo: {
    getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }),
  },
  RNCTimePicker: {},
  RNCWebViewModule: {},
  RNDocumentPicker: {},
  RNFaceApi: {},
  RNViewShot: {},
  SNSMobileSDKModule: {},
  StreamInCallManager: {},
  StreamVideoAppLifecycle: {},
  StreamVideoReactNative: {},
  WebRTCModule: {},
};
