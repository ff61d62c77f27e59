import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Puts the key into the app by which it knows its makers' bundles; it takes no others then. */
const withUpdateKey: ConfigPlugin<string> = (config, publicKey) =>
  withAndroidManifest(config, (written) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(written.modResults),
      'com.hotupdater.PUBLIC_KEY',
      publicKey,
    );
    return written;
  });

export default withUpdateKey;
