import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

/** Files that a library reads straight from the package, which it can do only when they are packed as they are. */
const withUncompressedFiles: ConfigPlugin<string[]> = (config, files) =>
  withAppBuildGradle(config, (written) => {
    const names = files.map((file) => `'${file}'`).join(', ');
    written.modResults.contents += `\nandroid.androidResources.noCompress.addAll([${names}])\n`;
    return written;
  });

export default withUncompressedFiles;
