import type { MetaAccount, MetaAccountBonus } from '@/api';

type BonusCard = 'none' | 'loading' | 'bonus';

/** By where the bonus operation stands and how that went; in between the backend is still at work. */
const CARDS: Partial<Record<`${MetaAccountBonus['bonusOperationStatus']} ${string}`, BonusCard>> = {
  'creditedOut success': 'none',
  'creditedIn success': 'bonus',
  'workedOff success': 'bonus',
  'creditedOut error': 'bonus',
};

/** Which card the overview shows for the bonus of an account. */
export function bonusCardOf({ isBonus }: Pick<MetaAccount, 'isBonus'>, bonus?: MetaAccountBonus): BonusCard {
  if (!bonus) return isBonus ? 'loading' : 'none';
  return CARDS[`${bonus.bonusOperationStatus} ${bonus.bonusOperationResult}`] ?? 'loading';
}
