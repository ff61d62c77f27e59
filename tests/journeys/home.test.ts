/*
 * Drives the home screen and the screens reached from it, mostly as Vera and twice as the new
 * client Nico. The journeys change the simulated backend directly, hold back or fail single calls,
 * and then check what the app shows. Several send the app to the background and bring it back,
 * because that is when it asks for fresh data. The order matters wherever a call is held: the hold
 * has to be in place before the step that sends the request.
 */
import { MainStackScreens } from '@/core/navigation/routes';
import { move, provider } from '../../preview/backend/ledger';
import { setFigures } from '../../preview/backend/money';
import { accountOf, walletOf } from '../../preview/backend/people';
import { DAY_MS } from '../../preview/backend/seeding';
import { NICO, VERA } from '../../preview/backend/startingPeople';
import type { World } from '../../preview/backend/world';
import { journey } from '../journey';
import { enterPin } from '../signIn';
import { button, DOT, eventually, gone } from '../steps';

/**
 * Books a card payment to Vera's wallet. It serves both to fill the history before a journey
 * starts and to let a payment arrive while the app is running.
 */
const payIn = (world: World, amount: number) =>
  move(world.person(VERA), { from: provider(7, 'Bank card'), to: walletOf(world.person(VERA)), amount });

journey(
  'the home screen shows the total funds and their parts, and updates them when the app comes back',
  { as: VERA },
  async ({ page, world, backend, device, answered }) => {
    const total = page.getByRole('button', { name: /Total Funds/ });
    await total.getByText('14,571.05').waitFor();
    await answered();

    // A trade is closed and a payment arrives while the app is in the background for a day.
    const vera = world.personBy('vera@brimora.example');
    const [main] = vera?.accounts ?? [];
    const [wallet] = vera?.wallets ?? [];
    if (!main || !wallet) throw new Error('Vera has lost her money');
    await device((phone) => phone.background());
    // These changes go straight into the backend's data, so the app can learn of them only by
    // asking again.
    setFigures(main, { balance: 1_234_567.89 });
    wallet.balanceInUsd = 0.1;
    // Only the page's clock jumps by a day; setting the time does not run the timers that would
    // have been due.
    await page.clock.setSystemTime(Date.now() + DAY_MS);
    // Held before the app returns, so the verification status is still unanswered when the new
    // balance must appear and the total is pressed. It is released only after that click.
    const release = backend.hold('user.kyc.getSingle');
    await device((phone) => phone.foreground());
    await page.getByText('$ 1,234,567.89').waitFor();

    // Nothing covers the screen while the rest is still loading.
    await total.click();
    release();
    await page.getByText('$ 1,234,818.02').waitFor();
    await page.getByText('$ 0.10').waitFor();
  },
);

journey(
  'an account that follows a strategy has the same balance wherever it is shown',
  {
    as: VERA,
    given: (world, backend) => {
      const main = accountOf(world.person(VERA), 101);
      Object.assign(main, { isInvestor: true, type: 'Investor' });
      // `live` is a copy, so 9,000 is known only to this one answer while the account in the world
      // keeps its old balance. A screen that took its figure from another answer would show a
      // different amount. The 8,000 available for withdrawal differs on purpose from the balance,
      // which tells the two figures apart on the payment screens.
      const live = { ...main, balance: 9000, balanceInUsd: 9000, availableForWithdrawal: 8000 };
      backend.answer('user.meta.account.getInvestorMetaAccountsInfo', [live]);
    },
  },
  async ({ page }) => {
    await button(page, /11,090.68/).waitFor();
    await button(page, 'Balance: $ 9,000.00').waitFor();
    await page.getByRole('link', { name: /5100101/ }).click();
    await button(page, '$ 9,000.00 Balance').waitFor();
    await button(page, 'Withdrawal').click();
    await page.getByText('8,000.00 USD').waitFor();
    // More than one element can carry this name, and a click on several matches throws, so
    // `last()` takes the one furthest down the document.
    await button(page, 'Back').last().click();
    await button(page, 'Transfer').last().click();
    await page.getByText('9,000.00 USD').waitFor();
    await button(page, 'From, 5100101, Main').click();
    await page.getByText('Balance 9,000.00 USD').last().waitFor();
  },
);

