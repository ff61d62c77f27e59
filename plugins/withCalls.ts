import { AndroidConfig, type ConfigPlugin, withPlugins } from 'expo/config-plugins';

/** What the call SDK needs to ring, and to keep a call alive while the app is in the background. */
const withCalls: ConfigPlugin = (config) =>
  withPlugins(
    AndroidConfig.Permissions.withPermissions(config, [
      'android.permission.ACCESS_NETWORK_STATE',
      'android.permission.BLUETOOTH',
      'android.permission.MODIFY_AUDIO_SETTINGS',
      'android.permission.WAKE_LOCK',
      // The plugin of video-react-native-sdk 1.31 misspells this one. Without it, a call ends in the background.
      'android.permission.FOREGROUND_SERVICE_MEDIA_PLAYBACK',
    ]),
    [
      [
        '@stream-io/video-react-native-sdk',
        // With `showWhenLockedAndroid`, the whole app would show above the lock screen, even without a call.
        { androidKeepCallAlive: true, ringingPushNotifications: { showWhenLockedAndroid: false } },
      ],
    ],
  );

export default withCalls;
