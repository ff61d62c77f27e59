import { extendDevice } from '../virtualDevice';
import { CameraRefusedError, type PickedFile, type Pickers, SCANNED_PAGE } from './types';

interface GivenFile {
  name: string;
  type: string;
  /** In base64. */
  data: string;
  /** The size that the picker reports. Default: the real size. */
  size?: number;
  /** The file can be picked, but not read afterwards. */
  unreadable?: boolean;
}

/** A file, `null` if the user closes the picker, "refused" if the camera is refused, "fails" if the picker fails. */
type Answer = GivenFile | null | 'refused' | 'fails';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** Sets the result of the next picker that opens. Several results are used one after another. */
    pick(answer: Answer): void;
    /** The names of the picked files of which the app still has a copy. */
    readonly picked: string[];
  }
}

const answers: Answer[] = [];
/** The file names, by `blob:` URL. */
const copies = new Map<string, string>();

extendDevice({
  pick: (answer) => {
    answers.push(answer);
  },
  get picked() {
    return [...copies.values()];
  },
});

function keep(file: File): PickedFile {
  const uri = URL.createObjectURL(file);
  copies.set(uri, file.name);
  return { uri, name: file.name, type: file.type, size: file.size };
}

function play(answer: Answer): PickedFile | null {
  if (answer === 'refused') throw new CameraRefusedError('The camera was refused');
  if (answer === 'fails') throw new Error('The picker failed');
  if (!answer) return null;
  const bytes = Uint8Array.from(atob(answer.data), (character) => character.charCodeAt(0));
  const file = keep(new File([bytes], answer.name, { type: answer.type }));
  if (answer.unreadable) URL.revokeObjectURL(file.uri);
  return { ...file, size: answer.size ?? file.size };
}

async function choose(accept: string, capture?: 'environment'): Promise<PickedFile | null> {
  const answer = answers.shift();
  if (answer !== undefined) return play(answer);
  const input = Object.assign(document.createElement('input'), { type: 'file', accept });
  if (capture) input.setAttribute('capture', capture);
  await new Promise((closed) => {
    input.addEventListener('change', closed);
    input.addEventListener('cancel', closed);
    input.click();
  });
  const file = input.files?.[0];
  return file ? keep(file) : null;
}

function discard(uri: string) {
  if (copies.delete(uri)) URL.revokeObjectURL(uri);
}

export const pickers: Pickers = {
  photo: () => choose('image/*'),
  camera: () => choose('image/jpeg', 'environment'),
  scan: async () => {
    const page = await choose('image/*', 'environment');
    return page && { ...page, ...SCANNED_PAGE };
  },
  document: (types) => choose(types.join(',')),
  discard: ({ uri }) => discard(uri),
  discardAll: () => [...copies.keys()].forEach(discard),
};
