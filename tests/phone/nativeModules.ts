/**
 * The native modules that the libraries look for, by name. A method that is not written here does nothing and
 * answers with nothing. Expo's own modules are played by jest-expo.
 */
export const nativeModules: Record<string, object> = {
  AudioWaveform: {
    preparePlayer: async () => '8000',
    stopRecording: async () => ['/cache/recording.m4a', '8000'],
    extractWaveformData: async () => [[0.02, 0.12]],
  },
  DocumentScanner: {},
  FileReaderModule: {
    readAsDataURL: async ({ type, blobId }: Record<string, string>) => `data:${type};base64,${blobId}`,
  },
  HotUpdater: { getConstants: () => ({}) },
  NativeRNFBTurboApp: { getConstants: () => ({ NATIVE_FIREBASE_APPS: [], FIREBASE_RAW_JSON: '{}' }) },
  NativeRNFBTurboMessaging: { getConstants: () => ({}) },
  NotifeeApiModule: {
    requestPermission: async () => ({ authorizationStatus: 1 }),
    getNotificationSettings: async () => ({ authorizationStatus: 1 }),
    getDisplayedNotifications: async () => [],
  },
  OneSignal: {},
  PermissionsAndroid: { checkPermission: async () => true, requestPermission: async () => 'granted' },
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
  RNFaceApi: {
    exec: (_: string, action: string, __: unknown[], answer: (result: unknown) => void) =>
      answer(
        {
          isInitialized: false,
          initialize: '{"success":true,"error":null}',
          startLiveness: '{"image":"c2VsZmll","liveness":0,"error":null}',
        }[action],
      ),
  },
  RNViewShot: {},
  SNSMobileSDKModule: { launch: async () => ({ success: false, status: 'Unauthorized', errorMsg: null }) },
  StreamInCallManager: {},
  StreamVideoAppLifecycle: {},
  StreamVideoReactNative: {},
  WebRTCModule: {},
};
