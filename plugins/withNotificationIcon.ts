import { copyFileSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

/** Under this name the push service looks for it; calls give the same one. */
const NAME = 'ic_stat_onesignal_default.xml';

/** Android makes a white square of the app's own icon. */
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
