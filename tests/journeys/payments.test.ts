import type { MetaAccountBonus, MetaAccountContest } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { methodOf } from '../../preview/backend/areas/payments';
import { depositorOf } from '../../preview/backend/areas/payments/depositors';
import { listFirst } from '../../preview/backend/areas/payments/movements';
import { EURO, ON_OFFER } from '../../preview/backend/areas/rewards/programmes';
import { setFigures } from '../../preview/backend/money';
import { accountOf } from '../../preview/backend/people';
import { NICO, VERA } from '../../preview/backend/startingPeople';
import type { World } from '../../preview/backend/world';
import { on } from '../copyTradingSteps';
import { journey } from '../journey';
import { begin, button, field, main, PHOTO, sees, wallet } from '../paymentSteps';
import {
  closeToast,
  DOT,
  eventually,
  gone,
  mailedCode,
  openConnectSheet,
  openPicker,
  pressTwice,
  shown,
  tapOn,
} from '../steps';

const CHECK_HISTORY = /payment history/;

// The warnings before a payment read no other properties of a bonus or a contest, so the casts are safe.
const BONUS = { type: 'transaction', bonusProgramToUserStatus: 'inProgress' } as MetaAccountBonus;
const contest = (forbids: Partial<MetaAccountContest>) =>
  ({ displayName: {}, ...forbids }) as MetaAccountContest;

/** The method of the local depositors while Amara is the only one, with an account at this bank. */
function onlyAmaraAt(world: World, bank: string) {
  const amara = depositorOf('amara');
  const [method] = amara?.depositMethods ?? [];
  if (!amara || !method) throw new Error('Amara is no depositor');
  const methods = [{ ...method, params: { ...method.params, banks: [{ name: bank }] } }];
  const nameToInfo = { amara: { ...amara, depositMethods: methods, withdrawalMethods: methods } };
  return { ...methodOf(world, 'LocalPsp'), params: { names: ['amara'], nameToInfo } };
}

journey(
  "a deposit is paid once on the provider's page, without the bonus that the user declined",
  { as: VERA },
  async ({ page, world, backend, device }) => {
    await begin(page, 'deposit', main(world), 'Bank card', '200,5');
    await button(page, /^Bonus, Deposit bonus/).click();
    await button(page, 'No bonus').click();
    await sees(page, '3.11 USD');
    await button(page, 'Summary').click();
    await button(page, 'Specify the amount').click();
    await button(page, 'Bonus, No bonus').waitFor();
    await button(page, 'Summary').click();
    await button(page, 'Complete').click({ trial: true });
    for (const amount of ['200.50 USD', '3.11 USD', '197.39 USD']) await sees(page, amount);
    await pressTwice(button(page, 'Complete'));
    const checkout = page.frameLocator('iframe').first();
    const pay = checkout.getByRole('link', { name: 'Pay' });
    await pay.waitFor();

    // Marks the checkout page. A reload would remove the mark.
    await pay.evaluate((link) => link.setAttribute('title', 'As it stood'));
    for (const goBack of [() => button(page, /Back/).click(), () => device((phone) => phone.back())]) {
      await checkout.getByRole('link', { name: 'Terms' }).click();
      await page.frameLocator('iframe').last().getByText('Terms of the provider').waitFor();
      await goBack();
      await gone(page.locator('iframe').nth(1));
    }
    await checkout.getByTitle('As it stood').click({ trial: true });

    const addresses = [
      'https://play.google.com/x',
      'brimora://promotions',
      'https://psp.example/?my.brimora.example',
    ];
    expect(await device((phone, all) => all.map((url) => phone.page?.goTo(url)), addresses)).toEqual([
      false,
      false,
      true,
    ]);
    await device((phone, url) => {
      phone.page?.download('intent://anything');
      for (const payload of [url, { url }])
        phone.page?.message(JSON.stringify({ type: 'SAVE_FILE_URL', payload }));
    }, `data:image/png;base64,${DOT}`);
    await sees(page, /downloaded/i);
    await eventually(() => device(({ opened, saved }) => [opened, saved.length])).toEqual([
      [addresses[0]],
      1,
    ]);

    await pay.dispatchEvent('click');
    await sees(page, '+ $197.39');
    expect(backend.requests('user.funds.fromPspToMeta')).toEqual([
      { params: { fromId: '501', toId: '101' }, body: { amountFrom: 200.5, pspCurrency: 'USD', extra: {} } },
    ]);
    expect(main(world)).toMatchObject({ balance: 12677.76, credit: 0 });
  },
);

