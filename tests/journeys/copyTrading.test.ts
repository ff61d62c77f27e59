/*
 * Follows an investor through copy trading: finding a strategy, connecting and depositing,
 * watching an investment and leaving it. Every journey gets its page helpers from on(page) and
 * sets a simulated backend to hold, fail or answer single operations, which makes late, lost and
 * repeated responses reproducible. Changes made directly to the backend's world stand for what
 * happens while the user is elsewhere, and they become visible only when a screen fetches again.
 * Since "Disconnect" is the label both of the button that opens the sheet and of the one that
 * confirms, the sheet's title is awaited between the two presses.
 */
import {
  ILSE,
  investInStrategy,
  PARTNER_CODE,
  STRATEGY_PASSWORD,
  strategyOf,
} from '../../preview/backend/areas/copy-trading';
import { connectionsOf, detach } from '../../preview/backend/areas/copy-trading/connections';
import { walletOf } from '../../preview/backend/people';
import { VERA } from '../../preview/backend/startingPeople';
import type { World } from '../../preview/backend/world';
import { on, REFUSAL } from '../copyTradingSteps';
import { journey } from '../journey';
import { eventually, gone, openConnectSheet, pressTwice, tapOn } from '../steps';

/** The current investments of Ilse, in the order of her list. */
function investmentsOf(world: World) {
  // Only the first two connections are taken. The check stops a journey at once if the starting
  // data has changed, and lets callers use both without testing for undefined.
  const [steady, carry] = connectionsOf(world).filter(({ person }) => person.user.email === ILSE);
  if (!steady || !carry) throw new Error('Ilse has no investments');
  return [steady, carry] as const;
}

journey(
  'the rating is paged, sorted and searched, and a late response does not replace a newer one',
  { as: VERA },
  async ({ page, backend }) => {
    const { enter, press, button, sees, shown, field, closeSheet } = on(page);
    const RATING = 'user.ct.rating.getRange';
    // Condenses one rating request into a line such as "20 cache.rating desc": offset, order,
    // direction and search. The filter drops a missing search but keeps an offset of "0", because
    // it arrives as a string, while the number 0 would vanish.
    const asked = async (ordinal: number) => {
      const { params, body } = await backend.received(RATING, ordinal);
      return [params.skip, body.orderBy, body.direction, body.conditions.name].filter(Boolean).join(' ');
    };
    await enter();
    await sees('Steady Harbour');
    await press('Next page');
    await sees('Two Moons');

    await press('Sort by');
    await press('Growth');
    // Requests one and two were the first and second page. Sorting keeps the offset of 20, so the
    // user stays on the second page.
    expect(await asked(3)).toBe('20 cache.rating desc');
    await press('High to low');
    expect(await asked(4)).toBe('20 cache.rating asc');
    await closeSheet();

    // The first letter returns the list to its first page, which sends the search immediately. The other letters are
    // sent together when the user has stopped typing.
    await page.clock.install();
    // With the clock stopped, the delay after typing can't run out, so the request for the first
    // letter is certain to be seen alone.
    await page.clock.pauseAt(Date.now() + 60_000);
    // Only the request for "g" is held. The one for "gold" overtakes it, which creates the late
    // response.
    const release = backend.hold(RATING, { once: true });
    await field('Search').pressSequentially('gold ');
    expect(await asked(5)).toBe('0 cache.rating asc g');
    // The wait is set up before the clock resumes, or a quick response could pass unnoticed.
    const newer = page.waitForResponse(/rating\.getRange/);
    await page.clock.resume();
    await newer;
    // The space typed at the end is not sent: "gold " arrives as "gold".
    expect(await asked(6)).toBe('0 cache.rating asc gold');
    await sees('Gold Vault');
    await gone(shown('Night Scalper'));
    const late = page.waitForResponse(/rating\.getRange/);
    // The older response arrives now, after the list already shows the result for "gold". If it
    // were applied, Night Scalper would come back.
    release();
    await late;
    await button(/Gold Vault/)
      .getByRole('img', { name: 'Password Protected' })
      .waitFor();
    expect(await shown('Night Scalper').count()).toBe(0);

    // Every rating request fails until undo is called, so automatic repeats can't hide the error
    // before "Retry" appears.
    const undo = backend.fail(RATING);
    await field('Search').fill('no such name');
    await button('Retry').waitFor();
    undo();
    await press('Retry');
    await sees('No strategies found');
  },
);