journey(
  'a new client is led to the verification and gets a demo account',
  { as: NICO },
  async ({ page, world, device, answered }) => {
    await page.getByText('0% Completed').waitFor();
    // `isDisabled()` reports the state of the moment, so it is polled until the button has
    // settled.
    await eventually(() =>
      page.getByRole('button', { name: 'Deposit', exact: true }).first().isDisabled(),
    ).toEqual(true);
    await page.getByText('Creating your account').waitFor();

    await page.getByRole('button', { name: 'Demo' }).click();
    await page.getByRole('button', { name: /^Real Accounts/ }).click();
    await page.getByText(/just complete your Verification and KYC/).waitFor();
    await page.getByRole('link', { name: 'add Demo Account' }).click();

    // The demo account is still being created at this point. Time passes in the backend after the
    // open requests are answered, and the return to the foreground makes the app fetch the
    // finished account with its 10,000 dollars.
    await answered();
    world.passTime();
    await device((phone) => {
      phone.background();
      phone.foreground();
    });
    await page.getByRole('button', { name: 'Balance: $ 10,000.00' }).waitFor();

    await page.getByRole('button', { name: /^Complete Verification/ }).click();
    await page.getByRole('heading', { name: 'Personal Details' }).waitFor();
  },
);

journey(
  'accounts can be opened as soon as the verification is complete',
  {
    as: NICO,
    // Every step is confirmed but `status` is still 'inReview', one change away from complete.
    // That keeps the Choose button disabled until the journey sets the status.
    given: (world) =>
      Object.assign(world.person(NICO).user, {
        confirmation: { email: true, phone: true, profile: true },
        status: 'inReview',
        additionalStatus: 'verified',
      }),
  },
  async ({ page, world, device, answered }) => {
    await button(page, 'Add').click();
    const choose = button(page, 'Choose').first();
    await eventually(() => choose.isDisabled()).toEqual(true);
    await answered();

    await device((phone) => phone.background());
    world.person(NICO).user.status = 'verified';
    await device((phone) => phone.foreground());
    // The click itself waits until the button is enabled, which happens once the refetched status
    // has arrived.
    await choose.click();
    await page.getByLabel('Trader Password').waitFor();
  },
);

journey(
  'a new demo account is shown although the home screen listed the real accounts',
  { as: VERA },
  async ({ page }) => {
    // Without `exact`, the name would match every button that has "add" somewhere in its name.
    await page.getByRole('button', { name: 'Add', exact: true }).click();
    await page.getByRole('radio', { name: /Demo/ }).click();
    await page.getByRole('button', { name: 'Choose' }).first().click();
    await page.getByLabel('Account Name (optional)').fill('Playground');
    await page.getByLabel('Trader Password').fill('Secret12!');
    await page.getByRole('button', { name: 'Create' }).click();
    await page.getByText('Playground').waitFor();
  },
);

// Tries three outcomes of a deletion: a refusal with its reason, a request that gets lost, and a
// success that arrives after the user has pressed Cancel. Each attempt waits until the
// confirmation is hidden before the next one begins, so that a button of the old sheet is not
// pressed.
journey(
  'a message says why an account cannot be deleted, and that one is gone although the user has cancelled',
  { as: VERA },
  async ({ page, world, backend }) => {
    const confirm = page.getByRole('button', { name: 'Delete', exact: true });
    // `index` counts the account buttons from 0 in the order on screen. Index 1 is account
    // 4100102, whose id 102 is missing from the list at the end.
    const askToDelete = async (index: number) => {
      await page.getByRole('button', { name: 'Your Account' }).nth(index).click();
      await page.getByRole('button', { name: 'Delete account' }).click();
      await confirm.click();
    };
    await askToDelete(0);
    await page.getByText(/no open positions or active orders/).waitFor();
    await page.getByRole('button', { name: 'Cancel' }).click();
    await confirm.waitFor({ state: 'hidden' });

    // The request is lost without effect, since the same account can be deleted further down. With
    // `once`, the next deletion gets its ordinary answer. The sheet has to close by itself here,
    // as nobody presses Cancel.
    backend.fail('user.meta.account.delete', 'lost', { once: true });
    await askToDelete(1);
    await page.getByText(/look at your accounts before you try again/).waitFor();
    await confirm.waitFor({ state: 'hidden' });

    // Holding the answer leaves time to cancel while the deletion is under way. Cancel closes the
    // sheet but does not call the request back, so the message and the removal still have to
    // follow.
    const release = backend.hold('user.meta.account.delete');
    await askToDelete(1);
    await page.getByRole('button', { name: 'Cancel' }).click();
    await confirm.waitFor({ state: 'hidden' });
    release();
    await page.getByText('Account 4100102 has been deleted').waitFor();
    await page.getByRole('link', { name: /4100102/ }).waitFor({ state: 'detached' });
    await eventually(() => world.personBy('vera@brimora.example')?.accounts.map(({ id }) => id)).toEqual([
      101, 103,
    ]);
  },
);

