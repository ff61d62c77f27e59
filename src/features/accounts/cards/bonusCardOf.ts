import type { MetaAccount, MetaAccountBonus } from '@/api';

type BonusCard = 'none' | 'loading' | 'bonus';

/**
 * The card for each status and result of the bonus operation. Every other combination means that the backend is still
 * processing the bonus.
 */
const CARDS: Partial<Record<`${MetaAccountBonus['bonusOperationStatus']} ${string}`, BonusCard>> = {
  'creditedOut success': 'none',
  'creditedIn success': 'bonus',
  'workedOff success': 'bonus',
  'creditedOut error': 'bonus',
};

/** Returns which card the overview shows for an account's bonus. */
export function bonusCardOf({ isBonus }: Pick<MetaAccount, 'isBonus'>, bonus?: MetaAccountBonus): BonusCard {
  if (!bonus) return isBonus ? 'loading' : 'none';
  return CARDS[`${bonus.bonusOperationStatus} ${bonus.bonusOperationResult}`] ?? 'loading';
}
