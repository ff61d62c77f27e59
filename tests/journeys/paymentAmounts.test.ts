/*
 * Checks how the payment form reacts when a method, an account, a rate or an amount rules out a
 * payment. The journeys script the backend so that something is missing, look for the reason or a
 * Retry button, then restore the usual reply and continue. Scripting a reply returns a function
 * that withdraws it again, and calling that function before pressing Retry is what makes the retry
 * succeed.
 */
import type { Page } from 'playwright-core';
import { MainStackScreens } from '@/core/navigation/routes';
import { methodOf } from '../../preview/backend/areas/payments';
import { SUMMER } from '../../preview/backend/areas/rewards/programmes';
import { accountOf } from '../../preview/backend/people';
import { VERA } from '../../preview/backend/startingPeople';
import type { World } from '../../preview/backend/world';
import { journey } from '../journey';
import { begin, button, field, main, sees, wallet } from '../paymentSteps';
import { eventually, gone } from '../steps';

/**
 * The setup changes the account through this lookup and the journey selects it the same way, so
 * both refer to account 102.
 */
const cents = (world: World) => accountOf(world.person(VERA), 102);

/** Finds a text beside the button, where it is in sight however far the form is scrolled. */
const besideButton = (page: Page, text: string | RegExp) =>
  button(page, 'Summary').locator('xpath=..').getByText(text);

journey(
  'what prevents a payment stands beside the button',
  {
    as: VERA,
    given: (world) => {
      // Affects only this account. The later payments use the main account or the wallet and are
      // not stopped by this message.
      cents(world).metaServerEnabled = false;
    },
  },
  async ({ page, world, backend, device, open }) => {
    await begin(page, 'deposit', cents(world), 'Bank card', '200');
    await besideButton(page, /^Server temporarily unavailable/).waitFor();

    // Restricts the bonus to the method with reference 1. Choosing HappyPay then causes a conflict
    // that disables Summary until the bonus is given up.
    backend.answer('user.bonus.program.getAvailableBonuses', [{ ...SUMMER, pspRefIds: [1] }]);
    await begin(page, 'deposit', main(world), 'HappyPay', '3500');
    await besideButton(page, 'Bonus is not available for selected payment method.').waitFor();
    await eventually(() => button(page, 'Summary').isDisabled()).toEqual(true);
    await button(page, 'Deposit without bonus').click();
    await button(page, 'Summary').click();
    await sees(page, 'Complete');
    // The amount was in baht, and this method takes dollars.
    await button(page, 'Select deposit method').click();
    await page.getByRole('radio', { name: 'Bank card' }).click();
    await button(page, 'Next').click();
    // An empty field shows that the 3500 was not carried over into the other currency.
    await eventually(() => field(page, 'Amount to deposit').inputValue()).toEqual('');

    await begin(page, 'withdrawal', main(world), 'EzyWay', '1000');
    await field(page, 'Bank account number').fill('00123');
    await button(page, 'Summary').click();
    const isMissing = besideButton(page, 'Upload a document to verify your bank account number');
    await isMissing.waitFor();
    // The document is asked for only while there is an amount, so clearing the field has to remove
    // the message.
    await field(page, 'Amount to withdraw').fill('');
    await gone(isMissing);

    backend.answer('user.psp.globxpay.userExists', 'existsAndVerified');
    // Two kinds of empty wallet list are tried. This one has no error and only offers Retry, while
    // the next one carries a description that must appear beside the button.
    backend.answer('user.psp.globxpay.getWallets', { accounts: [] }, { once: true });
    await begin(page, 'deposit', main(world), 'GlobxPay', '100');
    await button(page, 'Retry').click({ trial: true });
    const recover = backend.answer('user.psp.globxpay.getWallets', {
      accounts: [],
      firstErrorOrDefault: { description: 'The wallets are busy' },
    });
    await button(page, 'Retry').click();
    await besideButton(page, 'The wallets are busy').waitFor();
    recover();
    await button(page, 'Retry').click();
    await button(page, /^Account number/).click();
    await button(page, '0790007001(USD)').click();

    // Without a rate, the amount cannot be compared with a limit in another currency. The form
    // must offer Retry and must not claim that the amount is too low.
    const listRates = backend.answer('user.psp.getConversionRates', { rates: {} });
    await begin(page, 'deposit', wallet(world), 'HappyPay', '3500');
    await button(page, 'Retry').click({ trial: true });
    expect(await page.getByText(/less than the required limit/).count()).toBe(0);
    // On the way back from another screen, newer rates are still loading, which may contain this one.
    const release = backend.hold('user.psp.getConversionRates');
    await open(MainStackScreens.PaymentHistory, {});
    await device((phone) => phone.back());
    // Retry has to disappear while the rates are loading. The released reply still has no rates,
    // so the button comes back and helps only after the usual reply is restored.
    await gone(page.getByRole('button', { name: 'Retry' }));
    release();
    await button(page, 'Retry').click({ trial: true });
    listRates();
    await button(page, 'Retry').click();
    await sees(page, '99.00 USD');
  },
);