journey(
  'a deposit in another currency gets the bonus of a promo code',
  { as: VERA },
  async ({ page, world, backend, answered }) => {
    const BONUSES = 'user.bonus.program.getAvailableBonuses';
    const refill = backend.answer(BONUSES, []);
    await begin(page, 'deposit', main(world), 'HappyPay', '3500');
    await shown(page, 'Have a promocode?').click();
    await field(page, 'Your promocode').fill('SUMMER50 ');
    await answered();
    refill();
    // The last list had no bonus, but the deposit waits for the one that the user has just been promised.
    const mend = backend.fail(BONUSES, 'lost');
    await button(page, 'Apply').click();
    await button(page, 'Retry').waitFor();
    mend();
    await button(page, 'Retry').click();
    await button(page, 'Bonus, Summer bonus 50 %').waitFor();
    await tapOn(button(page, 'Summary'));
    await sees(page, 'Summer bonus 50 % ($ 49.50)');
    await tapOn(button(page, 'Complete'));
    await sees(page, 'Transfer successfully created!');
    await page.getByAltText('QR code').waitFor();

    const { body } = await backend.received('user.funds.fromPspToMeta');
    expect(body).toEqual({ amountFrom: 3500, pspCurrency: 'THB', bonusProgramId: 105, extra: {} });
    world.passTime();
    expect(main(world)).toMatchObject({ balance: 12579.37, credit: 49.5 });

    // The bonus offers are refetched for the next deposit, because a bonus that is used up must not be preselected
    // again.
    const asked = () => backend.requests(BONUSES).length;
    await answered();
    const before = asked();
    await button(page, 'Return to deposit methods').click();
    // The selection makes "Next" appear under the finger. The second half of a double tap must not press it.
    const lowest = page.getByRole('radio').last();
    await lowest.evaluate((row) => row.scrollIntoView({ block: 'end' }));
    await tapOn(lowest);
    await page.getByRole('radio', { name: 'HappyPay' }).click();
    await button(page, 'Next').click();
    await field(page, 'Amount to deposit').fill('3500');
    await button(page, 'Summary').click();
    await eventually(() => asked() > before).toEqual(true);
  },
);

journey(
  'a deposit is sent only on the terms that the user has seen, and a refusal updates the methods',
  { as: VERA },
  async ({ page, world, backend, answered }) => {
    const DEPOSIT = 'user.funds.fromPspToMeta';
    const card = methodOf(world, 'TopPay');
    const setFee = (fixed: number) =>
      Object.assign(card.currencies.USD?.commissions?.USD?.depositCommission ?? {}, { fixed });
    const ledBack = async () => {
      await answered();
      await button(page, 'Complete').click();
      await sees(page, /^Fees, rates or other details/);
      expect(await field(page, 'Amount to deposit').inputValue()).toBe('200.5');
      await closeToast(page);
    };
    await page.clock.install();
    // A deposit in the account's own currency needs no rate.
    backend.fail('user.psp.getConversionRates', 'lost');
    await begin(page, 'deposit', main(world), 'Bank card', '200.5');

    // Neither a failed nor an empty regular response disturbs the form.
    const place = () => shown(page, 'Will be deposited').first().boundingBox();
    await button(page, 'Summary').click({ trial: true });
    await answered();
    const before = await place();
    const mend = backend.fail('user.psp.getAll', 'lost');
    await page.clock.fastForward(61_000);
    await button(page, 'Retry').waitFor();
    expect(await place()).toEqual(before);
    mend();
    await button(page, 'Retry').click();
    await gone(button(page, 'Retry'));
    await answered();
    const refill = backend.answer('user.psp.getAll', []);
    await page.clock.fastForward(61_000);
    await answered();
    refill();
    await button(page, 'Summary').click();
    await sees(page, 'Deposit bonus 30 % ($ 59.21)');

    await answered();
    setFee(22);
    await page.clock.fastForward(61_000);
    await ledBack();
    await sees(page, '175.49 USD');
    await button(page, /^Bonus, /).click();
    await button(page, 'Deposit bonus 30 %').click();
    await button(page, 'Summary').click();
    await sees(page, 'Deposit bonus 30 % ($ 52.64)');

    for (const bonuses of [ON_OFFER.map((bonus) => ({ ...bonus, workOffAmountPerLot: 0.5 })), []]) {
      await answered();
      backend.answer('user.bonus.program.getAvailableBonuses', bonuses);
      await page.clock.fastForward(61_000);
      await ledBack();
      await button(page, 'Summary').click();
      await button(page, 'Complete').click({ trial: true });
    }

    await page.clock.fastForward(601_000);
    await ledBack();
    await sees(page, 'The bonus program is no longer available');
    await button(page, 'Summary').click();
    await button(page, 'Complete').click({ trial: true });

    await answered();
    card.rates = [{ from: 'USD', to: 'USD', rate: 0.98 }];
    await page.clock.fastForward(61_000);
    // A deposit without a bonus does not wait for the bonuses either.
    backend.fail('user.bonus.program.getAvailableBonuses', 'lost');
    await ledBack();
    expect(backend.requests(DEPOSIT)).toEqual([]);
    await button(page, 'Summary').click();
    await button(page, 'Complete').click({ trial: true });

    // Rates and fees move all the time, so a small difference does not matter.
    await answered();
    card.rates = [{ from: 'USD', to: 'USD', rate: 0.979 }];
    setFee(22.05);
    await page.clock.fastForward(61_000);
    await answered();
    card.isDepositAllowed = false;
    backend.fail(DEPOSIT, 'refusal');
    await button(page, 'Complete').click();
    await button(page, 'Return to deposit methods').click();
    await page.getByRole('radio', { name: 'Praxis Cashier' }).waitFor();
    await gone(page.getByRole('radio', { name: 'Bank card' }));
  },
);

