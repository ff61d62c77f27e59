import type { Page } from 'playwright-core';
import type { BonusProgram, BonusProgramToUser } from '@/api';
import { BottomTabsScreens, MainStackScreens } from '@/core/navigation/routes';
import { LENA } from '../../preview/backend/areas/rewards/loyalty';
import { EURO, LADDER, NEXT_SEASON, SUMMER, VOUCHER } from '../../preview/backend/areas/rewards/programmes';
import { journey } from '../journey';
import { enterAmount } from '../paymentSteps';
import { button, eventually, pressTwice, shown } from '../steps';

const card = (page: Page, hasText: string) => page.getByTestId('bonus').filter({ hasText });

async function applyCode(page: Page, code: string, answer: string) {
  await page.getByPlaceholder('Your promocode').fill(code);
  await button(page, 'Apply').click();
  await shown(page, answer).waitFor();
}

journey(
  'a promo code leads to a deposit with its bonus',
  { as: LENA },
  async ({ page, world, backend, open }) => {
    await page.getByRole('tab', { name: 'Promotions' }).click();
    await applyCode(page, '', 'Your promocode field is required');
    await applyCode(page, 'WINTER', 'There are no bonuses available with the entered promo code');
    await applyCode(page, 'SUMMER50 ', 'Promocode successfully activated');
    await card(page, 'Summer bonus').getByText('Get bonus').click();
    await shown(page, 'Bonus Conditions').waitFor();
    backend.answer('user.bonus.program.getAvailableBonuses', [{ ...SUMMER, id: SUMMER.id + 1 }, SUMMER]);
    await button(page, 'Get bonus').click();

    await page.getByRole('radio', { name: 'Bank card' }).click();
    await button(page, 'Next').click();
    await page.getByLabel('Amount to deposit', { exact: true }).last().fill('200');
    await button(page, 'Bonus, Summer bonus 50 %').waitFor();
    await button(page, 'Summary').click();
    await button(page, 'Complete').click();
    await page.frameLocator('iframe').getByRole('link', { name: 'Pay' }).dispatchEvent('click');
    await page.getByText('+ $196.90').first().waitFor();

    expect((await backend.received('user.funds.fromPspToMeta')).body).toMatchObject({
      bonusProgramId: SUMMER.id,
    });
    expect(world.person(LENA).accounts[0]).toMatchObject({ balance: 2596.9, credit: 98.45 });

    await open(MainStackScreens.MainBottomTabs, { screen: BottomTabsScreens.Promotions });
    await card(page, 'Summer bonus').getByText('In progress').filter({ visible: true }).waitFor();
  },
);

journey('a voucher is redeemed and activated', { as: LENA }, async ({ page, world }) => {
  await page.getByRole('tab', { name: 'Promotions' }).click();
  await applyCode(page, 'VOUCHER50', 'Voucher applied successfully.');
  await card(page, '2.5 Lots').getByText('Activate Voucher').click();
  await shown(page, 'You will receive').waitFor();
  await button(page, 'Activate Voucher').click();
  await shown(page, 'Voucher successfully applied').waitFor();
  await shown(page, 'In progress').waitFor();
  await eventually(() => button(page, 'Activate Voucher').count()).toEqual(0);
  expect(world.person(LENA).accounts.at(-1)).toMatchObject({ isBonus: true, credit: 50 });

  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'Archived' }).click();
  await card(page, 'Anniversary bonus').waitFor();
  await eventually(() => card(page, 'Trading voucher').filter({ visible: true }).count()).toEqual(0);
});

let answerAccounts: () => void;

