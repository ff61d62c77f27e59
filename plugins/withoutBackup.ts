import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';

const NOTHING = ['root', 'file', 'database', 'sharedpref', 'external']
  .map((domain) => `<exclude domain="${domain}" />`)
  .join('');

const RULES = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>${NOTHING}</cloud-backup>
  <device-transfer>${NOTHING}</device-transfer>
</data-extraction-rules>
`;

/**
 * Excludes the app's data from backups and from the transfer to a new phone, because the key of the encrypted storage
 * stays on the old phone.
 */
const withoutBackup: ConfigPlugin = (config) =>
  withAndroidManifest(
    withDangerousMod(config, [
      'android',
      (written) => {
        const folder = join(written.modRequest.platformProjectRoot, 'app/src/main/res/xml');
        mkdirSync(folder, { recursive: true });
        writeFileSync(join(folder, 'no_backup.xml'), RULES);
        return written;
      },
    ]),
    (written) => {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(written.modResults);
      Object.assign(application.$, {
        'android:allowBackup': 'false',
        'android:dataExtractionRules': '@xml/no_backup',
      });
      return written;
    },
  );

export default withoutBackup;
