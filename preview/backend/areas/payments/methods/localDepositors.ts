/*
 * Lists the single method of its category, with a plain waiting deposit.
 */
import { type MethodRow, waiting } from '../method';

export const localDepositors: MethodRow[] = [['LocalPsp', 'Local depositor', 'NGN', waiting()]];
