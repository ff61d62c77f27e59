import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Since Android 11, the system reports other apps as not installed unless the manifest names their schemes. */
const withKnownApps: ConfigPlugin<string[]> = (config, schemes) =>
  withAndroidManifest(config, (written) => {
    const { manifest } = written.modResults;
    const named = JSON.stringify(manifest.queries);
    const intent = schemes
      .filter((scheme) => !named.includes(`"${scheme}"`))
      .map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      }));
    if (intent.length > 0) manifest.queries.push({ intent });
    return written;
  });

export default withKnownApps;
