import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/**
 * Adds the public key that verifies downloaded bundles. With this key, the update library accepts only bundles that
 * are signed with its private half.
 *
 * It also adds the package's own number. hot-updater 0.36 keeps the downloaded bundles until this value or the
 * version's name changes. Otherwise a package with the same name and a higher number would run the old bundle. The
 * library expects a hash of the native code here, but uses it for nothing else unless bundles are chosen by that hash.
 */
const withUpdateKey: ConfigPlugin<string> = (config, publicKey) =>
  withAndroidManifest(config, (written) => {
    const application = getMainApplicationOrThrow(written.modResults);
    addMetaDataItemToMainApplication(application, 'com.hotupdater.PUBLIC_KEY', publicKey);
    const number = String(written.android?.versionCode);
    addMetaDataItemToMainApplication(application, 'com.hotupdater.FINGERPRINT_HASH', number);
    return written;
  });

export default withUpdateKey;
