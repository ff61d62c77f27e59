import type { MetaAccountBonus } from '@/api';
import { bonusCardOf } from './bonusCardOf';

it.each([
  ['', { isBonus: true }, 'loading'],
  ['', { isBonus: false }, 'none'],
  ['none none', { isBonus: true }, 'loading'],
  ['creditedIn none', { isBonus: false }, 'loading'],
  ['creditedIn success', { isBonus: false }, 'bonus'],
  ['creditedIn error', { isBonus: false }, 'loading'],
  ['workedOff success', { isBonus: false }, 'bonus'],
  ['creditedOut none', { isBonus: true }, 'loading'],
  ['creditedOut error', { isBonus: true }, 'bonus'],
  ['creditedOut success', { isBonus: true }, 'none'],
])('a bonus in the state "%s" on %j has the card "%s"', (state, account, card) => {
  const [bonusOperationStatus, bonusOperationResult] = state.split(' ');
  const bonus = { bonusOperationStatus, bonusOperationResult } as MetaAccountBonus;
  expect(bonusCardOf(account, state ? bonus : undefined)).toBe(card);
});
