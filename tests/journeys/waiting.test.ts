import { MainStackScreens } from '@/core/navigation/routes';
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { begin, button, main, sees } from '../paymentSteps';
import { enterPin } from '../signIn';
import { eventually, gone, shown } from '../steps';

const ASKS_AGAIN_MS = 15_000;
const HISTORY = 'user.funds.trans.getRange';

journey(
  'the end of a review counts at once, on every screen, and a refused user is not refused twice',
  { as: VERA, given: (world) => Object.assign(world.person(VERA).user, { status: 'inReview' }) },
  async ({ page, world, answered }) => {
    const { user } = world.person(VERA);
    user.regulation = { canDepositWithoutKyc: true, canOpenRealAccountWithoutKyc: true };
    await page.clock.install();
    await page.reload();
    await enterPin(page);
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
    await deposit.click();
    await gone(button(page, /^Proof of identity/));
    await deposit.click();
    await page.getByRole('radio').first().waitFor();
  },
);

journey(
  'a payment is shown as booked or rejected while its user looks at the history or at its details',
  { as: VERA },
  async ({ page, world, open, backend, answered, device }) => {
    const { transactions } = world.person(VERA);
    const settle = (id: number, result: 'success' | 'rejected') => {
      const payment = transactions.find((one) => one.id === id);
      if (payment) payment.state = { status: 'completed', result };
    };
    await page.clock.install();
    await open(MainStackScreens.PaymentHistory);
    await shown(page, 'ID: 900460').click();
    await sees(page, 'In progress');
    await answered();
    settle(900_460, 'rejected');
    await page.clock.fastForward(ASKS_AGAIN_MS);
    await sees(page, 'Rejected');
    await device((phone) => phone.back());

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