journey(
  'a withdrawal to a new bank account needs a bank statement and the right code',
  { as: VERA, given: (world) => Object.assign(main(world), { bonuses: [BONUS] }) },
  async ({ page, world, backend, device }) => {
    // The code of a withdrawal that the user has given up does not count for another method.
    await begin(page, 'withdrawal', wallet(world), 'Skrill', '100');
    await button(page, 'Summary').click();
    await button(page, 'Complete').click();
    // The phone's clock was fast and is corrected.
    await page.clock.setSystemTime(Date.now() - 120_000);
    await button(page, 'Request code').click();
    await field(page, 'Enter Code, 1/6').waitFor();
    await device((phone) => phone.back());
    await gone(field(page, 'Enter Code, 1/6'));

    // The limits are in dollars, and this account is in cents.
    await begin(page, 'withdrawal', accountOf(world.person(VERA), 102), 'EzyWay', '20000');
    await sees(page, /^25,013\.00 USC/);

    await begin(page, 'withdrawal', main(world), 'EzyWay', '1000.10');
    await field(page, 'Bank account number').fill('00123');
    await button(page, 'Summary').click();
    await sees(page, 'Upload a document to verify your bank account number');
    const picker = await openPicker(button(page, /Click to upload/));
    // The photo is not lost if its field disappears while it is on its way.
    await field(page, 'Amount to withdraw').fill('');
    await gone(button(page, /Click to upload/));
    await field(page, 'Amount to withdraw').fill('1000.10');
    await button(page, 'Summary').and(page.locator('[aria-busy=true]')).waitFor();
    await picker.setFiles({
      name: PHOTO.name,
      mimeType: PHOTO.type,
      buffer: Buffer.from(PHOTO.data, 'base64'),
    });
    await sees(page, 'proof.png');
    await button(page, 'Summary').click();
    await button(page, 'Confirm withdrawal').click();
    await button(page, 'Complete').click({ trial: true });
    for (const amount of ['1,000.10 USD', '0.00 MYR', '4,500.45 MYR']) await sees(page, amount);

    await button(page, 'Complete').click();
    await button(page, 'Request code').click();
    await field(page, 'Enter Code, 1/6').waitFor();
    await field(page, 'Enter Code, 1/6').fill(mailedCode(world) === '000000' ? '000001' : '000000');
    await button(page, 'Verify').click();
    await sees(page, 'Incorrect OTP code');
    await device((phone) => phone.back());
    await gone(field(page, 'Enter Code, 1/6'));
    await button(page, 'Complete').click();
    await field(page, 'Enter Code, 1/6').fill(mailedCode(world));

    // The user has looked for the mail for more than ten minutes. The summary is too old, but no entry is lost.
    const mend = backend.fail('user.psp.getAll', 'lost');
    await page.clock.setSystemTime(Date.now() + 601_000);
    await device((phone) => [phone.background(), phone.foreground()]);
    await button(page, 'Retry').click({ trial: true });
    mend();
    await button(page, 'Retry').click();
    await button(page, 'Verify').click();
    await sees(page, /^Fees, rates or other details/);
    await sees(page, 'proof.png');
    await button(page, 'Summary').click();
    await button(page, 'Confirm withdrawal').click();
    await button(page, 'Complete').click();
    await field(page, 'Enter Code, 1/6').fill(mailedCode(world));
    await pressTwice(button(page, 'Verify'));
    await sees(page, 'You have successfully withdrawn money from your account!');

    const sent = backend.requests('user.funds.fromMetaToPsp');
    expect([sent.length, world.mails.length, main(world).balance]).toEqual([2, 2, 11480.27]);
    expect(sent[1]?.body).toEqual({
      amountFrom: 1000.1,
      pspCurrency: 'MYR',
      disconnectInvestorIfNeeded: true,
      withdrawalApprovalDocument: { data: DOT, fileName: 'proof.png', type: 'image/png' },
      extra: { bankAccountNumber: '00123' },
      otpPin: mailedCode(world),
      otpId: expect.any(Number),
      otpSecret: expect.any(String),
    });

    // The withdrawal has lowered the limit. The account number is saved now and needs no bank statement.
    await button(page, 'Return to withdrawal methods').click();
    await sees(page, 'Up to $ 8,999.90');
    await page.getByRole('radio', { name: 'EzyWay' }).click();
    await button(page, 'Next').click();
    await field(page, 'Amount to withdraw').fill('1000');
    await sees(page, 'Bank Account Statement');
    await button(page, 'Select from saved ones').click();
    await button(page, '00123').click();
    await page.getByText('Bank Account Statement').waitFor({ state: 'hidden' });
  },
);

