import { getApps } from '@react-native-firebase/app';

/**
 * The name of the app that Firebase creates from its key file. The push service creates another one, under a name of
 * its own.
 */
const DEFAULT_APP = '[DEFAULT]';

/** Whether the build has Firebase's key file. Without the file, every function of Firebase throws. */
export const hasFirebase = () => getApps().some(({ name }) => name === DEFAULT_APP);
