import { AndroidConfig, type ConfigPlugin, withGradleProperties } from 'expo/config-plugins';

/** Sets what has no option of its own in Expo's plugins. */
const withOwnGradleProperties: ConfigPlugin<Record<string, string>> = (config, properties) =>
  withGradleProperties(config, (written) => {
    for (const [name, value] of Object.entries(properties)) {
      AndroidConfig.BuildProperties.updateAndroidBuildProperty(written.modResults, name, value);
    }
    return written;
  });

export default withOwnGradleProperties;