journey(
  'a deposit tells the user if there is no method, no bank, or no local depositor for the amount',
  { as: VERA },
  async ({ page, world, backend, open, answered }) => {
    const listMethods = backend.answer('user.psp.getAll', []);
    await open(MainStackScreens.Payment, { type: 'deposit', unit: wallet(world), navigatedFrom: 'account' });
    await sees(page, 'No payment methods available');
    listMethods();
    await button(page, 'Retry').click();

    const listBanks = backend.answer('user.psp.nexa.getDepositBanks', []);
    await begin(page, 'deposit', main(world), 'Nexa transfer', '3500');
    await button(page, 'Retry').click({ trial: true });
    listBanks();
    await button(page, 'Retry').click();
    await gone(page.getByRole('button', { name: 'Retry' }));

    // Copies the seeded method and replaces only its parameters, so the missing names are the one
    // difference from the usual reply.
    const relist = backend.answer('user.psp.getSingle', {
      ...methodOf(world, 'LocalPsp'),
      params: { names: [] },
    });
    const nobody = page.getByText('No local depositors available');
    // Depositors can have rates of their own, so nothing is wrong yet if the backend has none.
    backend.answer('user.psp.getConversionRates', { rates: {} });
    await begin(page, 'deposit', wallet(world), 'Local depositor', '');
    // The count below looks once and does not wait, so the replies have to be in before it can
    // show that nothing is reported for an empty amount.
    await answered();
    expect(await nobody.or(button(page, 'Retry')).count()).toBe(0);
    await field(page, 'Amount to deposit').fill('160000');
    await nobody.waitFor();

    // The usual method is restored before the amount changes, so that the form can offer
    // depositors for the new amount.
    relist();
    await field(page, 'Amount to deposit').fill('150000');
    await button(page, /^Choose Local Depositor/).click();
    await button(page, 'Amara Exchange').click();
    await gone(nobody);
  },
);

journey(
  'without a completed KYC, a deposit is sent only without a bonus',
  {
    as: VERA,
    // Changes the seeded user in place. The regulation object is replaced as a whole, so its other
    // fields are not kept.
    given: (world) =>
      Object.assign(world.person(VERA).user, {
        status: 'notVerified',
        regulation: { canDepositWithoutKyc: true },
      }),
  },
  async ({ page, world, backend }) => {
    await begin(page, 'deposit', main(world), 'Skrill', '100');
    // The first press does not lead to the summary but to the choice of going on without a bonus.
    // Summary therefore has to be pressed a second time.
    await button(page, 'Summary').click();
    await button(page, 'Deposit without bonus').click();
    await button(page, 'Summary').click();
    await button(page, 'Complete').click();
    const { body } = await backend.received('user.funds.fromPspToMeta');
    // The whole body is compared, so a bonus field under whatever name would make this fail.
    expect(body).toEqual({ amountFrom: 100, pspCurrency: 'EUR', extra: {} });
  },
);