journey(
  'each strategy shows its own yields and trades, and the reason why it cannot be joined',
  { as: VERA },
  async ({ page, world, backend }) => {
    const { enter, press, button, sees, shown, field, choose, closeSheet } = on(page);
    const strategy = strategyOf(world, 'Gold Vault');
    const undo = backend.answer('user.ct.rating.getYieldChart', [
      { x: '2024-01-15T12:00:00Z', y: 0.1 },
      { x: '2024-02-15T12:00:00Z', y: 0.3 },
    ]);
    await enter();
    await press(/Gold Vault/);
    // Both charts get the same numbers here, which are percentages in the line chart and fractions in the bar chart.
    await sees('0.30%');
    await sees('30.00%');
    await sees('EURUSD');
    await press('Show more');
    await sees('2% / 15%');
    await choose('All period', '1 day');
    // The shorter period also changes the resolution: for one day the chart asks for points by the
    // hour.
    expect((await backend.received('user.ct.rating.getYieldChart', 3)).body).toMatchObject({
      id: strategy.id,
      timeFrame: 'hour',
    });
    undo();

    await press('Back');
    // With both responses held, this strategy has no yields or trades of its own yet. Any number
    // on the screen could only be left over from Gold Vault.
    const releases = [
      backend.hold('user.ct.rating.getYieldChart'),
      backend.hold('user.ct.manager.deal.getRange'),
    ];
    await field('Search').fill('Tide');
    await gone(shown('Gold Vault'));
    await press(/Tide Table/);
    await press('Connect to strategy');
    await sees(/^Copying is temporarily unavailable/);
    await eventually(() => button('Connect').isDisabled()).toEqual(true);
    expect(await shown(/^(0\.30%|30\.00%|EURUSD)$/).count()).toBe(0);
    await closeSheet();
    // The releases come after the check, so that the screens that follow are not left waiting.
    for (const release of releases) release();

    const vera = world.person(VERA);
    const { id } = strategyOf(world, 'Steady Harbour');
    // Two investments are made directly in the backend, which is enough to reach the limit. The
    // strategy is opened afterwards, so it loads with them in place.
    for (const amount of [100, 200]) investInStrategy(vera, id, {}, { from: walletOf(vera), amount });
    await press('Back');
    await field('Search').fill('Steady');
    await press(/Steady Harbour/);
    await openConnectSheet(page);
    await sees('Strategy connection limit');
  },
);

