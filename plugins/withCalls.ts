import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withPlugins } from 'expo/config-plugins';

const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/**
 * The notifications' library lets every app tell it that "Accept" was pressed, which takes the call and opens the
 * microphone. Presses on notifications reach it all the same.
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

/** What the call service needs to ring and to keep a call alive while the app is off the screen. */
const withCalls: ConfigPlugin = (config) =>
  withPlugins(
    // The service's plugin misspells this one, and without it a call dies in the background.
    AndroidConfig.Permissions.withPermissions(config, [
      'android.permission.FOREGROUND_SERVICE_MEDIA_PLAYBACK',
    ]),
    [
      withOwnPressesOnly,
      '@config-plugins/react-native-webrtc',
      [
        '@stream-io/video-react-native-sdk',
        // Shown when locked, the whole app would stand above the lock screen, with or without a call.
        { androidKeepCallAlive: true, ringingPushNotifications: { showWhenLockedAndroid: false } },
      ],
    ],
  );

export default withCalls;
