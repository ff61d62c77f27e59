import type { Page } from 'playwright-core';
import type { CtStrategy } from '@/api';
import type { PaymentRouteParams } from '@/core/navigation/params';
import { MainStackScreens } from '@/core/navigation/routes';
import { PARTNER_CODE, STRATEGY_PASSWORD } from '../../preview/backend/areas/copy-trading';
import { listFirst } from '../../preview/backend/areas/payments/movements';
import { KOFI, PROVIDER_CODE, ZURI } from '../../preview/backend/areas/payments/providers';
import { walletOf } from '../../preview/backend/people';
import type { World } from '../../preview/backend/world';
import { journey } from '../journey';
import { button, field, sees } from '../paymentSteps';
import { closeToast, eventually, openRoute, pressTwice } from '../steps';

const frame = (page: Page) => page.frameLocator('iframe');

const DEPOSIT = 'user.funds.fromPspToWallet';
const CREATED = 'Transfer successfully created!';
const wallet = (world: World, email: string) => walletOf(world.person(email));

const openDeposit = (page: Page, params: Partial<PaymentRouteParams>) =>
  openRoute(page, MainStackScreens.Payment, { type: 'deposit', navigatedFrom: 'account', ...params });

async function choose(page: Page, method: string, amount?: string) {
  await page.getByRole('radio', { name: method }).click();
  await button(page, 'Next').click();
  if (amount) await field(page, 'Amount to deposit').fill(amount);
}

async function pick(page: Page, label: string, option: string) {
  await button(page, new RegExp(`^${label}, `)).click();
  await button(page, option).click();
  await button(page, `${label}, ${option}`).waitFor();
}

async function complete(page: Page) {
  await button(page, 'Summary').click();
  await button(page, 'Complete').click();
}

