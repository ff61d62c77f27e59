import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/**
 * Adds the public key that verifies downloaded bundles. With this key, the update library accepts only bundles that
 * are signed with its private half.
 */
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
