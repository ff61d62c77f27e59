import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const TEMPLATES = 'getMainComponentName(): String = "main"';

/** The native side asks for the app's root component by this name. */
const withComponentName: ConfigPlugin<string> = (config, name) =>
  withMainActivity(config, (written) => {
    const { contents } = written.modResults;
    if (!contents.includes(TEMPLATES))
      throw new Error('The activity names its component in another way now.');
    written.modResults.contents = contents.replace(TEMPLATES, TEMPLATES.replace('main', name));
    return written;
  });

export default withComponentName;
