import type { Page } from 'playwright-core';
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { begin, button, field, main, PHOTO, sees } from '../paymentSteps';
import { readQrCode } from '../readQrCode';
import { closeToast, DOT, eventually, pressTwice } from '../steps';

const CHECK = 'user.psp.payport.checkActiveInvoice';
const INITIATE = 'user.psp.payport.initiateMetaWithdrawal';

const payLink = (page: Page) => page.frameLocator('iframe').getByRole('link', { name: 'Pay' });
const invoiceLink = (page: Page) => page.getByRole('link', { name: 'open invoice' });

journey(
  'a corrected Payport withdrawal is sent once, and an open invoice blocks the next payment',
  { as: VERA },
  async ({ page, world, backend, device, answered }) => {
    await begin(page, 'withdrawal', main(world), 'Payport', '100');
    await field(page, 'Phone number').fill('0111');
    await button(page, 'Summary').click();
    backend.fail(INITIATE, 'refusal', { once: true });
    await button(page, 'Complete').click();
    await backend.received(INITIATE);

    await button(page, 'Specify the amount').click();
    await field(page, 'Phone number').fill('0122');
    await button(page, 'Summary').click();
    await pressTwice(button(page, 'Complete'));
    await payLink(page).waitFor();
    const form = { amountFrom: 100, pspCurrency: 'EGP', disconnectInvestorIfNeeded: true };
    expect(backend.requests(INITIATE).map(({ body }) => body)).toEqual([
      { ...form, extra: { phone: '0111' } },
      { ...form, extra: { phone: '0122' } },
    ]);

    await begin(page, 'deposit', main(world), 'Payport', '1000');
    await invoiceLink(page).click();
    await sees(page, String(world.person(VERA).transactions.find(({ to }) => to.pspName === 'Payport')?.id));
    await device((phone) => phone.back());
    await eventually(() => button(page, 'Summary').isDisabled()).toEqual(true);

    const checkAgain = async () => {
      await answered();
      await device((phone) => [phone.background(), phone.foreground()]);
      await invoiceLink(page).waitFor({ state: 'detached' });
    };
    // The payment behind the invoice is not known.
    backend.answer(CHECK, { hasActiveInvoice: true });
    await checkAgain();
    await sees(page, /^You have an open invoice/);

    // A later check for open invoices fails. That must not block the payment.
    backend.fail(CHECK, 'refusal');
    await checkAgain();
    await button(page, 'Summary').click();
    await sees(page, 'Complete');
  },
);

journey(
  'a deposit to the depository needs a proof, which is accepted although documents have been asked for since',
  { as: VERA },
  async ({ page, world, backend, device, answered }) => {
    const upload = async (photo: typeof PHOTO | null) => {
      await device((phone, picked) => phone.pick(picked), photo);
      await button(page, /Click to upload/).click();
    };
    await begin(page, 'deposit', main(world), 'Brimora Depository', '8000');
    await button(page, 'Summary').click();
    await sees(page, 'brimora@harbour');
    await upload({ ...PHOTO, name: 'first.png' });
    await sees(page, 'first.png');

    await button(page, 'Specify the amount').click();
    await button(page, 'Summary').click();
    await upload(null);
    await sees(page, 'Attach payment confirmation field is required');
    await eventually(() => button(page, 'Complete').isDisabled()).toEqual(true);

    await upload(PHOTO);
    // The user has paid by now, so the proof must reach the broker.
    world.person(VERA).user.additionalStatus = 'notVerified';
    await device((phone) => [phone.background(), phone.foreground()]);
    await answered();
    backend.fail('user.funds.fromPspToMeta', 'refusal', { once: true });
    await button(page, 'Complete').click();
    await backend.received('user.funds.fromPspToMeta');
    await button(page, 'Complete').click();
    await sees(page, /^We check your proof/);
    const { body } = await backend.received('user.funds.fromPspToMeta', 2);
    expect(body).toMatchObject({ confirmation: { fileName: 'proof.png', type: 'image/png', data: DOT } });
  },
);

journey(
  'the copied LaFinteca code is the one in the QR code',
  { as: VERA, context: { permissions: ['clipboard-read', 'clipboard-write'] } },
  async ({ page, world }) => {
    await begin(page, 'deposit', main(world), 'LaFinteca Pix', '500');
    await button(page, 'Summary').click();
    await button(page, 'Complete').click();
    await button(page, 'Copy info').click();
    await sees(page, 'Successfully copied');
    await closeToast(page);
    const copied = await page.evaluate('navigator.clipboard.readText()');
    expect(copied).toMatch(/^BRIMORA-\d+$/);
    const code = page.getByRole('img', { name: 'QR code' });
    await eventually(async () => readQrCode(await code.screenshot())).toEqual(copied);
  },
);
