import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const STORAGE = 'android.permission.WRITE_EXTERNAL_STORAGE';
const ANDROID_9 = '28';

/** Up to Android 9 the photo picker opens the camera only with the storage permission. No later phone is asked. */
const withCameraOnOldPhones: ConfigPlugin = (config) =>
  withAndroidManifest(config, (written) => {
    const { manifest } = written.modResults;
    const limited = {
      'android:name': STORAGE,
      'android:maxSdkVersion': ANDROID_9,
      // Libraries ask for it up to a later version.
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
