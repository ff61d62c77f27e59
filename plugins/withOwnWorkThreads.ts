import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/**
 * Keeps androidx.work from starting itself, because `modules/background-work` starts it. Only the app's own manifest
 * can remove what a library declares.
 */
const withOwnWorkThreads: ConfigPlugin = (config) =>
  withAndroidManifest(config, (written) => {
    ensureToolsAvailable(written.modResults);
    const provider = {
      $: {
        'android:name': 'androidx.startup.InitializationProvider',
        // biome-ignore lint/suspicious/noTemplateCurlyInString: Gradle replaces it.
        'android:authorities': '${applicationId}.androidx-startup',
        'tools:node': 'merge',
      },
      'meta-data': [
        { $: { 'android:name': 'androidx.work.WorkManagerInitializer', 'tools:node': 'remove' } },
      ],
    };
    // Expo's type of the application lacks its providers.
    const application = getMainApplicationOrThrow(written.modResults) as { provider?: object[] };
    application.provider = [...(application.provider ?? []), provider];
    return written;
  });

export default withOwnWorkThreads;
