import type { Photo } from '@/core/utils';
import type { BonusChoice } from '../bonus/bonusRules';
import type { Values } from '../providers/readFields';

/** What the user has entered for a payment. The wizard keeps it, so it is there again when the user goes back. */
export interface Entries {
  amount: number | null;
  values: Values;
  /** The currency that a provider's field selected last. It applies until a field selects another one. */
  currency?: string;
  bonusChoice?: BonusChoice;
  statement?: Photo;
  /** The proof of payment, which some methods ask for on the summary. */
  proof?: Photo;
}

export const NO_ENTRIES: Entries = { amount: null, values: {} };