journey(
  'a protected strategy is joined with a partner code, a password and a deposit, and left again',
  { as: VERA },
  async ({ page, world, backend, device }) => {
    const { enter, press, button, sees, field, choose, sheetsGone } = on(page);
    const CHECKS = ['user.partner.isReferralCodeValid', 'user.ct.manager.checkPassword'] as const;
    // Gives the number of checks as a pair, partner code first and password second, in the order
    // of CHECKS.
    const checksMade = () => CHECKS.map((name) => backend.requests(name).length);
    await enter();

    // A public strategy needs neither a partner code nor a password, so nothing is checked.
    await press(/Steady Harbour/);
    await openConnectSheet(page);
    await press('Connect');
    await sees('Deposit to strategy');
    expect(checksMade()).toEqual([0, 0]);
    await press('Back');
    await sheetsGone();
    await press('Back');

    await press(/Gold Vault/);
    await openConnectSheet(page);
    for (const term of [/Min Investment: \$ 200\.00$/, /Entry Fee: 2% \//, /Subscription Fee: \$ 10 \//])
      await sees(term);
    await press(/^Risk Settings/);
    await press('High Risk (2x risk of Master Strategy)');
    await field('Strategy Password').fill('Guessed99');
    await press('Partner code');
    await field('Partner code').fill('NOBODY');
    await press('Connect');
    await sees('Partner code is invalid');
    // The wrong partner code ends the attempt, so the equally wrong password is not even sent.
    expect(checksMade()).toEqual([1, 0]);

    await field('Partner code').fill(PARTNER_CODE);
    await pressTwice(button('Connect'));
    await sees('Invalid password');
    await sheetsGone();
    // The double press has added one check of each kind, not two: the partner code goes from 1 to
    // 2 and the password from 0 to 1.
    expect(checksMade()).toEqual([2, 1]);

    backend.fail('user.ct.manager.checkPassword', 'lost', { once: true });
    await openConnectSheet(page);
    await field('Strategy Password').fill(STRATEGY_PASSWORD);
    await press('Connect');
    await sees(/Check your internet connection/);
    await sheetsGone();
    await openConnectSheet(page);
    // Neither the password nor the partner code is typed again after the lost connection. The
    // deposit below still contains them, so the form has kept what was entered.
    await press('Connect');

    await page.getByRole('radio', { name: 'Wallet' }).click();
    await press('Next');
    for (const term of ['Min investment 200.00 USD', 'Entry Fee 2%', 'Subscription Fee 10.00 USD'])
      await sees(term);
    await page.getByRole('textbox').filter({ visible: true }).last().fill('500');
    await tapOn(button('Summary'));
    // A trial click waits until the button could be pressed but does not press it. The tap on
    // "Summary" must not reach "Complete" as well, and the empty list of requests confirms that.
    await button('Complete').click({ trial: true });
    expect(backend.requests('user.funds.fromWalletToInvestor')).toEqual([]);
    await press('Complete');
    await press('Return to investments');
    await button(/Gold Vault.*High risk/).waitFor();
    // 500 less the entry fee of 2 % and the first subscription fee.
    await sees('$ 480.00');
    // The coefficient 2 comes from the choice "High Risk (2x risk of Master Strategy)". All three
    // values were entered before the deposit screen and have to survive the way there.
    expect((await backend.received('user.funds.fromWalletToInvestor')).body.extra).toEqual({
      coefficient: 2,
      password: STRATEGY_PASSWORD,
      partnerCode: PARTNER_CODE,
    });
    expect(walletOf(world.person(VERA)).balance).toBe(1340.55);
    const records = await device(({ errors, analytics }) => JSON.stringify([errors, analytics]));
    // The failed check must be in the records at all. Otherwise the absence of the password in the
    // next line would be true of empty records too.
    expect(records).toContain('checkPassword');
    expect(records).not.toContain(STRATEGY_PASSWORD);

    await press('Disconnect');
    await sees('Disconnect Strategy');
    await press('Disconnect');
    await sees('No past investments');
    await sheetsGone();
    await choose('Current investments', 'Past investments');
    await sees('• Gold Vault');
  },
);

journey(
  'an investment can be refreshed, shared and disconnected',
  { as: ILSE, context: { permissions: ['clipboard-read', 'clipboard-write'] } },
  async ({ page, world, backend }) => {
    const { enter, press, button, sees, field, closeSheet, sheetsGone } = on(page);
    // The pattern is built anew at each call, because a refresh changes the equity in the backend
    // and the screen must show the current one, with two decimals.
    const equity = () => new RegExp(`^\\$ ${world.person(ILSE).accounts[1]?.equity.toFixed(2)}$`);
    // The ordinal is the total number of updates so far, so the caller counts on across screens: 1
    // in the list, 2 in the details.
    const refresh = async (ordinal: number) => {
      await press('Equity');
      await backend.received('user.ct.investor.update', ordinal);
      await sees(equity());
    };
    await enter('Investment results');
    // Capitals and a space at the end still find Carry Trade, so the search ignores both.
    await field('Search').fill('TRADE ');
    await sees(equity());
    await gone(button(/Steady Harbour.*risk/));
    await refresh(1);

    // Without the referral code the link would earn the user nothing, so it is not offered until the code has loaded.
    const undo = backend.fail('user.partner.getInfo', 'lost');
    await press('Share strategy');
    await button('Retry').waitFor();
    undo();
    backend.answer('user.partner.getInfo', { referralCode: 'K7Q2M9', isMain: false });
    await press('Retry');
    await press(/^Copy https/);
    await sees('Link copied');
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(
      `https://my.brimora.example/guest/ct-strategies/${strategyOf(world, 'Carry Trade').id}?ib=K7Q2M9`,
    );
    // Refreshing and sharing from the list work with the data it already has, without loading the
    // investment separately.
    expect(backend.requests('user.ct.investor.getSingle')).toEqual([]);
    await closeSheet();

    await press('Open');
    await sees('Open trades');
    await refresh(2);

    backend.fail('user.ct.investor.detach', 'refusal', { once: true });
    await press('Disconnect');
    await sees('Disconnect Strategy');
    await press('Disconnect');
    await sees(REFUSAL);
    await pressTwice(button('Disconnect'));
    await sees('No past investments');
    await sheetsGone();
    // One refused request and one from the double press. A third would mean that the second press
    // got through.
    expect(backend.requests('user.ct.investor.detach')).toHaveLength(2);
  },
);

journey(
  'an investor sees what has changed in the meantime, and can leave a strategy whatever the connection is like',
  {
    as: ILSE,
    given: (world) => {
      for (const { account } of investmentsOf(world)) account.metaServerEnabled = false;
    },
  },
  async ({ page, world, backend, answered }) => {
    const { enter, tab, press, button, sees, closeSheet, sheetsGone } = on(page);
    const [steady, carry] = investmentsOf(world);
    const LIST = 'user.ct.investor.getAll';
    // Serves both investments in turn: once the first has ended, the same button belongs to the
    // one that is left.
    const disconnect = async () => {
      await press('Disconnect');
      await sees('Disconnect Strategy');
      await press('Disconnect');
    };
    await enter('Investment results');
    await press('Disconnect');
    await sees(/^Disconnecting is temporarily/);
    // The maintenance ends while the sheet is closed, and the next press finds out.
    await closeSheet();
    await answered();
    for (const { account } of [steady, carry]) account.metaServerEnabled = true;
    await press('Disconnect');
    await sees('Disconnect Strategy');
    // The trial click only proves that disconnecting is possible again. The investment must remain
    // for the steps below.
    await button('Disconnect').click({ trial: true });
    await closeSheet();

    await tab('Home');
    await answered();
    // The equity changes while the user is on another tab. With the list held, the screen can only
    // show the old amount at first, and the new one proves that the refetch was applied.
    steady.account.equityInUsd = 1234.56;
    const release = backend.hold(LIST);
    await enter();
    // The list can be used while it is refetched.
    await disconnect();
    // The backend has ended the investment although the list is still held, so disconnecting did
    // not wait for it.
    await eventually(() => Boolean(carry.detachedAt)).toEqual(true);
    release();
    await sheetsGone();
    await sees('$ 1,234.56');

    // From here on the list can't be loaded at all. Leaving the strategy must not depend on it.
    backend.fail(LIST, 'lost');
    await disconnect();
    await eventually(() => Boolean(steady.detachedAt)).toEqual(true);
  },
);

journey(
  'an investment that has ended cannot be disconnected again on its own screen',
  { as: ILSE },
  async ({ world, page, backend, device, answered }) => {
    const { enter, press, sees, shown, sheetsGone } = on(page);
    const DETACH = 'user.ct.investor.detach';
    const [steady, carry] = investmentsOf(world);
    await enter('Investment results');
    await press('Open');
    await sees('Details');
    // The backend carries out the request and only its response is lost, as the end date of the
    // investment shows below.
    backend.fail(DETACH, 'lostAnswer', { once: true });
    await press('Disconnect');
    await sees('Disconnect Strategy');
    await press('Disconnect');
    await page.getByText('Please look at your investments before you try again.').waitFor();
    await eventually(() => Boolean(carry.detachedAt)).toEqual(true);
    await sheetsGone();
    // After the error the screen must find out by itself that the investment has ended, and take
    // the button away.
    await eventually(() => shown('Disconnect').count()).toEqual(0);

    // Here the screen learns of the end before the response leads back to the list.
    await device((phone) => phone.back());
    await press('Open');
    await sees('Details');
    const respond = backend.hold(DETACH, { once: true });
    // The prepared answer replaces the backend's own handling, so this request ends nothing. That
    // leaves the moment of the end to the direct call of detach further down, while the response
    // is held.
    backend.answer(DETACH, null, { once: true });
    await press('Disconnect');
    await sees('Disconnect Strategy');
    await answered();
    await press('Disconnect');
    await backend.received(DETACH, 2);
    detach(steady);
    await device((phone) => phone.background());
    // The app returns after two minutes by its own clock, which makes its data old enough to be
    // fetched again, and the button has to disappear before the response is released.
    await page.clock.setSystemTime(Date.now() + 120_000);
    await device((phone) => phone.foreground());
    await eventually(() => shown('Disconnect').count()).toEqual(0);
    // The success now reaches a screen that already knows of the end. It must still lead back to
    // the list.
    respond();
    await sees('No past investments');
  },
);
