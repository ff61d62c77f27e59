import { crashReporter } from '../crash-reporter';
import { type Liveness, LivenessError } from './types';

type Library = typeof import('@regulaforensics/react-native-face-api');

/** Loads the library with the first selfie, not at the app's start. */
const library = (): Library => require('@regulaforensics/react-native-face-api');

/**
 * Wraps a call of the native module in a promise. react-native-face-api 6.3 returns booleans as they are and objects
 * as JSON.
 */
async function ask<Result>(call: (done: (result: string) => void, fail: (error: string) => void) => void) {
  const result = await new Promise<string>(call);
  return JSON.parse(String(result)) as Result | null;
}

const ignore = () => {};

type Failure = { error?: { message?: string } | null };

export const liveness: Liveness = {
  prepare: async (service, license) => {
    const face = library().default;
    // Otherwise the library sends the pictures to its maker's public server. The native half of
    // react-native-face-api 6.3 never answers this call, but needs both functions.
    face.setServiceUrl(service, ignore, ignore);
    if (await ask<boolean>(face.isInitialized)) return;
    // react-native-face-api 6.3 throws in its native half if a configuration has no licence.
    const result = await ask<Failure & { success?: boolean }>((done, fail) =>
      face.initialize(license ? { license } : null, done, fail),
    );
    if (!result?.success) throw new Error(result?.error?.message);
  },
  check: async () => {
    const { default: face, LivenessType } = library();
    // The library's screens are part of the app, so the crash reporter's replay would record them.
    const lookBack = crashReporter.lookAway();
    const result = await ask<Failure & { image?: string | null }>((done, fail) =>
      face.startLiveness({ livenessType: LivenessType.ACTIVE, copyright: false }, done, fail),
    ).finally(lookBack);
    if (result?.error) throw new LivenessError(result.error.message ?? '');
    return result?.image ?? '';
  },
};
