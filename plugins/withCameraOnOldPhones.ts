import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const STORAGE = 'android.permission.WRITE_EXTERNAL_STORAGE';
const ANDROID_9 = '28';

/**
 * Up to Android 9, expo-image-picker 57 opens the camera only with the storage permission. The limit keeps the app
 * from requesting the permission on later versions.
 */
const withCameraOnOldPhones: ConfigPlugin = (config) =>
  withAndroidManifest(config, (written) => {
    const { manifest } = written.modResults;
    const limited = {
      'android:name': STORAGE,
      'android:maxSdkVersion': ANDROID_9,
      // Libraries request the permission up to a later version.
      'tools:replace': 'android:maxSdkVersion',
    };
    manifest.$['xmlns:tools'] = 'http://schemas.android.com/tools';
    manifest['uses-permission'] = [
      ...(manifest['uses-permission'] ?? []).filter(({ $ }) => $['android:name'] !== STORAGE),
      { $: limited },
    ];
    return written;
  });

export default withCameraOnOldPhones;