journey(
  'a pending deposit locks the stepper, and its outcome is shown although the user has left',
  { as: VERA },
  async ({ page, world, backend }) => {
    const release = backend.hold('user.funds.fromPspToWallet');
    await begin(page, 'deposit', wallet(world), 'Skrill', '100');
    await button(page, 'Summary').click();
    await button(page, 'Complete').click();
    await backend.received('user.funds.fromPspToWallet');
    await button(page, 'Specify the amount').and(page.locator('[aria-disabled=true]')).waitFor();
    await button(page, /Back/).click();
    await page.getByText('Will be deposited').first().waitFor({ state: 'hidden' });
    release();
    await sees(page, 'Transfer successfully created!');
    world.passTime();
    expect(wallet(world).balance).toBe(1949.45);
  },
);

journey(
  'a deposit whose response arrives while another screen is open cannot be sent again',
  { as: VERA },
  async ({ page, world, backend, open }) => {
    const release = backend.hold('user.funds.fromPspToWallet');
    await begin(page, 'deposit', wallet(world), 'Bank card', '100');
    await button(page, 'Summary').click();
    await button(page, 'Complete').click();
    await backend.received('user.funds.fromPspToWallet');
    await open(MainStackScreens.PaymentHistory);
    await sees(page, 'Payment History');
    release();
    await sees(page, '+ $98.40');
    expect(await page.locator('iframe').count()).toBe(0);
    await button(page, /Back/).click();
    await page.frameLocator('iframe').getByRole('link', { name: 'Cancel' }).dispatchEvent('click');
    await sees(page, 'Payment History');
    expect(wallet(world).balance).toBe(1840.55);
  },
);

journey(
  'a deposit whose response is lost is not sent again, and a message refers to the payment history',
  { as: VERA },
  async ({ page, world, backend, device, open }) => {
    await open(MainStackScreens.AccountOverview, { unit: wallet(world) });
    await page.getByText('Withdrawal', { exact: true }).nth(1).waitFor();
    await button(page, 'All').click();
    await page.locator('[aria-selected][aria-label=Transfer]').click();
    await gone(page.getByText('Withdrawal', { exact: true }).nth(1));

    backend.fail('user.funds.fromPspToWallet', 'lostAnswer');
    await begin(page, 'deposit', wallet(world), 'Skrill', '100');
    await button(page, 'Summary').click();
    await button(page, 'Complete').click();
    await sees(page, 'Error while deposit operation. Please try again.');
    await sees(page, CHECK_HISTORY);
    expect(backend.requests('user.funds.fromPspToWallet')).toHaveLength(1);
    // The payment history must show the deposit, so the filter that was selected above has been reset.
    await device((phone) => phone.back());
    await sees(page, '+ $108.90');
  },
);

journey(
  'a method that goes into maintenance blocks the payment at the summary',
  { as: VERA },
  async ({ page, world, device, answered }) => {
    await begin(page, 'deposit', wallet(world), 'Skrill', '100');
    await button(page, 'Summary').click();
    await button(page, 'Complete').click({ trial: true });
    await answered();
    const [deposits, withdrawals] = [{ isMaintenanceMode: true }, { isMaintenanceMode: false }];
    methodOf(world, 'SkrillPaysafe').maintenanceInfo = { deposits, withdrawals };
    await device((phone) => [phone.background(), phone.foreground()]);
    // Beside the button, because the content can be long.
    await button(page, 'Complete').locator('xpath=..').getByText('Maintenance Work:').waitFor();
    await eventually(() => button(page, 'Complete').isDisabled()).toEqual(true);
  },
);

journey(
  'a payment is not made through a method that has left the list',
  { as: VERA },
  async ({ page, world, backend, device, answered }) => {
    await begin(page, 'deposit', wallet(world), 'Skrill', '100');
    await button(page, 'Summary').click();
    await button(page, 'Complete').click({ trial: true });
    await answered();
    backend.answer('user.psp.getAll', [methodOf(world, 'TopPay')]);
    await page.clock.setSystemTime(Date.now() + 120_000);
    await device((phone) => [phone.background(), phone.foreground()]);
    await answered();
    await button(page, 'Complete').click();
    await sees(page, /^Fees, rates or other details/);
    expect(backend.requests('user.funds.fromPspToWallet')).toEqual([]);
  },
);

