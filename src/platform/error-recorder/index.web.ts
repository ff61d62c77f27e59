import { extendDevice, type VirtualDevice } from '../virtualDevice';
import type { ErrorRecorder } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The recorded errors, the newest last, with the attributes that were set at that moment. */
    readonly errors: { message: string; attributes: Record<string, string> }[];
  }
}

const errors: VirtualDevice['errors'][number][] = [];
const attributes: Record<string, string> = {};

extendDevice({ errors });

export const errorRecorder: ErrorRecorder = {
  collect: async () => {},
  setUserId: (id) => {
    attributes.userId = id;
  },
  setAttribute: (name, value) => {
    attributes[name] = value;
  },
  record: ({ message }) => {
    errors.push({ message, attributes: { ...attributes } });
  },
};
