import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

/** For files that a library reads directly from the package, which works only if they are not compressed. */
const withUncompressedFiles: ConfigPlugin<string[]> = (config, files) =>
  withAppBuildGradle(config, (written) => {
    const names = files.map((file) => `'${file}'`).join(', ');
    written.modResults.contents += `\nandroid.androidResources.noCompress.addAll([${names}])\n`;
    return written;
  });

export default withUncompressedFiles;
