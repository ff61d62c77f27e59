/** Steps for the journeys through the payment wizard. */
import type { Page } from 'playwright-core';
import { MainStackScreens } from '@/core/navigation/routes';
import type { FinancialUnit } from '@/core/utils';
import { accountOf, walletOf } from '../preview/backend/people';
import { VERA } from '../preview/backend/startingPeople';
import type { World } from '../preview/backend/world';
import { DOT, eventually, openRoute, shown } from './steps';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();
export const sees = (page: Page, text: string | RegExp) => shown(page, text).first().waitFor();
export const field = (page: Page, label: string) => page.getByLabel(label, { exact: true }).last();

export const main = (world: World) => accountOf(world.person(VERA), 101);
export const wallet = (world: World) => walletOf(world.person(VERA));

export const PHOTO = { name: 'proof.png', type: 'image/png', data: DOT };

export async function begin(
  page: Page,
  type: 'deposit' | 'withdrawal',
  unit: FinancialUnit,
  method: string,
  amount: string,
) {
  await openRoute(page, MainStackScreens.Payment, { type, unit, navigatedFrom: 'account' });
  await enterAmount(page, type, method, amount);
}

/** Selects the method in the wizard's first step, and enters the amount in the second one. */
export async function enterAmount(
  page: Page,
  type: 'deposit' | 'withdrawal',
  method: string,
  amount: string,
) {
  // A category shows only its first three methods until "Show more" is pressed.
  const offer = page.getByRole('radio', { name: method });
  const more = page.getByRole('button', { name: 'Show more' }).filter({ hasText: 'Show more' });
  await page.getByRole('radio').first().waitFor();
  await eventually(async () => {
    if (!(await offer.count()) && (await more.count())) await more.first().click();
    return offer.count();
  }).toEqual(1);
  await offer.click();
  await button(page, 'Next').click();
  await field(page, type === 'deposit' ? 'Amount to deposit' : 'Amount to withdraw').fill(amount);
}
