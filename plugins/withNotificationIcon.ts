import { copyFileSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

/** The push SDK looks for an icon with this name. Notifications of calls name the same icon. */
const NAME = 'ic_stat_onesignal_default.xml';

/** Adds an icon for notifications, because Android would show the app's own icon as a white square. */
const withNotificationIcon: ConfigPlugin<string> = (config, icon) =>
  withDangerousMod(config, [
    'android',
    (written) => {
      const { platformProjectRoot, projectRoot } = written.modRequest;
      const folder = join(platformProjectRoot, 'app/src/main/res/drawable');
      mkdirSync(folder, { recursive: true });
      copyFileSync(join(projectRoot, icon), join(folder, NAME));
      return written;
    },
  ]);

export default withNotificationIcon;
