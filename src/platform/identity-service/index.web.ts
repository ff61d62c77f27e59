import { dialogs } from '../dialogs';
import { extendDevice } from '../virtualDevice';
import type { IdentityService, IdentitySession } from './types';

/** The status with which the service closes, or it breaks down. */
type Answer = 'Pending' | 'Initial' | 'fails';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** `answer` is for the next launch, in place of the dialog; `session` is what the last one was given. */
    readonly identityService: { answer?: Answer; session?: IdentitySession };
  }
}

const played: { answer?: Answer; session?: IdentitySession } = {};
extendDevice({ identityService: played });

const askPerson = () =>
  new Promise<Answer>((resolve) =>
    dialogs.alert('Verification service', 'On a phone, the screens of the outside service open here.', [
      { text: 'Close', onPress: () => resolve('Initial') },
      { text: 'Hand in documents', onPress: () => resolve('Pending') },
    ]),
  );

export const identityService: IdentityService = {
  launch: async (session) => {
    const status = played.answer ?? (await askPerson());
    Object.assign(played, { answer: undefined, session });
    if (status === 'fails') return { status: 'Failed', failure: 'The verification service failed' };
    // The real service tells the backend by itself.
    if (status === 'Pending')
      await fetch(`/outside/identity/submit?token=${encodeURIComponent(session.token)}`);
    return { status };
  },
};
