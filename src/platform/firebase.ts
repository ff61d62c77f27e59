import { getApps } from '@react-native-firebase/app';

/** The app that Firebase makes from its key file. The push service makes one too, under a name of its own. */
const DEFAULT_APP = '[DEFAULT]';

/** Whether the build has Firebase's key file. Without it, all that Firebase offers throws. */
export const hasFirebase = () => getApps().some(({ name }) => name === DEFAULT_APP);
