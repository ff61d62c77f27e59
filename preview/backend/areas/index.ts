import type { Area } from '../area';
import { accounts } from './accounts';
import { contests } from './contests';
import { copyTrading } from './copyTrading';
import { marketing } from './marketing';
import { publicData } from './publicData';
import { settings } from './settings';
import { signIn } from './signIn';
import { support } from './support';
import { trading } from './trading';
import { users } from './users';
import { verification } from './verification';

/** People are made and listed in this order. */
export const AREAS: Record<string, Area> = {
  users,
  publicData,
  signIn,
  accounts,
  trading,
  copyTrading,
  verification,
  marketing,
  settings,
  support,
  contests,
};