journey(
  'a KoraPay deposit is sent once, and confirmed with a code and then an STK prompt',
  {
    as: KOFI,
    given: (world) => listFirst(world, 'KoraPayV2GhanaMobileMoney'),
    context: { reducedMotion: 'reduce' },
  },
  async ({ page, world, backend, device }) => {
    const [OTP, PROMPT, RESEND] = [
      'user.psp.korapay.provideOtp',
      'user.psp.korapay.confirmStkPrompt',
      'user.psp.korapay.resendAuthToken',
    ] as const;
    await page.clock.install();
    await openDeposit(page, { unit: wallet(world, KOFI) });
    await choose(page, 'KoraPay V2 Ghana', '1500');
    await field(page, 'Phone number').fill('233231234567');
    await button(page, 'Summary').click();
    await button(page, 'Specify the amount').click();
    backend.fail(DEPOSIT, 'refusal', { once: true });
    await complete(page);
    await backend.received(DEPOSIT);
    const release = backend.hold(DEPOSIT);
    await pressTwice(button(page, 'Complete'));
    await backend.received(DEPOSIT, 2);
    // The user leaves while the request is pending, and comes back. The wizard shows the same payment, and its code
    // can be entered.
    await button(page, 'Back').click();
    await openDeposit(page, { unit: wallet(world, KOFI) });
    release();

    await field(page, 'Enter Code, 1/6').and(page.locator(':focus')).fill('654321');
    await button(page, 'Verify').click();
    await sees(page, 'The code is wrong');
    await eventually(() => field(page, 'Enter Code, 6/6').inputValue()).toEqual('1');
    // `fastForward` calls an interval only once, however far it moves the clock, so the countdown needs one call per
    // second.
    const resend = button(page, 'Resend').and(page.locator(':enabled'));
    for (let turn = 0; turn < 600 && !(await resend.count()); turn++) await page.clock.fastForward(1000);
    await resend.click();
    await sees(page, 'STK prompt resent');
    await eventually(async () => [
      await field(page, 'Enter Code, 1/6').inputValue(),
      await button(page, 'Verify').isDisabled(),
    ]).toEqual(['', true]);

    const closeDuringCheck = async (code: string) => {
      const releaseCheck = backend.hold(OTP);
      const before = backend.requests(OTP).length;
      await field(page, 'Enter Code, 1/6').fill(code);
      await pressTwice(button(page, 'Verify'));
      await backend.received(OTP, before + 1);
      await device((phone) => phone.back());
      await button(page, 'Verify').waitFor({ state: 'detached' });
      return releaseCheck;
    };
    const leaveDuringCheck = async (code: string) => {
      const releaseCheck = await closeDuringCheck(code);
      await button(page, 'Back').click();
      await openDeposit(page, { unit: wallet(world, KOFI) });
      releaseCheck();
    };
    const releaseClosed = await closeDuringCheck('000000');
    releaseClosed();
    await field(page, 'Enter Code, 1/6').and(page.locator(':focus')).waitFor();
    await leaveDuringCheck('111111');
    await sees(page, 'The code is wrong');
    await field(page, 'Enter Code, 1/6').and(page.locator(':focus')).waitFor();
    backend.fail(OTP, 'lost', { once: true });
    await leaveDuringCheck('222222');
    await sees(page, /look at your payment history/);
    await field(page, 'Enter Code, 1/6').and(page.locator(':focus')).waitFor();

    // The deposit exists already, so it is confirmed even after the time for which a summary may stand.
    await page.clock.fastForward(601_000);
    backend.answer(OTP, { stkPromtAuthRequired: true });
    await leaveDuringCheck(PROVIDER_CODE);
    await button(page, 'Resend STK prompt').click();
    await button(page, 'I have already entered my PIN').click();
    await sees(page, CREATED);
    await button(page, 'Return to deposit methods').click();

    const { transId } = (await backend.received(OTP)).params;
    await eventually(() =>
      [OTP, RESEND, PROMPT].flatMap((name) => backend.requests(name).map(({ params }) => params)),
    ).toEqual([
      { transId, otpCode: '654321' },
      { transId, otpCode: '000000' },
      { transId, otpCode: '111111' },
      { transId, otpCode: '222222' },
      { transId, otpCode: PROVIDER_CODE },
      { transId, authType: 'otp' },
      { transId, authType: 'stK_PROMPT' },
      { transId },
    ]);
    expect([backend.requests(DEPOSIT).length, wallet(world, KOFI).balance]).toEqual([2, 1100]);
    expect(await device(({ errors }) => JSON.stringify(errors))).not.toContain('654321');
  },
);

journey(
  'a deposit into a strategy sends the risk, password and partner code, and the way back leads to the investment',
  { as: ZURI, given: (world) => listFirst(world, 'KoraPayV2KenyaMobileMoney', 'LomaThailand') },
  async ({ page, world, backend, address }) => {
    const INVEST = 'user.funds.fromPspToInvestor';
    const rating = await page.request.post(`${address}/api.user.ct.rating.getRange?skip=0&take=50`, {
      headers: { 'fx-token': [...world.sessions.keys()].join() },
      data: { conditions: { name: 'Gold Vault' }, orderBy: 'cache.rating', direction: 'asc' },
    });
    const { items }: { items: CtStrategy[] } = await rating.json();
    await openDeposit(page, {
      unit: items[0],
      strategyRisk: 2,
      strategyPassword: STRATEGY_PASSWORD,
      partnerCode: PARTNER_CODE,
    });

    await choose(page, 'KoraPay V2 Kenya', '130000');
    await eventually(() => field(page, 'Phone number').isEditable()).toEqual(false);
    backend.answer(INVEST, { id: 1, stkPromtAuthRequired: true }, { once: true });
    await complete(page);
    await button(page, 'Cancel Payment').click();
    await button(page, 'Select deposit method').click();

    await choose(page, 'Loma Thailand', '35000');
    await button(page, 'Select from saved ones').click();
    await button(page, /0123456789/).click();
    await complete(page);
    await backend.received(INVEST, 2);

    const connection = { coefficient: 2, password: STRATEGY_PASSWORD, partnerCode: PARTNER_CODE };
    expect(backend.requests(INVEST).map(({ body }) => body.extra)).toEqual([
      connection,
      expect.objectContaining({ ...connection, bankId: '2', bankAccountNumber: '0123456789' }),
    ]);
    await frame(page).getByRole('link', { name: 'Pay' }).dispatchEvent('click');
    await sees(page, 'Gold Vault');
  },
);

