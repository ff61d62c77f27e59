import { AndroidConfig, type ConfigPlugin, withGradleProperties } from 'expo/config-plugins';

/** Sets Gradle properties for which Expo's plugins have no option. */
const withOwnGradleProperties: ConfigPlugin<Record<string, string>> = (config, properties) =>
  withGradleProperties(config, (written) => {
    for (const [name, value] of Object.entries(properties)) {
      AndroidConfig.BuildProperties.updateAndroidBuildProperty(written.modResults, name, value);
    }
    return written;
  });

export default withOwnGradleProperties;