journey(
  'a deposit through a local depositor uses their rate, and they receive the proof of payment',
  { as: VERA },
  async ({ page, world, backend, device, open, answered }) => {
    const choose = async () => {
      await button(page, /^Choose Local Depositor/).click();
      await button(page, 'Amara Exchange').click();
    };
    await begin(page, 'deposit', wallet(world), 'Local depositor', '160000');
    await field(page, 'Bank account number').fill('0123');
    await choose();
    await button(page, 'Summary').click({ trial: true });
    await field(page, 'Amount to deposit').fill('1600000');
    await eventually(() => button(page, 'Summary').isDisabled()).toEqual(true);
    await sees(page, 'Depositor Name field is required');
    await field(page, 'Amount to deposit').fill('160000.125');
    await choose();
    await button(page, 'Summary').click();
    await sees(page, '102.40 USD');
    await sees(page, '160,000.125 NGN');

    await answered();
    const listAgain = backend.answer('user.psp.getSingle', {
      ...methodOf(world, 'LocalPsp'),
      params: { names: [] },
    });
    await page.clock.setSystemTime(Date.now() + 120_000);
    await device((phone) => [phone.background(), phone.foreground()]);
    await answered();
    await button(page, 'Complete').click();
    await sees(page, 'Depositor Name field is required');
    await answered();
    listAgain();
    await page.clock.setSystemTime(Date.now() + 240_000);
    await device((phone) => [phone.background(), phone.foreground()]);
    await choose();
    await button(page, 'Summary').click();
    // The depositor has moved to another bank. The user pays from bank to bank, so only the latest details may be shown.
    backend.answer('user.psp.getSingle', onlyAmaraAt(world, 'New Harbour Bank'));
    backend.answer('user.ld.payment.confirmation.canCreate', false);
    const refuseProof = backend.hold('user.ld.payment.confirmation.canCreate');
    await button(page, 'Complete').click();
    await sees(page, 'within the hour');
    await sees(page, 'New Harbour Bank');
    await sees(page, '160,000.125 NGN');
    await sees(page, 'Attach payment confirmation');
    refuseProof();
    await gone(button(page, /Attach payment confirmation/));
    // The depositor has enough to do now, while the user is in the app of their bank.
    backend.answer('user.psp.getSingle', { ...methodOf(world, 'LocalPsp'), params: { names: [] } });
    const asked = backend.requests('user.psp.getSingle').length;
    await page.clock.setSystemTime(Date.now() + 180_000);
    await device((phone) => [phone.background(), phone.foreground()]);
    await backend.received('user.psp.getSingle', asked + 1);
    await answered();
    await sees(page, 'New Harbour Bank');

    await open(MainStackScreens.PaymentHistory);
    await page.getByText('+ $102.40').filter({ visible: true }).click();
    await sees(page, 'amara@depositors.example');
    await device((phone, photo) => phone.pick({ ...photo, size: 5_242_881 }), PHOTO);
    await button(page, /Attach payment confirmation/).click();
    await sees(page, 'Maximum document size is 1290x2800px, 5MB');
    await device((phone, photo) => phone.pick(photo), PHOTO);
    await button(page, /Attach payment confirmation/).click();
    await button(page, 'Payment confirmation').click();
    await button(page, 'Send').waitFor({ state: 'hidden' });
    await device((phone) => phone.back());
    const mend = backend.fail('user.ld.payment.confirmation.create', 'lost');
    await button(page, 'Send').click();
    await sees(page, /Unexpected error/);
    mend();
    await button(page, 'Send').click();
    await sees(page, 'Sent');
    world.passTime();
    expect(wallet(world).balance).toBe(1942.95);
  },
);

journey(
  "a warning that is confirmed when the app returns sends nothing until a depositor's new rate has been seen",
  {
    as: VERA,
    given: (world) => Object.assign(main(world), { contest: contest({ depositForbidden: true }) }),
  },
  async ({ page, world, backend, device }) => {
    await begin(page, 'deposit', main(world), 'Local depositor', '160000');
    await field(page, 'Bank account number').fill('0123');
    await button(page, /^Choose Local Depositor/).click();
    await button(page, 'Amara Exchange').click();
    await button(page, 'Summary').click();
    await sees(page, '102.40 USD');
    await button(page, 'Complete').click();
    await button(page, 'Confirm Deposit').click({ trial: true });

    const amara = {
      fullName: 'Amara Okafor',
      ...depositorOf('amara'),
      rates: [{ from: 'NGN', to: 'USD', rate: 0.0003 }],
    };
    backend.answer('user.psp.getSingle', {
      ...methodOf(world, 'LocalPsp'),
      params: { names: ['amara'], nameToInfo: { amara } },
    });
    const release = backend.hold('user.psp.getSingle');
    await page.clock.setSystemTime(Date.now() + 180_000);
    await device((phone) => [phone.background(), phone.foreground()]);
    await button(page, 'Confirm Deposit').click();
    await gone(button(page, 'Confirm Deposit'));
    release();
    await button(page, 'Complete').click();
    await sees(page, /^Fees, rates or other details/);
    await sees(page, '48.00 USD');
    expect(await field(page, 'Bank account number').inputValue()).toBe('0123');
    expect(backend.requests('user.funds.fromPspToMeta')).toEqual([]);
  },
);

journey(
  'a withdrawal does not go to a bank that the local depositor no longer serves',
  { as: VERA },
  async ({ page, world, backend, device, answered }) => {
    await begin(page, 'withdrawal', wallet(world), 'Local depositor', '50');
    await button(page, /^Choose Local Depositor/).click();
    await button(page, 'Amara Exchange').click();
    await button(page, /^Bank name/).click();
    await button(page, 'Union Savings').click();
    await field(page, 'Bank account number').fill('0123');
    await button(page, 'Summary').click();
    await button(page, 'Complete').click({ trial: true });

    await answered();
    backend.answer('user.psp.getSingle', onlyAmaraAt(world, 'Harbour Bank'));
    await page.clock.setSystemTime(Date.now() + 120_000);
    await device((phone) => [phone.background(), phone.foreground()]);
    await answered();
    await button(page, 'Complete').click();
    await sees(page, 'Bank name field is required');

    await button(page, /^Bank name/).click();
    await button(page, 'Harbour Bank').click();
    await button(page, 'Summary').click();
    await button(page, 'Complete').click();
    await button(page, 'Request code').click();
    await field(page, 'Enter Code, 1/6').waitFor();
    await field(page, 'Enter Code, 1/6').fill(mailedCode(world));
    await button(page, 'Verify').click();
    await button(page, 'Copy info').waitFor();
    // The depositor pays out the amount that the user names to them, which is the same as the total.
    const amounts = await shown(page, / NGN$/).allTextContents();
    expect(new Set(amounts)).toEqual(new Set(['77,500.00 NGN']));
  },
);

