import { dialogs } from '../dialogs';
import { extendDevice } from '../virtualDevice';
import type { IdentityService, IdentitySession } from './types';

/** The status that the service returns when its screens close. "fails" simulates a breakdown of the service. */
type Answer = 'Pending' | 'Initial' | 'fails';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** `answer` replaces the dialog at the next launch. `session` is what the last launch received. */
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
    // The real service reports to the backend itself.
    if (status === 'Pending')
      await fetch(`/outside/identity/submit?token=${encodeURIComponent(session.token)}`);
    return { status };
  },
};
