import type { Area } from '../area';
import { accounts } from './accounts';
import { calls } from './calls';
import { contests } from './contests';
import { copyTrading } from './copy-trading';
import { marketing } from './marketing';
import { partnership } from './partnership';
import { payments } from './payments';
import { providers } from './payments/providers';
import { publicData } from './publicData';
import { bonuses } from './rewards/bonuses';
import { loyalty } from './rewards/loyalty';
import { market } from './rewards/market';
import { settings } from './settings';
import { signIn } from './signIn';
import { support } from './support';
import { trading } from './trading';
import { users } from './users';
import { verification } from './verification';
import { voiceMessages } from './voice-messages';

/** The order of the areas is also the order in which their people are created and listed. */
export const AREAS: Record<string, Area> = {
  users,
  publicData,
  signIn,
  accounts,
  trading,
  copyTrading,
  payments,
  verification,
  marketing,
  bonuses,
  loyalty,
  market,
  settings,
  support,
  voiceMessages,
  calls,
  contests,
  partnership,
  providers,
};