journey(
  'a bonus creates one account, and none before the list of accounts has loaded',
  {
    as: LENA,
    given: (_, backend) => {
      backend.fail('user.meta.account.getAll');
      answerAccounts = backend.hold('user.meta.account.getAll');
    },
  },
  async ({ page, world, backend, open }) => {
    const { accounts } = world.person(LENA);
    await open(MainStackScreens.BonusDetails, { bonus: { status: 'active', bonusProgram: EURO } });
    await shown(page, 'Bonus Conditions').waitFor();
    await button(page, 'Get bonus').dispatchEvent('click');
    answerAccounts();
    await button(page, 'Retry').waitFor();

    // The list of accounts loads now, but lacks the account that is opened next. A second press must not open another
    // one.
    backend.answer('user.meta.account.getAll', [...accounts]);
    await button(page, 'Retry').click();
    const ready = button(page, 'Get bonus').and(page.locator(':not([aria-busy=true])'));
    await ready.waitFor();
    expect(accounts).toHaveLength(1);

    backend.fail('user.meta.account.getSingle', 'refusal', { once: true });
    await pressTwice(ready);
    await shown(page, 'You need to create an account first').waitFor();
    await ready.click();
    await shown(page, 'Bonus Conditions').waitFor({ state: 'hidden' });
    expect(accounts.map(({ currency }) => currency)).toEqual(['USD', 'EUR']);

    // The account may exist, so the user must not be told to create one.
    await button(page, 'Back').last().click();
    const bonusProgram = { ...EURO, id: 1, currency: 'GBP' };
    await open(MainStackScreens.BonusDetails, { bonus: { status: 'active', bonusProgram } });
    backend.fail('user.bonus.createAccountForTransactionBonus', 'lost');
    await button(page, 'Get bonus').last().click();
    await page.getByText('Please look at your accounts before you try again.').waitFor();
  },
);

journey(
  'a bonus that is opened from a deposit is selected in that deposit',
  { as: LENA },
  async ({ page, world, backend, open, answered }) => {
    const [unit] = world.person(LENA).accounts;
    backend.answer('user.bonus.program.getAvailableBonuses', [SUMMER, LADDER]);
    // The user has already had a bonus of the same programme, with other terms.
    backend.answer('user.bonus.program.getRange', [
      { status: 'active', bonusProgram: { ...SUMMER, value: 20 } },
    ]);
    await open(MainStackScreens.Payment, { type: 'deposit', unit, navigatedFrom: 'account' });
    await enterAmount(page, 'deposit', 'Bank card', '200');

    // The promo code makes another bonus the first one, and with that the selected one, while the user reads.
    const accept = backend.hold('user.bonus.applyPromoCode');
    await page.getByPlaceholder('Your promocode').last().fill('SUMMER50');
    await button(page, 'Apply').last().click();
    await shown(page, 'Learn More').click();
    await shown(page, 'Bonus Conditions').waitFor();
    backend.answer('user.bonus.program.getAvailableBonuses', [LADDER, SUMMER]);
    accept();
    await answered();
    await shown(page, '50 %').first().waitFor();
    await button(page, 'Get bonus').click();

    await button(page, 'Bonus, Summer bonus 50 %').waitFor();
    await button(page, 'Summary').click();
    await shown(page, 'Summer bonus 50 % ($ 98.45)').first().waitFor();

    // The programme ends while the user reads about it again. What the user has had before does not matter.
    backend.fail('user.bonus.program.getRange', 'lost');
    await button(page, 'Specify the amount').click();
    await shown(page, 'Learn More').click();
    await shown(page, 'Bonus Conditions').waitFor();
    await answered();
    backend.answer('user.bonus.program.getAvailableBonuses', [LADDER]);
    await button(page, 'Get bonus').click();
    await shown(page, 'The bonus program is no longer available').waitFor();
    await button(page, 'Bonus, No bonus').waitFor();
  },
);

journey(
  'a bonus or a voucher that cannot be taken tells the reason',
  { as: LENA },
  async ({ page, backend, open }) => {
    // An item without its programme must not keep the others from being shown.
    backend.answer('user.bonus.program.getRange', [{ status: 'inProgress' } as BonusProgramToUser]);
    const see = (bonusProgram: BonusProgram) =>
      open(MainStackScreens.BonusDetails, { bonus: { status: 'active', bonusProgram } });
    await see({ ...EURO, id: 1, autoCreateMetaAccountEnabled: false });
    await shown(page, 'You need to create an account first: Standard MT5 EUR').waitFor();

    await see({ ...NEXT_SEASON, id: 2, metaAccountTypeIds: [] });
    await shown(page, 'Will be available soon').waitFor();
    expect(await shown(page, 'The bonus program is no longer available').count()).toBe(0);

    const voucher = { id: 3, amountInUsd: 50, amountPerLotInUsd: 20, canActivate: false };
    await open(MainStackScreens.VoucherDetails, {
      bonus: { status: 'active', bonusProgram: VOUCHER, voucher },
    });
    await shown(page, 'This voucher cannot be activated.').waitFor();
  },
);
