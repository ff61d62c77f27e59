import { files } from '../files';
import { pickers } from '../pickers';
import { extendDevice } from '../virtualDevice';
import { type Liveness, LivenessError } from './types';

/** The picture in base64, or the check's error message. */
type Answer = { image: string } | { error: string };

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** Sets the result of the next liveness check. Several results are used one after another. */
    selfie(answer: Answer): void;
  }
}

const answers: Answer[] = [];

extendDevice({
  selfie: (answer) => {
    answers.push(answer);
  },
});

async function choosePicture() {
  const photo = await pickers.photo();
  return photo ? files.read(photo.uri).finally(() => pickers.discard(photo)) : '';
}

export const liveness: Liveness = {
  prepare: async () => {},
  check: async () => {
    const answer = answers.shift();
    if (!answer) return choosePicture();
    if ('error' in answer) throw new LivenessError(answer.error);
    return answer.image;
  },
};
