/*
 * Drives money and password requests in a real page against a simulated backend, and interrupts
 * each one before its response arrives. A held operation stays pending until its release function
 * is called, so the user can leave, come back and press again in between. What counts is then read
 * from two sides: what the screen shows, and how many requests or mails the backend has recorded.
 * The last journey interrupts with reloads and a clock change instead, to see how long a mailed
 * code stays usable.
 */
import { MainStackScreens } from '@/core/navigation/routes';
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { begin, button, enterAmount, field, main, sees, wallet } from '../paymentSteps';
import { enterPin, signIn } from '../signIn';
import { eventually, mailedCode } from '../steps';

const [NEW, OLD] = ['Fresh(2)Start', 'Trader123!'];

journey(
  'a user who leaves during a request and comes back cannot send it again, and sees its outcome',
  { as: VERA },
  async ({ page, world, backend, open, device }) => {
    const openPayment = (type: 'deposit' | 'withdrawal') =>
      open(MainStackScreens.Payment, { type, unit: main(world), navigatedFrom: 'account' });
    // Walks from an open withdrawal screen to the step that offers the code. The code case needs
    // it twice, because after the user has left and come back these steps have to be repeated
    // before the button is there again.
    const toCode = async () => {
      await enterAmount(page, 'withdrawal', 'EzyWay', '100');
      await field(page, 'Bank account number').fill('00123');
      await button(page, 'Summary').click();
      await button(page, 'Complete').click();
    };

    // The order matters: the fourth case starts on the screen where the third ends and uses the
    // code it has mailed. Optional keys are switches that the loop tests with "in", so leaving a
    // key out means no, and "as const" lets that test narrow the type.
    const cases = [
      {
        operation: 'user.funds.fromMetaToWallet',
        enter: () => open(MainStackScreens.InternalTransfer, { unit: main(world) }),
        async fill() {
          await button(page, 'To, Select').click();
          await page.getByText('Wallet').filter({ visible: true }).last().click();
          await field(page, 'Amount').fill('5');
        },
        press: 'Transfer',
        still: 'Amount',
        end: 'Money transferred successfully',
      },
      {
        operation: 'user.funds.fromPspToMeta',
        enter: () => openPayment('deposit'),
        async fill() {
          await enterAmount(page, 'deposit', 'Skrill', '100');
          await button(page, 'Summary').click();
        },
        press: 'Complete',
        end: 'Return to deposit methods',
      },
      {
        operation: 'user.funds.generateOtp',
        enter: () => openPayment('withdrawal'),
        fill: toCode,
        enterAgain: toCode,
        press: 'Request code',
        isInSheet: true,
        end: /^The code was sent/,
        staysOpen: true,
      },
      {
        operation: 'user.funds.fromMetaToPsp',
        // The case before has ended on this screen, and its code has been mailed.
        isEntered: true,
        enter: () => openPayment('withdrawal'),
        async fill() {
          await field(page, 'Enter Code, 1/6').fill(mailedCode(world));
        },
        press: 'Verify',
        isInSheet: true,
        pressAgain: 'Complete',
        still: 'Enter Code, 1/6',
        end: 'Return to withdrawal methods',
      },
      {
        operation: 'user.user.changePassword',
        enter: () => open(MainStackScreens.ChangePassword),
        async fill() {
          await field(page, 'Current Password').fill(OLD);
          await field(page, 'New Password').fill(NEW);
          await field(page, 'Confirm New Password').fill(NEW);
        },
        press: 'Submit',
        still: 'New Password',
        end: 'Home',
        staysOpen: true,
      },
    ] as const;

    for (const one of cases) {
      // The hold is set before anything is pressed, otherwise the response could arrive before the
      // user has left.
      const release = backend.hold(one.operation);
      if (!('isEntered' in one)) await one.enter();
      await one.fill();
      await button(page, one.press).click();
      await backend.received(one.operation);
      // The lock on the field is polled, since it may follow the press with a delay.
      if ('still' in one) await eventually(() => field(page, one.still).isEditable()).toEqual(false);

      // With a sheet open, going back takes two steps: the phone's back closes the sheet, and the
      // button then leaves the screen.
      if ('isInSheet' in one) await device((phone) => phone.back());
      await button(page, 'Back').click();
      await one.enter();
      if ('enterAgain' in one) await one.enterAgain();
      const again = button(page, 'pressAgain' in one ? one.pressAgain : one.press);
      // A normal click would wait for the button to become enabled. The dispatched event reaches
      // it while it is still marked busy, which is the press that must not send a second request.
      await again.and(page.locator('[aria-busy=true]')).dispatchEvent('click');
      release();
      await sees(page, one.end);
      expect(backend.requests(one.operation)).toHaveLength(1);
      if (!('staysOpen' in one)) await button(page, 'Back').click();
    }
    // Of the five cases only the code request mails anything, and the withdrawal after it uses
    // that same mail.
    expect(world.mails).toHaveLength(1);
  },
);

