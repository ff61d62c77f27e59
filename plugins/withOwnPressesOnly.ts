import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const { addMetaDataItemToMainApplication, ensureToolsAvailable, getMainApplicationOrThrow } =
  AndroidConfig.Manifest;

/** The activities in which libraries receive presses on notifications. */
const RECEIVERS = [
  // With @notifee/react-native 9.1, any app could report a press on "Accept", which accepts the call and opens the
  // microphone. Real presses also reach an activity that is not exported.
  {
    'android:name': 'app.notifee.core.NotificationReceiverActivity',
    'android:exported': 'false' as const,
    'tools:replace': 'android:exported',
  },
  // With react-native-onesignal 5.5, any app could make ours open any address. Only the push service of Huawei needs
  // this activity, and the app does not use that service.
  { 'android:name': 'com.onesignal.NotificationOpenedActivityHMS', 'tools:node': 'remove' },
];

/** Keeps other apps from reporting presses on our notifications. */
const withOwnPressesOnly: ConfigPlugin = (config) =>
  withAndroidManifest(config, (written) => {
    ensureToolsAvailable(written.modResults);
    const application = getMainApplicationOrThrow(written.modResults);
    application.activity = [...(application.activity ?? []), ...RECEIVERS.map(($) => ({ $ }))];
    // Otherwise the push service opens a message's link itself, and the app opens it once more.
    addMetaDataItemToMainApplication(application, 'com.onesignal.suppressLaunchURLs', 'true');
    return written;
  });

export default withOwnPressesOnly;
