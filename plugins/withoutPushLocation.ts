import { AndroidConfig } from 'expo/config-plugins';

/** The push library is linked with or without its key and its plugin, and would bring a location module along. */
const withoutPushLocation = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin(
  [{ propName: 'onesignal.disableLocation', propValueGetter: () => 'true' }],
  'withoutPushLocation',
);

export default withoutPushLocation;
