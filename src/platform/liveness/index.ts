import { crashReporter } from '../crash-reporter';
import { type Liveness, LivenessError } from './types';

type Library = typeof import('@regulaforensics/react-native-face-api');

/** Loaded with the first selfie, not with the app. */
const library = (): Library => require('@regulaforensics/react-native-face-api');

/** The native half answers a flag as it is and a record as JSON. */
async function ask<Answer>(call: (done: (answer: string) => void, fail: (error: string) => void) => void) {
  const answer = await new Promise<string>(call);
  return JSON.parse(String(answer)) as Answer | null;
}

type Failure = { error?: { message?: string } | null };

export const liveness: Liveness = {
  prepare: async (license) => {
    const face = library().default;
    if (await ask<boolean>(face.isInitialized)) return;
    // A configuration without a licence makes the native half throw.
    const answer = await ask<Failure & { success?: boolean }>((done, fail) =>
      face.initialize(license ? { license } : null, done, fail),
    );
    if (!answer?.success) throw new Error(answer?.error?.message);
  },
  check: async () => {
    const { default: face, LivenessType } = library();
    // The check's screens are part of the app, and so of its replay.
    const lookBack = crashReporter.lookAway();
    const answer = await ask<Failure & { image?: string | null }>((done, fail) =>
      face.startLiveness({ livenessType: LivenessType.ACTIVE, copyright: false }, done, fail),
    ).finally(lookBack);
    if (answer?.error) throw new LivenessError(answer.error.message ?? '');
    return answer?.image ?? '';
  },
};