journey(
  'a transfer is made only after its warnings are confirmed and the investor check has succeeded',
  {
    as: VERA,
    given: (world) => {
      Object.assign(main(world), { type: 'Investor', contest: contest({ withdrawalForbidden: true }) });
      accountOf(world.person(VERA), 102).contest = contest({ depositForbidden: true });
    },
  },
  async ({ page, world, backend, device, open }) => {
    const TEST = 'user.funds.canWithdrawMoneyWithoutCtInvestorDisconnect';
    await open(MainStackScreens.InternalTransfer, { unit: main(world) });
    await button(page, 'To, Select').click();
    await page.getByText('4100102').filter({ visible: true }).last().click();
    await field(page, 'Amount').fill('5.10');
    await sees(page, 'USC 510.00');

    // A warning that was confirmed before the accounts were changed does not count.
    await button(page, 'Transfer').click();
    await button(page, 'Confirm Withdrawal').click();
    await button(page, 'Confirm Deposit').click({ trial: true });
    await button(page, 'Cancel').click();
    await gone(button(page, 'Confirm Deposit'));
    for (const _ of ['there', 'back']) await button(page, 'Swap source and target').click();

    const mend = backend.fail(TEST, 'refusal');
    await tapOn(button(page, 'Transfer'));
    await tapOn(button(page, 'Confirm Withdrawal'));
    await button(page, 'Confirm Deposit').click({ trial: true });
    // The app returns after an hour. Nothing is sent until the user has seen the latest rate.
    const release = backend.hold('user.psp.getConversionRates');
    await page.clock.setSystemTime(Date.now() + 3_600_000);
    await device((phone) => [phone.background(), phone.foreground()]);
    await button(page, 'Confirm Deposit').click();
    await gone(button(page, 'Confirm Deposit'));
    release();
    await button(page, 'Transfer').click();
    await backend.received(TEST);
    mend();
    backend.answer(TEST, false);
    await button(page, 'Transfer').click();
    await sees(page, /Main \(5100101\)/);
    expect(backend.requests('user.funds.fromMetaToMeta')).toEqual([]);
    expect(backend.requests(TEST)).toHaveLength(2);
    await pressTwice(button(page, 'Accept'));

    await sees(page, 'Money transferred successfully');
    await sees(page, '25,523.00 USC');
    expect(backend.requests('user.funds.fromMetaToMeta')).toEqual([
      {
        params: { fromId: '101', toId: '102' },
        body: { disconnectCtInvestorIfNeeded: true, amountFrom: 5.1 },
      },
    ]);
    await eventually(async () => [main(world).balance, await field(page, 'Amount').inputValue()]).toEqual([
      12475.27,
      '',
    ]);
  },
);

journey(
  'a payment cannot be edited while it is checked, and is not made if it needs consent after the user has left',
  {
    as: VERA,
    given: (world) => setFigures(Object.assign(main(world), { type: 'Investor' }), { currency: 'EUR' }),
  },
  async ({ page, world, backend, answered, open }) => {
    const [TEST, TRANSFER] = [
      'user.funds.canWithdrawMoneyWithoutCtInvestorDisconnect',
      'user.funds.fromMetaToMeta',
    ] as const;
    let release = backend.hold(TEST);
    await begin(page, 'withdrawal', main(world), 'EzyWay', '100');
    await field(page, 'Bank account number').fill('00123');
    await button(page, 'Summary').click();
    expect((await backend.received(TEST)).params).toEqual({ metaAccountId: '101', amountInUsd: '110' });
    await eventually(async () => [
      await field(page, 'Amount to withdraw').isEditable(),
      await field(page, 'Bank account number').isEditable(),
    ]).toEqual([false, false]);
    release();
    await sees(page, '00123');

    // A transfer is converted by the backend, so it does not need the app's rates.
    backend.answer('user.psp.getConversionRates', { rates: {} });
    for (const [ordinal, staysConnected] of [true, false].entries()) {
      backend.answer(TEST, staysConnected);
      release = backend.hold(TEST);
      await open(MainStackScreens.InternalTransfer, { unit: main(world) });
      await button(page, 'To, Select').click();
      await page.getByText('4100102').filter({ visible: true }).last().click();
      await answered();
      expect(await button(page, 'Retry').count()).toBe(0);
      await field(page, 'Amount').fill('5');
      await button(page, 'Transfer').click();
      await backend.received(TEST, ordinal + 2);
      await button(page, 'Back').click();
      release();
      await sees(page, staysConnected ? 'Money transferred successfully' : /^The transfer was not made/);
    }
    await answered();
    expect(backend.requests(TRANSFER)).toHaveLength(1);
  },
);

