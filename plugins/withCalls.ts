import { AndroidConfig, type ConfigPlugin, withPlugins } from 'expo/config-plugins';

/** What the call service needs to ring and to keep a call alive while the app is off the screen. */
const withCalls: ConfigPlugin = (config) =>
  withPlugins(
    // The service's plugin misspells this one, and without it a call dies in the background.
    AndroidConfig.Permissions.withPermissions(config, [
      'android.permission.FOREGROUND_SERVICE_MEDIA_PLAYBACK',
    ]),
    [
      '@config-plugins/react-native-webrtc',
      [
        '@stream-io/video-react-native-sdk',
        // Shown when locked, the whole app would stand above the lock screen, with or without a call.
        { androidKeepCallAlive: true, ringingPushNotifications: { showWhenLockedAndroid: false } },
      ],
    ],
  );

export default withCalls;
