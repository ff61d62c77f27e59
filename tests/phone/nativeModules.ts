const granted = new Set<string>();
let listener: object | undefined;
let shown: object | undefined;

/**
 * Stands in for a permission dialog, which the user always confirms. Like React Native 0.86, it has a single
 * listener: a request that comes during another one's dialog gets no result, and the first one loses its own.
 */
const askPerson = (permission: string) =>
  new Promise<void>((resolve) => {
    const question = {};
    listener = question;
    if (shown) return;
    shown = question;
    setTimeout(() => {
      shown = undefined;
      granted.add(permission);
      if (listener === question) resolve();
    }, 50);
  });

/**
 * The audio state of the phone during a call. `StreamInCallManager` below changes it like the Kotlin half of
 * video-react-native-sdk 1.31: without a `start` before it, `stop` does not undo `setup`.
 */
export const callAudio = { isStarted: false, isInCall: false, device: 'NULL', choices: [] as string[] };

function chooseDevice(device: string) {
  Object.assign(callAudio, { isInCall: true, device });
  callAudio.choices.push(device);
}

/** The server that checks the selfie. Without it, the real library takes its maker's public server. */
let faceService: unknown;

/**
 * The native modules that the libraries look for, by name. A method that is missing here does nothing and resolves to
 * `undefined`. Expo's own modules are mocked by jest-expo.
 */
export const nativeModules: Record<string, object> = {
  AudioWaveform: {
    preparePlayer: async () => '8000',
    stopRecording: async () => ['/cache/recording.m4a', '8000'],
  },
  DocumentScanner: {},
  FileReaderModule: {
    readAsDataURL: async ({ type, blobId }: Record<string, string>) =>
      `data:${type || 'application/octet-stream'};base64,${blobId}`,
  },
  HotUpdater: { getConstants: () => ({}) },
  NativeRNFBTurboApp: {
    getConstants: () => ({
      // react-native-onesignal creates a Firebase app of its own, even in a build without Firebase's key file.
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: 'ONESIGNAL_SDK_FCM_APP_NAME' }, options: {} }],
      FIREBASE_RAW_JSON: '{}',
    }),
  },
  NativeRNFBTurboMessaging: { getConstants: () => ({}) },
  NotifeeApiModule: {
    // @notifee/react-native 9.1 requests the permission even if it is already granted.
    requestPermission: async () => {
      await askPerson('notifications');
      return { authorizationStatus: 1 };
    },
    getNotificationSettings: async () => ({ authorizationStatus: Number(granted.has('notifications')) }),
    getDisplayedNotifications: async () => [],
  },
  OneSignal: {},
  PermissionsAndroid: {
    checkPermission: async (permission: string) => granted.has(permission),
    requestPermission: async (permission: string) => {
      if (!granted.has(permission)) await askPerson(permission);
      return 'granted';
    },
  },
  PlatformConstants: {
    getConstants: () => ({
      Version: 35,
      Release: '15',
      Manufacturer: 'Maker',
      Model: 'Phone',
      Brand: 'Maker',
      isTesting: true,
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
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
    exec: (_: string, action: string, [given]: unknown[], answer: (result: unknown) => void) => {
      if (action === 'setServiceUrl') faceService = given;
      else
        answer(
          {
            isInitialized: false,
            initialize: JSON.stringify({ success: !!faceService, error: null }),
            startLiveness: '{"image":"c2VsZmll","liveness":0,"error":null}',
          }[action],
        );
    },
  },
  RNViewShot: {},
  SNSMobileSDKModule: { launch: async () => ({ success: false, status: 'Unauthorized', errorMsg: null }) },
  StreamInCallManager: {
    setup: () => Object.assign(callAudio, { isInCall: true }),
    start: () => {
      if (!callAudio.isStarted) Object.assign(callAudio, { isStarted: true, isInCall: true, device: 'Buds' });
    },
    stop: () => {
      if (callAudio.isStarted) Object.assign(callAudio, { isStarted: false, isInCall: false });
    },
    chooseAudioDeviceEndpoint: chooseDevice,
    setForceSpeakerphoneOn: (on: boolean) => chooseDevice(on ? 'Speaker' : 'Buds'),
    getAudioDeviceStatus: async () => ({
      devices: ['Buds', 'Speaker', 'Earpiece'],
      currentEndpointType: callAudio.device === 'Buds' ? 'Bluetooth Device' : callAudio.device,
    }),
  },
  StreamVideoAppLifecycle: {},
  StreamVideoReactNative: {},
  WebRTCModule: {
    getUserMedia: (_: object, onSuccess: (streamId: string, tracks: []) => void) => onSuccess('stream', []),
  },
};