journey(
  "Korapay's page gets the phone number of the profile, and More's page on our own backend stays open",
  { as: ZURI, given: (world) => listFirst(world, 'KorapayKenyaMobileMoney', 'MoreMexico') },
  async ({ page, world, device }) => {
    await openDeposit(page, { unit: wallet(world, ZURI) });
    await choose(page, 'Korapay Kenya', '13000');
    await complete(page);
    const number = frame(page).locator('input[readonly]');
    await eventually(() => number.inputValue()).toEqual('712123456');

    // The user may have paid before the page failed.
    await device((phone) => phone.page?.fail());
    await sees(page, /look at your payment history before you try again/);
    await closeToast(page);
    await choose(page, 'More Mexico', '2000');
    await complete(page);
    await frame(page)
      .getByText(/\+key\/1=$/)
      .waitFor();
    await frame(page).getByRole('link', { name: 'Pay' }).dispatchEvent('click');
    await sees(page, 'Payment History');
    expect(wallet(world, ZURI).balance).toBe(1100);
  },
);

journey(
  "Centaurum's payment instructions are requested at most eight times, and not after the user has left",
  { as: KOFI, given: (world) => listFirst(world, 'CentaurumEgyptFawry') },
  async ({ page, world, backend }) => {
    const ASK = 'user.psp.centaurum.getPaymentInstructions';
    const asked = () => backend.requests(ASK).map(({ params }) => params.transId);
    await page.clock.install();
    await openDeposit(page, { unit: wallet(world, KOFI) });
    await choose(page, 'Centaurum Fawry', '5000');
    await complete(page);
    await frame(page).getByRole('link', { name: 'Pay' }).waitFor();
    await button(page, /Back/).click();

    backend.answer(ASK, { status: 'awaitingPaymentInstructions' });
    await choose(page, 'Centaurum Fawry', '5000');
    await complete(page);
    await backend.received(ASK, 3);
    await button(page, 'Specify the amount').click();
    await button(page, 'Summary').waitFor();
    const before = asked().length;
    await page.clock.fastForward(60_000);

    let response = page.waitForResponse(new RegExp(ASK));
    await complete(page);
    for (let request = 1; request <= 8; request++) {
      await (await response).finished();
      // The page needs a moment to process the response. Until then the app does not send the next request.
      await page.evaluate(() => new Promise((taken) => setTimeout(taken, 200)));
      if (request < 8) response = page.waitForResponse(new RegExp(ASK));
      await page.clock.fastForward(5000);
    }
    await sees(page, 'Error while deposit operation. Please try again.');
    const last = asked().slice(before);
    expect(last).toEqual(Array(8).fill(last[0]));
    expect([new Set(asked()).size, await page.locator('iframe').count()]).toEqual([3, 0]);
  },
);

