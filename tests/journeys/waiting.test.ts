import { MainStackScreens } from '@/core/navigation/routes';
import { book, LENA } from '../../preview/backend/areas/rewards/loyalty';
import { ordersOf } from '../../preview/backend/areas/rewards/market';
import { voiceInboxOf } from '../../preview/backend/areas/voice-messages';
import { NICO, VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { begin, button, main, sees } from '../paymentSteps';
import { enterPin } from '../signIn';
import { eventually, gone, shown } from '../steps';

const ASKS_AGAIN_MS = 15_000;
const A_MINUTE_AWAY_MS = 61_000;
const HISTORY = 'user.funds.trans.getRange';

journey(
  'the end of a review counts at once, on every screen, and a refused user is not refused twice',
  { as: VERA, given: (world) => Object.assign(world.person(VERA).user, { status: 'inReview' }) },
  async ({ page, world, backend, answered }) => {
    const { user } = world.person(VERA);
    user.regulation = { canDepositWithoutKyc: true, canOpenRealAccountWithoutKyc: true };
    await page.clock.install();
    await page.reload();
    await enterPin(page);
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await begin(page, 'deposit', main(world), 'Bank card', '200');
    await button(page, 'Summary').click();
    await sees(page, 'Applying bonus requires KYC');

    await answered();
    user.status = 'verified';
    await page.clock.fastForward(ASKS_AGAIN_MS);
    await gone(shown(page, 'Complete KYC to use this bonus'));
    await button(page, 'Summary').click();
    await button(page, 'Complete').click({ trial: true });

    // The broker rejects the documents and soon accepts them after all.
    user.regulation = { canDepositWithoutKyc: false, canOpenRealAccountWithoutKyc: false };
    user.status = 'rejected';
    await page.reload();
    await enterPin(page);
    await button(page, /^Proof of identity: Rejected/).waitFor();
    const deposit = page.getByRole('button', { name: 'Deposit', exact: true }).first();
    await deposit.click();
    await sees(page, 'Please complete KYC first');
    await answered();
    user.status = 'verified';
    const release = backend.hold('user.rights.get');
    await deposit.click();
    await gone(button(page, /^Proof of identity/));
    // The user's rights change a moment later than the record.
    await deposit.click();
    release();
    await page.getByRole('radio').first().waitFor();
  },
);

journey(
  'a payment appears and is shown as booked or rejected while its user looks at the history or at its details',
  { as: VERA },
  async ({ page, world, open, backend, answered, device }) => {
    const [payment] = world.person(VERA).transactions;
    if (!payment) throw new Error('Vera has no payment in progress');
    payment.canConfirmDepositorPayment = true;
    await page.clock.install();
    await open(MainStackScreens.PaymentHistory);
    await shown(page, 'ID: 900460').click();
    await sees(page, 'In progress');
    await sees(page, 'Attach payment confirmation');
    await answered();
    payment.canConfirmDepositorPayment = false;
    payment.state = { status: 'completed', result: 'rejected' };
    await page.clock.fastForward(ASKS_AGAIN_MS);
    await sees(page, 'Rejected');
    await gone(shown(page, 'Attach payment confirmation'));
    await device((phone) => phone.back());

    // No payment is in progress any more when a later one appears.
    await answered();
    for (const { state } of world.person(VERA).transactions) state.status = 'completed';
    await page.clock.fastForward(ASKS_AGAIN_MS);
    await answered();
    world.person(VERA).transactions.unshift({ ...payment, id: 900999 });
    await page.clock.fastForward(ASKS_AGAIN_MS);
    await sees(page, 'ID: 900999');

    // The user scrolls to the next page while the list is being refetched.
    const asked = backend.requests(HISTORY).length;
    const release = backend.hold(HISTORY);
    await page.clock.fastForward(ASKS_AGAIN_MS);
    await backend.received(HISTORY, asked + 1);
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, 2000);
    release();
    await shown(page, 'ID: 900445').waitFor();
  },
);

journey(
  'an order that was booked late and the coins of a rejected one appear while their user waits',
  { as: LENA },
  async ({ page, world, open, answered }) => {
    const [mug] = ordersOf(world.person(LENA));
    if (!mug) throw new Error('Lena has ordered nothing');
    await page.clock.install();
    await open(MainStackScreens.LoyaltyProgram, { mainActiveTab: 'market', marketActiveTabNumber: 2 });
    await sees(page, 'Shipped');
    await sees(page, '2,750');
    await answered();
    ordersOf(world.person(LENA)).unshift({ ...mug, id: 777, state: 'rejected' });
    book(world.person(LENA), { type: 'received', amount: 300 });
    await page.clock.fastForward(ASKS_AGAIN_MS);
    await sees(page, 'Rejected');
    await sees(page, '3,050');
  },
);

journey(
  'a phone number that was changed on the web is also new in the open profile',
  { as: VERA },
  async ({ page, world, open, answered, device }) => {
    await open(MainStackScreens.ProfileInfo);
    await eventually(() => page.getByLabel('Phone').inputValue()).toEqual('+447400123456');
    await answered();
    await device((phone) => phone.background());
    world.person(VERA).user.phone = '+447400999999';
    await device((phone) => phone.foreground());
    await eventually(() => page.getByLabel('Phone').inputValue()).toEqual('+447400999999');
  },
);

journey(
  'a voice message that arrives while the user is in another app is in the inbox on return',
  { as: VERA },
  async ({ page, world, open, answered, device }) => {
    const inbox = voiceInboxOf(world.person(VERA));
    const [newest] = inbox;
    if (!newest) throw new Error('Vera has no voice messages');
    await open(MainStackScreens.NotificationsList, { openVoiceMessages: true });
    await sees(page, newest.title);
    await answered();
    await device((phone) => phone.background());
    inbox.unshift({ ...newest, id: 777, title: 'Brand new' });
    await page.clock.setSystemTime(Date.now() + A_MINUTE_AWAY_MS);
    await device((phone) => phone.foreground());
    await sees(page, 'Brand new');
  },
);

journey(
  'a user who has spent a minute in the camera can go on with the document at once',
  {
    as: NICO,
    given: (world) =>
      Object.assign(world.person(NICO).user, { confirmation: { email: true, phone: true, profile: true } }),
  },
  async ({ page, backend, open, answered, device }) => {
    const RECORD = 'user.kyc.getSingle';
    await open(MainStackScreens.ProveIdentity);
    await page.getByRole('radio', { name: 'Passport' }).click();
    const number = page.getByRole('textbox', { name: 'Document number' });
    await number.fill('5333');
    await answered();
    const asked = backend.requests(RECORD).length;
    backend.hold(RECORD);
    await device((phone) => phone.background());
    await page.clock.setSystemTime(Date.now() + A_MINUTE_AWAY_MS);
    await device((phone) => phone.foreground());
    await backend.received(RECORD, asked + 1);
    await number.fill('53337');
  },
);
