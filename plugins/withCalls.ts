import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withPlugins } from 'expo/config-plugins';

const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/**
 * @notifee/react-native 9.1 exports the activity that receives presses on notifications, so any app could report a
 * press on "Accept", which accepts the call and opens the microphone. Real presses also reach an activity that is not
 * exported.
 */
const withOwnPressesOnly: ConfigPlugin = (config) =>
  withAndroidManifest(config, (written) => {
    ensureToolsAvailable(written.modResults);
    const application = getMainApplicationOrThrow(written.modResults);
    const receiver = {
      'android:name': 'app.notifee.core.NotificationReceiverActivity',
      'android:exported': 'false' as const,
      'tools:replace': 'android:exported',
    };
    application.activity = [...(application.activity ?? []), { $: receiver }];
    return written;
  });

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
      withOwnPressesOnly,
      [
        '@stream-io/video-react-native-sdk',
        // With `showWhenLockedAndroid`, the whole app would show above the lock screen, even without a call.
        { androidKeepCallAlive: true, ringingPushNotifications: { showWhenLockedAndroid: false } },
      ],
    ],
  );

export default withCalls;