journey(
  'a GlobxPay registration keeps its dates west of UTC, and a deposit is complete only after its code',
  {
    as: ZURI,
    given: (world) => listFirst(world, 'GlobxPay'),
    context: { viewport: { width: 393, height: 852 }, locale: 'en-GB', timezoneId: 'America/Los_Angeles' },
  },
  async ({ page, world, backend, device, answered }) => {
    await page.clock.install();
    const [REGISTER, CHECK] = ['user.psp.globxpay.register', 'user.psp.globxpay.provideOtp'] as const;
    const day = async (label: string, date: string) => {
      await button(page, label).click();
      await page.locator('input[type=date]').fill(date);
      await button(page, 'OK').click();
    };
    const mend = backend.fail('user.psp.globxpay.userExists', 'refusal');
    await openDeposit(page, { unit: wallet(world, ZURI) });
    await choose(page, 'GlobxPay');
    await button(page, 'Retry').waitFor();
    mend();
    await button(page, 'Retry').click();

    await field(page, 'Second Name (Arabic)').fill('A-1');
    await button(page, 'Complete').click();
    await sees(page, 'Arabic and latin letters only');
    await sees(page, 'Date of birth field is required');
    await field(page, 'Second Name (Arabic)').fill('أمل');
    // Keyboards add a blank after a suggested word.
    await field(page, 'Second Name (EN)').fill('Amal ');
    await field(page, 'Set a password').fill('Sesame-9');
    await field(page, 'Document Number').fill('00998877');
    await pick(page, 'Nationality', 'Jordanian');
    await pick(page, 'Gender', 'Female');
    await pick(page, 'Identity Type', 'National ID');
    await day('Date of birth', '1990-05-17');
    await day('Identification Expiry Date', '2090-01-01');
    backend.fail(REGISTER, 'refusal', { once: true });
    await button(page, 'Complete').click();
    await backend.received(REGISTER);
    await button(page, 'Complete').click();
    await sees(page, 'Check your phone');
    expect((await backend.received(REGISTER, 2)).body).toEqual({
      firstNameEn: 'Zuri',
      secondNameEn: 'Amal',
      lastNameEn: 'Kamau',
      firstNameAr: 'Zuri',
      secondNameAr: 'أمل',
      lastNameAr: 'Kamau',
      phoneNumber: '+254712123456',
      password: 'Sesame-9',
      nationalityCode: 'JO',
      genderId: 2,
      identityTypId: 1,
      idNumber: '00998877',
      birthDate: '1990-05-17T00:00:00.000Z',
      identificationExpiryDate: '2090-01-01T00:00:00.000Z',
    });

    // The provider confirms the registration while the user waits.
    await answered();
    world.passTime();
    await page.clock.fastForward(15_000);
    await field(page, 'Amount to deposit').fill('100');
    await pick(page, 'Account number', '0790007002(JOD)');
    await complete(page);
    await field(page, 'GlobXpay Code').fill('654321');
    await button(page, 'Check').click();
    await sees(page, 'The code is wrong');
    const way = button(page, 'Return to deposit methods');
    await eventually(async () => [await way.isDisabled(), await page.getByText(CREATED).count()]).toEqual([
      true,
      0,
    ]);
    await field(page, 'GlobXpay Code').fill(PROVIDER_CODE.replace('3', '3 '));
    await pressTwice(button(page, 'Check'));
    await sees(page, CREATED);
    await way.click();
    expect([backend.requests(CHECK).length, wallet(world, ZURI).balance]).toEqual([2, 1141]);
    expect(await device(({ errors, analytics }) => JSON.stringify([errors, analytics]))).not.toMatch(
      /Sesame|00998877|654321/,
    );
  },
);

journey(
  'a user who leaves before the last step of a deposit is told that it is not complete',
  { as: ZURI, given: (world) => listFirst(world, 'CentaurumEgyptFawry', 'KoraPayV2KenyaMobileMoney') },
  async ({ page, world, backend }) => {
    // A closed toast stays in the page, hidden from screen readers.
    const toast = page
      .getByText(/started but is not complete/)
      .and(page.locator(':not([aria-hidden=true] *)'));
    await page.clock.install();
    const methods = ['Bank card', 'HappyPay', 'Centaurum Fawry', 'KoraPay V2 Kenya', 'Local depositor'];
    for (const [done, method] of methods.entries()) {
      const release = backend.hold(DEPOSIT);
      await openDeposit(page, { unit: wallet(world, ZURI) });
      await choose(page, method, '20000');
      if (method === 'Local depositor') {
        // The response lacks the payment's number, by which the depositor recognises the payment.
        backend.answer(DEPOSIT, null);
        await field(page, 'Bank account number').fill('0123');
        await pick(page, 'Choose Local Depositor', 'Amara Exchange');
      }
      await complete(page);
      await backend.received(DEPOSIT, done + 1);
      await button(page, /Back/).click();
      await page.getByText('Will be deposited').first().waitFor({ state: 'hidden' });
      release();
      await toast.waitFor();
      await page.clock.fastForward(10_000);
      await toast.waitFor({ state: 'detached' });
    }
  },
);
