import { links } from '../links';
import type { Browser } from './types';

/** Another tab, which the device lists among the addresses it opened. */
export const browser: Browser = {
  isAvailable: async () => true,
  open: links.open,
};