journey(
  'a withdrawal that would meanwhile end an investment is only sent once the user has accepted that',
  { as: VERA, given: (world) => Object.assign(main(world), { type: 'Investor', bonuses: [BONUS] }) },
  async ({ page, world, backend }) => {
    const TEST = 'user.funds.canWithdrawMoneyWithoutCtInvestorDisconnect';
    const verify = async () => {
      await field(page, 'Enter Code, 1/6').fill(mailedCode(world));
      await button(page, 'Verify').click();
    };
    await begin(page, 'withdrawal', main(world), 'Skrill', '100');
    await sees(page, '1.00 EUR');
    await button(page, 'Summary').click();
    await button(page, 'Confirm withdrawal').click();
    await button(page, 'Complete').click();
    await sees(page, '1.00 EUR');
    await button(page, 'Request code').click();
    await field(page, 'Enter Code, 1/6').waitFor();

    const mend = backend.fail(TEST, 'lost');
    await verify();
    await sees(page, /Unexpected error/);
    mend();
    // The strategy has closed a trade at a loss.
    backend.answer(TEST, false);
    await button(page, 'Verify').click();
    await sees(page, /^Fees, rates or other details/);
    await button(page, 'Summary').click();
    await button(page, 'Accept').click();
    expect(backend.requests('user.funds.fromMetaToPsp')).toEqual([]);
    await button(page, 'Complete').click();
    await verify();
    await sees(page, 'You have successfully withdrawn money from your account!');
    expect(backend.requests(TEST).map(({ params }) => params.amountInUsd)).toEqual(Array(4).fill('100'));
    expect(world.mails).toHaveLength(1);
  },
);

journey(
  'after a refused withdrawal, the next attempt tells the user that the broker has asked for documents',
  { as: VERA, given: (world) => listFirst(world, 'Payport') },
  async ({ page, world, backend, answered }) => {
    const INITIATE = 'user.psp.payport.initiateWalletWithdrawal';
    const { user } = world.person(VERA);
    const refused = async () => {
      await answered();
      await button(page, /^(Complete|Return to withdrawal methods)$/).click();
      await sees(page, 'Please complete Additional KYC first');
      await closeToast(page);
    };

    // With Payport the user stays on the summary after a refusal.
    backend.fail(INITIATE, 'refusal');
    await begin(page, 'withdrawal', wallet(world), 'Payport', '100');
    await field(page, 'Phone number').fill('0123456789');
    await button(page, 'Summary').click();
    await button(page, 'Complete').click({ trial: true });
    await answered();
    user.additionalStatus = 'notVerified';
    await button(page, 'Complete').click();
    await sees(page, 'The backend says no');
    await refused();
    expect(backend.requests(INITIATE)).toHaveLength(1);
    await answered();
    user.additionalStatus = 'verified';
    await refused();
    await answered();

    backend.fail('user.funds.fromMetaToPsp', 'refusal');
    await begin(page, 'withdrawal', main(world), 'Skrill', '100');
    await button(page, 'Summary').click();
    await button(page, 'Complete').click();
    await button(page, 'Request code').click();
    await field(page, 'Enter Code, 1/6').waitFor();
    await field(page, 'Enter Code, 1/6').fill(mailedCode(world));
    await answered();
    user.additionalStatus = 'notVerified';
    await button(page, 'Verify').click();
    await sees(page, 'Error while withdrawal operation. Please try again.');
    await refused();
    await gone(button(page, 'Return to withdrawal methods'));
  },
);

journey(
  'a user without the right to deposit is refused on every way to a payment',
  { as: VERA, given: (world) => Object.assign(world.person(VERA).rights, { canDeposit: false }) },
  async ({ page, world, backend, open, answered }) => {
    const refused = async () => {
      await sees(page, 'Deposits are currently disabled');
      await closeToast(page);
    };
    await open(MainStackScreens.BonusDetails, { bonus: { status: 'active', bonusProgram: EURO } });
    await button(page, 'Get bonus').click();
    await refused();
    await button(page, 'Back').click();
    await on(page).enter();
    await button(page, /Steady Harbour/).click();
    await openConnectSheet(page);
    await button(page, 'Connect').click();
    await refused();
    await open(MainStackScreens.Payment, { type: 'deposit', unit: main(world), navigatedFrom: 'account' });
    await refused();
    await answered();
    expect(await page.getByRole('heading', { name: 'Deposit' }).count()).toBe(0);
    expect(backend.requests('user.bonus.createAccountForTransactionBonus')).toEqual([]);

    // A refusal refetches the rights, so the user can deposit once the broker has allowed it.
    world.person(VERA).rights.canDeposit = true;
    await button(page, 'Connect').click();
    await refused();
    await answered();
    await button(page, 'Connect').click();
    await page.getByRole('heading', { name: 'Deposit to strategy' }).waitFor();
  },
);

let releaseRights: () => void;