journey(
  'the latest payments can be loaded again after a failure',
  { as: VERA },
  async ({ page, backend }) => {
    // Without `once` the call keeps failing until `mend()` is called, so retries made by the app
    // itself cannot end the failure early.
    const mend = backend.fail('user.funds.trans.getRange', 'lost');
    await page.getByRole('tab', { name: 'Funds' }).click();
    const retry = page.getByRole('button', { name: 'Retry' });
    await retry.waitFor();
    // A failed request must not look like an empty history. Retry is already visible, so the count
    // is taken after the failure is known.
    expect(await page.getByText('No transactions yet!').count()).toBe(0);

    mend();
    await retry.click();
    await page.getByText('ID: 900460').click();
    await page.getByText('Bank card').waitFor();
    await page.getByText('$ 7.50').waitFor();
  },
);

journey(
  'the latest payments are followed also while the next page is refused',
  {
    as: VERA,
    context: { viewport: { width: 393, height: 2400 } },
    // Fifteen payments make the history longer than the first ten rows, so the app asks for a
    // second page, which starts at `skip=10`.
    given: (world) => {
      for (let payments = 0; payments < 15; payments += 1) payIn(world, 5);
    },
  },
  async ({ page, world, answered }) => {
    await page.clock.install();
    // Only the request for the later page is refused. The first page does not match the pattern
    // and still reaches the backend.
    await page.route(/trans\.getRange.*skip=10/, (route) =>
      route.fulfill({ status: 400, json: { type: 'Refused', data: { message: 'Not now' } } }),
    );
    await page.getByRole('tab', { name: 'Funds' }).click();
    await page.getByRole('button', { name: 'Retry' }).waitFor();
    await answered();
    payIn(world, 77);
    // Runs the page's timers for 61 seconds without waiting that long, enough for the app to ask
    // for the latest payments again. The new one must show up while Retry stays for the refused
    // page.
    await page.clock.runFor(61_000);
    await page.getByText('+ $77.00').waitFor();
    await page.getByRole('button', { name: 'Retry' }).waitFor();
  },
);

// The first upload reaches the backend but its answer is lost, so the second is refused because
// the proof is already there. Both messages send the user to the history, which finally shows the
// proof.
journey(
  'a proof that has arrived without a response is found in the payment history',
  {
    as: VERA,
    given: (world) =>
      Object.assign(world.person(VERA).transactions[0] ?? {}, { canConfirmDepositorPayment: true }),
  },
  async ({ page, open, backend, device }) => {
    const attach = button(page, /Attach payment confirmation/);
    await open(MainStackScreens.PaymentHistory);
    await page.getByText('ID: 900460').click();
    // The function runs in the page and cannot see variables of the test, so the picture is passed
    // as an argument.
    await device((phone, data) => phone.pick({ name: 'proof.png', type: 'image/png', data }), DOT);
    await attach.click();
    backend.fail('user.ld.payment.confirmation.create', 'lostAnswer', { once: true });
    // While the history is held, the app still believes that a proof is wanted. Otherwise the form
    // could close before Send is pressed a second time.
    const release = backend.hold('user.funds.trans.getRange');
    await button(page, 'Send').click();
    await page.getByText(/Unexpected error.*look at your payment history/s).waitFor();
    await button(page, 'Send').click();
    await page.getByText(/takes no proof.*look at your payment history/s).waitFor();

    // The fresh history now says that the proof has arrived, which closes the form and replaces
    // the button for attaching one.
    release();
    await gone(button(page, 'Send'));
    await button(page, 'Payment confirmation').waitFor();
    expect(await attach.count()).toBe(0);
  },
);

journey(
  'the question about marketing messages covers neither a sheet nor a payment, and comes only once',
  {
    as: VERA,
    given: (_, backend) => {
      backend.answer('user.hubspot.getStatus', { hasConsent: false, shouldShowPopup: true });
    },
  },
  async ({ page, backend, answered, device }) => {
    const question = page.getByText('Stay updated with Brimora');
    await question.waitFor();
    // Reloading leaves the question unanswered, so the app has to ask for the status again after
    // the PIN.
    await page.reload();
    const respond = backend.hold('user.hubspot.getStatus');
    await enterPin(page);
    // The first request came before the reload, the second after it. The sheet is opened while
    // that second one is held, so the answer arrives with the sheet already on screen.
    await backend.received('user.hubspot.getStatus', 2);
    await button(page, 'Your Account').first().click();
    await button(page, 'Withdraw').waitFor();
    respond();
    await answered();
    expect(await question.count()).toBe(0);
    await button(page, 'Withdraw').click();
    await page.getByRole('radio').first().waitFor();
    await gone(button(page, 'Withdraw'));
    expect(await question.count()).toBe(0);

    // The first press leaves the payment, and only then may the question appear. The second press
    // dismisses the question, and changing tabs must not bring it back.
    await device((phone) => phone.back());
    await question.waitFor();
    await device((phone) => phone.back());
    await gone(question);
    await page.getByRole('tab', { name: 'Funds' }).click();
    await page.getByRole('tab', { name: 'Home' }).click();
    await answered();
    expect(await question.count()).toBe(0);
  },
);

