import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

/**
 * Since Android 15, a line needs more room if its last letter reaches beyond its own width, as many Vietnamese ones do.
 * React Native 0.86 does not measure that, so the last word would be missing.
 */
const withUncutTexts: ConfigPlugin = (config) =>
  withAndroidStyles(config, (written) => {
    written.modResults = assignStylesValue(written.modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return written;
  });

export default withUncutTexts;