journey(
  'a withdrawal whose response is lost is not offered again to a user who has left and come back',
  { as: VERA },
  async ({ page, world, backend, open, device }) => {
    const WITHDRAW = 'user.funds.fromWalletToPsp';
    await begin(page, 'withdrawal', wallet(world), 'Skrill', '100');
    await button(page, 'Summary').click();
    await button(page, 'Complete').click();
    await button(page, 'Request code').click();
    await field(page, 'Enter Code, 1/6').waitFor();
    await field(page, 'Enter Code, 1/6').fill(mailedCode(world));
    // Both settings apply to the same request: it is held first, and once released its response is
    // lost, so the screen can't know whether the money has moved.
    backend.fail(WITHDRAW, 'lostAnswer');
    const release = backend.hold(WITHDRAW);
    await button(page, 'Verify').click();
    await backend.received(WITHDRAW);
    await device((phone) => phone.back());
    await button(page, 'Back').click();
    await open(MainStackScreens.Payment, {
      type: 'withdrawal',
      unit: wallet(world),
      navigatedFrom: 'account',
    });
    // The reopened screen has to show the pending withdrawal as busy before the release, or the
    // journey would only test a fresh form.
    await button(page, 'Complete').and(page.locator('[aria-busy=true]')).waitFor();
    release();
    await button(page, 'Return to withdrawal methods').waitFor();
    await sees(page, /look at your payment history/);
  },
);

journey(
  "a withdrawal's code outlives the app, but not a quarter of an hour, its own use or the session",
  { as: VERA },
  async ({ page, world, backend }) => {
    const withdraw = async () => {
      await begin(page, 'withdrawal', wallet(world), 'Skrill', '100');
      await button(page, 'Summary').click();
      await button(page, 'Complete').click();
    };
    const requestCode = async () => {
      await button(page, 'Request code').click();
      await field(page, 'Enter Code, 1/6').waitFor();
    };
    // A reload drops what the page holds in memory, so whatever is still known after the PIN comes
    // from storage.
    const restart = async () => {
      await page.reload();
      await enterPin(page);
      await page.getByRole('tab', { name: 'Home' }).waitFor();
    };
    await withdraw();
    await requestCode();
    await restart();
    await withdraw();
    await field(page, 'Enter Code, 1/6').fill(mailedCode(world));
    await button(page, 'Verify').click();
    await button(page, 'Return to withdrawal methods').click();
    // Two visits to the code step but one request: the code from before the restart was accepted
    // after it.
    expect(backend.requests('user.funds.generateOtp')).toHaveLength(1);

    await withdraw();
    await requestCode();
    // 901,000 ms are 15 minutes and one second, just past the quarter of an hour. The next
    // requestCode passes only if the button is offered again.
    await page.clock.setSystemTime(Date.now() + 901_000);
    await restart();
    await withdraw();
    await requestCode();
    const release = backend.hold('user.funds.fromWalletToPsp');
    await field(page, 'Enter Code, 1/6').fill(mailedCode(world));
    await button(page, 'Verify').click();
    // The first withdrawal of this journey was request one, so the held one is the second.
    await backend.received('user.funds.fromWalletToPsp', 2);
    // The app restarts before the response, so it never sees the success. The code must count as
    // used from the moment it is sent.
    await restart();
    release();
    await withdraw();
    await requestCode();
    // Here the PIN is not entered. Giving it up leads to a new sign-in, and the code requested
    // just before must not carry over into that session.
    await page.reload();
    await button(page, 'Forgot pin?').click();
    await button(page, 'OK').click();
    await signIn(page);
    await withdraw();
    await requestCode();
  },
);