journey(
  'money in a wallet can be withdrawn without a trading account',
  {
    as: VERA,
    given: (world) => {
      // Only the accounts are removed; the wallet keeps its 1,840.55 dollars and has to be enough
      // to reach the payment methods.
      world.person(VERA).accounts = [];
    },
  },
  async ({ page }) => {
    await page.getByRole('tab', { name: 'Funds' }).click();
    await page.getByRole('link', { name: 'Wallet $ 1,840.55' }).click();
    await button(page, 'Withdrawal').click();
    await page.getByRole('radio', { name: 'Bank card' }).waitFor();
  },
);

journey('the dots below the banners always mark the current one', { as: VERA }, async ({ page }) => {
  // Returns the distances from the first dot to the markers that are visible through the dots.
  const marked = () =>
    page.evaluate(() => {
      // The row of dots is recognised by its clip path, and the markers are the parts in the dark
      // colour. A marker outside the row's width is cut off and therefore not counted. Without
      // such a row the result is an empty list, which keeps the polling going.
      const dots = document.querySelector('[style*="clip-path"]');
      const { left = 0, width = 0 } = dots?.getBoundingClientRect() ?? {};
      return [...(dots?.querySelectorAll('div') ?? [])]
        .filter((part) => getComputedStyle(part).backgroundColor === 'rgb(20, 25, 33)')
        .map((marker) => Math.round(marker.getBoundingClientRect().left - left))
        .filter((place) => place >= 0 && place < width);
    });
  // On a busy machine the carousel may not recognise a swipe, so the next attempt swipes again.
  const markedAfterSwipe = async () => {
    // Drags 240 pixels to the left in six moves, then gives the carousel half a second to come to
    // rest before measuring.
    await page.mouse.move(300, 300);
    await page.mouse.down();
    await page.mouse.move(60, 300, { steps: 6 });
    await page.mouse.up();
    await page.waitForTimeout(500);
    return marked();
  };
  // The dots are 11 pixels apart, so three banners give the places 0, 11 and 22, and the next
  // swipe leads back to 0. Comparing with a list of one place also rules out a second visible
  // marker, for example at the turn from the last banner to the first.
  await eventually(marked).toEqual([0]);
  // Three banners, twice round.
  for (const place of [11, 22, 0, 11, 22, 0]) await eventually(markedAfterSwipe).toEqual([place]);
});

journey(
  'late banners do not move the accounts once the phone knows their height',
  { as: VERA },
  async ({ page, backend }) => {
    const account = page.getByText('5100101');
    const top = async () => (await account.boundingBox())?.y;
    const banner = page.locator('img[src*="marketingmaterial"]').first();
    await banner.waitFor();
    // Measured after a banner has appeared, when its height is known to the phone. The same
    // position is expected later both without banners and with them.
    const usual = await top();

    // Held before the reload, so the accounts are laid out while there is no banner to measure.
    const release = backend.hold('user.marketing.marketingmaterial.getAll');
    await page.reload();
    await enterPin(page);
    await account.waitFor();
    expect(await banner.count()).toBe(0);
    expect(await top()).toBe(usual);
    release();
    await banner.waitFor();
    expect(await top()).toBe(usual);
  },
);

journey("an account's history lists its own payments in its currency", { as: VERA }, async ({ page }) => {
  await page.getByText('4100102').click();
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Payment History' }).click();
  await page.getByText('USC +25,000.00').first().waitFor();
  // 900460 is a payment found in Vera's general history. The list is already filled here, so its
  // absence is not a matter of loading.
  expect(await page.getByText('ID: 900460').count()).toBe(0);

  await page.getByRole('button', { name: 'All', exact: true }).click();
  await page.getByRole('button', { name: 'Withdrawal', exact: true }).last().click();
  await page.getByText('No transactions yet!').waitFor();
});

journey('a link to a voice message opens the inbox', { as: VERA }, async ({ page, device }) => {
  await device((phone) => phone.link('brimora://voice-messages'));
  await page.getByRole('tab', { name: 'Voice messages', selected: true }).waitFor();
  await page.getByRole('tab', { name: 'Notifications' }).click();
  // The user has moved to Notifications, so the link must select the tab anew. A single Back then
  // reaches Home, which shows that the second link did not stack another inbox on the first.
  await device((phone) => phone.link('brimora://voice-messages/2'));
  await page.getByRole('tab', { name: 'Voice messages', selected: true }).waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
});
