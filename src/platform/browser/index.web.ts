import { links } from '../links';
import type { Browser } from './types';

/** Opens another tab. `device.opened` lists its address. */
export const browser: Browser = {
  isAvailable: async () => true,
  open: links.open,
};