journey(
  'the deposit link waits until the rights have loaded, and selects the first real account',
  {
    as: VERA,
    given: (_, backend) => {
      releaseRights = backend.hold('user.rights.get');
    },
  },
  async ({ page, device }) => {
    await device((phone) => phone.link('brimora://payments/deposit/deeplink'));
    await page.getByRole('heading', { name: 'Deposit' }).waitFor();
    releaseRights();
    await page.getByRole('radio', { name: 'Bank card' }).click();
    await button(page, 'Next').click();
    await sees(page, '12,480.37 USD');
  },
);

journey(
  'a payment that is opened before the rights have loaded waits for them, unless the user goes back',
  {
    as: VERA,
    given: (world, backend) => {
      world.person(VERA).rights.canDeposit = false;
      releaseRights = backend.hold('user.rights.get');
    },
  },
  async ({ page }) => {
    const withdraw = async () => {
      await button(page, 'Your Account').first().click();
      await button(page, 'Withdraw').click();
      await page.getByRole('heading', { name: 'Withdrawal' }).waitFor();
    };
    await withdraw();
    await button(page, 'Back').click();
    await button(page, 'Deposit').first().click();
    await page.getByRole('heading', { name: 'Deposit' }).waitFor();
    expect(await page.getByText('Deposits are currently disabled').count()).toBe(0);
    releaseRights();
    await sees(page, 'Deposits are currently disabled');
    await page.getByRole('heading', { name: 'Deposit' }).waitFor({ state: 'hidden' });
    await withdraw();
    await page.getByRole('radio', { name: 'Bank card' }).waitFor();
  },
);

journey('the deposit link tells the user why they cannot deposit', { as: NICO }, async ({ page, device }) => {
  await device((phone) => phone.link('brimora://payments/deposit/deeplink'));
  await sees(page, 'You need to complete your verification first');
  await page.getByRole('heading', { name: 'Deposit' }).waitFor({ state: 'hidden' });
});

journey(
  'while the connection is lost after a transfer, neither the history nor the balances say that nothing has happened',
  { as: VERA },
  async ({ page, world, backend, open, answered }) => {
    await page.getByRole('tab', { name: 'Funds' }).click();
    await sees(page, 'ID: 900460');
    await open(MainStackScreens.InternalTransfer, { unit: main(world) });
    await button(page, 'To, Select').click();
    await page.getByText('4100102').filter({ visible: true }).last().click();
    await field(page, 'Amount').fill('5');
    await answered();
    backend.fail('user.funds.fromMetaToMeta', 'lostAnswer');
    const reads = [
      'user.funds.trans.getRange',
      'user.meta.account.getAll',
      'user.wallet.getAll',
      'user.psp.getConversionRates',
    ] as const;
    const reconnect = reads.map((name) => backend.fail(name, 'lost'));
    await button(page, 'Transfer').click();
    await sees(page, /look at your payment history/);
    const retry = page.getByRole('button', { name: 'Retry' }).filter({ visible: true });
    await sees(page, /^This may be out of date/);
    // Above the balances, but not for the rate, because the next transfer has no source yet.
    expect(await retry.count()).toBe(1);

    await button(page, 'Back').click();
    // Above the balances, and in place of the payments.
    await eventually(() => retry.count()).toEqual(2);
    expect(await page.getByText('ID: 900460').count()).toBe(0);

    for (const mend of reconnect) mend();
    await sees(page, 'USC 500.00');
    await eventually(() => retry.count()).toEqual(0);
  },
);

journey(
  'a user who has paid in another app and returns without a connection does not see the payments from before',
  { as: VERA },
  async ({ page, world, backend, device, open, answered }) => {
    const retry = page.getByRole('button', { name: 'Retry' }).filter({ visible: true });
    await open(MainStackScreens.AccountOverview, { unit: wallet(world) });
    await sees(page, 'ID: 900460');
    const pay = async (method: string) => {
      await begin(page, 'deposit', wallet(world), method, '5000');
      await button(page, 'Summary').click();
      await button(page, 'Complete').click();
    };
    const comeBack = async () => {
      await answered();
      const reconnect = backend.fail('user.funds.trans.getRange', 'lost');
      await device((phone) => [phone.background(), phone.foreground()]);
      await device((phone) => phone.back());
      await retry.first().waitFor();
      expect(await page.getByText('ID: 900460').count()).toBe(0);
      reconnect();
      await sees(page, 'ID: 900460');
    };

    await pay('One2Pay');
    await button(page, 'Return to deposit methods').waitFor();
    // Above the instructions the rows stay, because the user may be picking a proof there.
    await open(MainStackScreens.AccountOverview, { unit: wallet(world) });
    await sees(page, 'ID: 900460');
    await answered();
    const reconnect = backend.fail('user.funds.trans.getRange', 'lost');
    await device((phone) => [phone.background(), phone.foreground()]);
    await sees(page, /^This may be out of date/);
    await sees(page, 'ID: 900460');
    reconnect();
    await device((phone) => phone.back());
    await comeBack();

    backend.answer('user.funds.fromPspToWallet', { url: 'bank://pay' });
    await pay('Payport');
    await eventually(() => device(({ opened }) => opened)).toEqual(['bank://pay']);
    await button(page, 'Next').waitFor();
    await comeBack();
  },
);
