import type { Page } from 'playwright-core';
import {
  ILSE,
  investInStrategy,
  MATEUS,
  PARTNER_CODE,
  STRATEGY_PASSWORD,
  strategyOf,
} from '../../preview/backend/areas/copy-trading';
import { walletOf } from '../../preview/backend/people';
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { pressTwice } from '../steps';

const REFUSAL = 'The backend says no';
const LOGO = {
  name: 'logo.png',
  type: 'image/png',
  data: 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
};

/** What stands on top is the last of its name. */
function on(page: Page) {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
  const shown = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
  const tab = (name: string) => page.getByRole('tab', { name }).click();
  const dimmedLayer = page.getByRole('button', { name: 'Close' }).filter({ hasNot: page.locator('svg') });
  const sheetsGone = () => dimmedLayer.last().waitFor({ state: 'detached' });
  return {
    button,
    shown,
    tab,
    sheetsGone,
    press: (name: string | RegExp) => button(name).click(),
    sees: (text: string | RegExp) => shown(text).first().waitFor(),
    field: (name: string) => page.getByRole('textbox', { name, exact: true }).last(),
    toggle: (name: string) => page.getByRole('switch', { name }),
    async closeSheet() {
      await dimmedLayer.click({ position: { x: 5, y: 5 } });
      await sheetsGone();
    },
    /** Opens a chooser and picks from its sheet, which then closes. */
    async choose(chooser: string | RegExp, option: string | RegExp) {
      await button(chooser).click();
      await button(option).click();
      await sheetsGone();
    },
    async enter(innerTab?: string) {
      await tab('CopyTrade');
      if (innerTab) await tab(innerTab);
    },
  };
}

journey(
  'the rating is paged, sorted and searched, and a late answer replaces no newer one',
  { as: VERA },
  async ({ page, backend }) => {
    const { enter, press, button, sees, shown, field, closeSheet } = on(page);
    const RATING = 'user.ct.rating.getRange';
    const asked = async (ordinal: number) => {
      const { params, body } = await backend.received(RATING, ordinal);
      return [params.skip, body.orderBy, body.direction, body.conditions.name].join(' ').trim();
    };
    await enter();
    await sees('Steady Harbour');
    await press('Next page');
    await sees('Two Moons');

    await press('Sort by');
    await press('Growth');
    expect(await asked(3)).toBe('20 cache.rating desc');
    await press('High to low');
    expect(await asked(4)).toBe('20 cache.rating asc');
    await closeSheet();

    // The first letter leads back to the first page at once; the others wait until the typing is over.
    await page.clock.install();
    await page.clock.pauseAt(Date.now() + 60_000);
    const release = backend.hold(RATING, { once: true });
    await field('Search').pressSequentially('gold');
    expect(await asked(5)).toBe('0 cache.rating asc g');
    await page.clock.resume();
    await sees('Gold Vault');
    expect(await asked(6)).toBe('0 cache.rating asc gold');
    const late = page.waitForResponse(/rating\.getRange/);
    release();
    await late;
    await button(/Gold Vault/)
      .getByRole('img', { name: 'Password Protected' })
      .waitFor();
    expect(await shown('Night Scalper').count()).toBe(0);

    const undo = backend.fail(RATING);
    await field('Search').fill('no such name');
    await button('Retry').waitFor();
    undo();
    await press('Retry');
    await sees('No strategies found');
  },
);

journey(
  'each strategy shows its own yields and trades, and says why it cannot be joined',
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
    // The same numbers are per cent in the line and fractions in the bars.
    await sees('0.30%');
    await sees('30.00%');
    await sees('EURUSD');
    await press('Show more');
    await sees('2% / 15%');
    await choose('All period', '1 day');
    expect((await backend.received('user.ct.rating.getYieldChart', 3)).body).toMatchObject({
      id: strategy.id,
      timeFrame: 'hour',
    });
    undo();

    await press('Back');
    backend.hold('user.ct.rating.getYieldChart');
    backend.hold('user.ct.manager.deal.getRange');
    await field('Search').fill('Tide');
    await press(/Tide Table/);
    await press('Connect to strategy');
    await sees(/^Copying is temporarily unavailable/);
    expect(await button('Connect').isDisabled()).toBe(true);
    expect(await shown(/^(0\.30%|30\.00%|EURUSD)$/).count()).toBe(0);
    await closeSheet();

    const vera = world.person(VERA);
    const { id } = strategyOf(world, 'Steady Harbour');
    for (const amount of [100, 200]) investInStrategy(vera, id, {}, { from: walletOf(vera), amount });
    await press('Back');
    await field('Search').fill('Steady');
    await press(/Steady Harbour/);
    await page.locator('[aria-busy=false]', { hasText: 'Connect to strategy' }).click();
    await sees('Strategy connection limit');
  },
);

journey(
  'a protected strategy is joined by code, password and deposit, and left again',
  { as: VERA },
  async ({ page, world, backend, device }) => {
    const { enter, press, button, sees, field, choose, sheetsGone } = on(page);
    const CHECKS = ['user.partner.isReferralCodeValid', 'user.ct.manager.checkPassword'] as const;
    const checksMade = () => CHECKS.map((name) => backend.requests(name).length);
    const openSheet = () => page.locator('[aria-busy=false]', { hasText: 'Connect to strategy' }).click();
    await enter();

    // A public strategy asks nothing.
    await press(/Steady Harbour/);
    await openSheet();
    await press('Connect');
    await sees('Deposit to strategy');
    expect(checksMade()).toEqual([0, 0]);
    await press('Back');
    await sheetsGone();
    await press('Back');

    await press(/Gold Vault/);
    await openSheet();
    await press(/^Risk Settings/);
    await press('High Risk (2x risk of Master Strategy)');
    await field('Strategy Password').fill('Guessed99');
    await press('Partner code');
    await field('Partner code').fill('NOBODY');
    await press('Connect');
    await sees('Partner code is invalid');
    expect(checksMade()).toEqual([1, 0]);

    await field('Partner code').fill(PARTNER_CODE);
    await pressTwice(button('Connect'));
    await sees('Invalid password');
    await sheetsGone();
    expect(checksMade()).toEqual([2, 1]);

    backend.fail('user.ct.manager.checkPassword', 'lost', { once: true });
    await openSheet();
    await field('Strategy Password').fill(STRATEGY_PASSWORD);
    await press('Connect');
    await sees(/Check your internet connection/);
    await sheetsGone();
    await openSheet();
    await press('Connect');

    await page.getByRole('radio', { name: 'Wallet' }).click();
    await press('Next');
    await page.getByRole('textbox').filter({ visible: true }).last().fill('500');
    await press('Summary');
    await press('Complete');
    await press('Return to investments');
    await button(/Gold Vault.*High risk/).waitFor();
    // Less 2 % for the entry and the first subscription.
    await sees('$ 480.00');
    expect((await backend.received('user.funds.fromWalletToInvestor')).body.extra).toEqual({
      coefficient: 2,
      password: STRATEGY_PASSWORD,
      partnerCode: PARTNER_CODE,
    });
    expect(walletOf(world.person(VERA)).balance).toBe(1340.55);
    const records = await device(({ errors, analytics }) => JSON.stringify([errors, analytics]));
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
  'an investment is refreshed, shared and disconnected from its own screen',
  { as: ILSE, context: { permissions: ['clipboard-read', 'clipboard-write'] } },
  async ({ page, world, backend }) => {
    const { enter, press, button, sees, field, closeSheet, sheetsGone } = on(page);
    const equity = () => new RegExp(`^\\$ ${world.person(ILSE).accounts[1]?.equity.toFixed(2)}$`);
    const refresh = async (ordinal: number) => {
      await press('Equity');
      await backend.received('user.ct.investor.update', ordinal);
      await sees(equity());
    };
    await enter('Investment results');
    await field('Search').fill('CARRY');
    await sees(equity());
    await refresh(1);
    expect(await button(/Steady Harbour.*risk/).count()).toBe(0);

    // Without the sharer's code the link would bring them nothing.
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
    expect(backend.requests('user.ct.investor.detach')).toHaveLength(2);
  },
);

journey(
  'a strategy is created, protected, followed and deleted',
  { as: VERA },
  async ({ page, world, backend, device }) => {
    const { enter, tab, press, button, sees, field, toggle, choose, closeSheet, sheetsGone } = on(page);
    await enter('For money manager');
    const ACCOUNTS = 'user.ct.manager.getAllMetaAccountsThatAreReadyToBeManagers';
    backend.fail(ACCOUNTS, 'refusal', { once: true });
    const refused = page.waitForResponse(new RegExp(ACCOUNTS));
    await press('Create Strategy');
    await (await refused).finished();
    await press(/^Trading Account/);
    await choose('Retry', '4100102 Balance 250.13 USD');
    await field('Strategy Name').fill('Calm Seas');
    await press('Trades History Form');
    await page.locator('dialog input').fill('2024-03-15');
    await press('OK');
    await field('Min Investment, USD').fill('250');
    await field('Strategy Description').fill('Slow and steady');

    await press(/^Coefficient/);
    await press('Select All');
    await press('Select All');
    expect(await button('1x').isDisabled()).toBe(true);
    await press('0.25');
    await closeSheet();

    // A section forgets its texts and their faults.
    await toggle('Performance Fee').click();
    await field('Performance Fee, %').fill('2.5');
    await sees('Amount must be a whole number');
    await toggle('Performance Fee').click();
    await button('Create Strategy').click({ trial: true });
    await toggle('Performance Fee').click();
    await button('Create Strategy').and(page.locator(':disabled')).waitFor();
    expect(await field('Performance Fee, %').inputValue()).toBe('');
    await field('Performance Fee, %').fill('20');
    await field('Agent Part, %').fill('5');

    await toggle('Subscription Fee').click();
    await field('Amount In USD').fill('15');
    await field('Agent Fee, %').fill('20');
    await toggle('Entry Fee').click();
    await field('Amount, $').fill('150');
    await page.getByRole('radio', { name: 'In %' }).click();
    await sees('Amount should not exceed 100');
    await field('% From Deposit').fill('3');
    await field('Agent Part, %').fill('10');
    await toggle('Password Protected').click();
    await field('Strategy Password').fill('opensesame');
    await field('Number of Activations').fill('3');
    await field('Password Description').fill('Ask me');

    await press('Create Strategy');
    await sees('Logo is missing. Please upload a logo to continue.');
    await device((phone, logo) => phone.pick(logo), LOGO);
    await press('Upload logo');
    await button('Upload logo').locator('img').waitFor();
    await pressTwice(button('Create Strategy'));
    await sees('In Review');
    expect(backend.requests('user.ct.manager.convertExistingAccount').map(({ body }) => body)).toEqual([
      {
        id: 102,
        name: 'Calm Seas',
        description: 'Slow and steady',
        logo: { fileName: LOGO.name, type: LOGO.type, data: LOGO.data },
        area: 'all',
        withdrawalPolicy: 'noLimit',
        coefficients: [1, 0.25],
        allowClosingOfOpenTrades: false,
        showOpenTradesForInvestors: false,
        access: 'protected',
        password: { password: 'opensesame', maxNumberOfUsages: 3 },
        passwordDescription: 'Ask me',
        startedAt: expect.any(String),
        calc: {
          minInvestment: 250,
          startedAt: '2024-03-15T00:00:00.000Z',
          performanceFee: { percentage: 20, partnerShareInPercentage: 5 },
          subscriptionFee: { amountInUsd: 15, partnerShareInPercentage: 20, period: 'month' },
          entryFee: { amount: 3, partnerShareInPercentage: 10, type: 'percentage' },
        },
      },
    ]);

    world.passTime();
    const ilse = world.person(ILSE);
    const strategy = strategyOf(world, 'Calm Seas');
    investInStrategy(
      ilse,
      strategy.id,
      { password: 'opensesame', partnerCode: PARTNER_CODE },
      { from: walletOf(ilse), amount: 1000 },
    );
    await press(/Calm Seas/);
    await tab('Investors');
    await sees(ILSE);
    await tab('Commission');
    const row = page.getByRole('row', { name: ILSE });
    await row.filter({ hasText: '$ 45.00$ 6.00$ 39.00' }).waitFor();
    await choose('All fees', 'Entry Fee');
    await row.filter({ hasText: '$ 30.00$ 3.00$ 27.00' }).waitFor();
    await choose('All Period', 'Last month');
    await row.waitFor({ state: 'detached' });

    await tab('Overview');
    await press('Delete');
    await press('Delete strategy');
    await sees('There are no current strategies to show');
    await sheetsGone();
    expect(strategy.deletedAt).toBeDefined();
  },
);

journey(
  'settings and investors are those of the strategy in hand, and what was not saved is not shown',
  { as: MATEUS },
  async ({ page, world, backend, device }) => {
    const { enter, tab, press, button, sees, shown, field, toggle, sheetsGone } = on(page);
    await enter('For money manager');
    await press(/Quiet Grid/);
    await tab('Investors');
    await sees('elena.rossi@mail.example');
    await tab('Settings');
    await button('Number of users, 50').waitFor();
    await device((phone, logo) => phone.pick(logo), LOGO);
    await press('Upload logo');
    await sees('In review');
    await press('Back');

    const strategy = strategyOf(world, 'Yen Drift');
    const held = (
      [
        'user.ct.manager.getSingle',
        'user.ct.manager.investor.getRange',
        'user.ct.manager.password.getRange',
        'user.application.tryGetLast',
      ] as const
    ).map((name) => backend.hold(name));
    const [record, ...lists] = held;
    await press(/Yen Drift/);
    await tab('Investors');
    await field('Search by account number').waitFor();
    expect(await shown('elena.rossi@mail.example').count()).toBe(0);
    await tab('Settings');
    await button('Upload logo').waitFor();
    expect([await toggle('Password Protected').count(), await shown('In review').count()]).toEqual([0, 0]);
    record?.();

    backend.fail('user.ct.manager.update', 'refusal', { once: true });
    await toggle('Password Protected').click();
    await sees(REFUSAL);
    await page.getByRole('switch', { checked: false }).waitFor();
    await toggle('Password Protected').click();
    await backend.received('user.ct.manager.password.getRange', 2);
    expect([strategy.access, await shown('Initial password').count()]).toEqual(['protected', 0]);
    for (const release of lists) release();

    await press('+ Add new password');
    await field('Password').fill('opensesame');
    await field('Number of users').fill('7');
    await press('Add Password');
    await sheetsGone();
    for (const [users, fails] of [
      ['9', false],
      ['12', true],
    ] as const) {
      if (fails) backend.fail('user.ct.manager.password.update');
      await press(/^Number of users/);
      await field('Number of users').fill(users);
      await press('Save');
      await sheetsGone();
      await button('Number of users, 9').waitFor();
    }
    expect(strategy.passwords).toMatchObject([{ password: 'opensesame', maxNumberOfUsages: 9 }]);

    await tab('Investors');
    const row = page.getByRole('row', { name: 'jonas.weber' });
    const login = await row.getByText(/^\d{7}$/).innerText();
    await field('Search by account number').fill(`0${login}`);
    await shown('li.na@mail.example').waitFor({ state: 'detached' });
    await press(`Disconnect Investor ${login}`);
    await press('Disconnect');
    await sees('No data');
    await sheetsGone();
    // Clearing the search drops the connection dates too.
    await press('Date');
    await press('Previous month');
    await press(/^(\w+ 10,|10 \w+) \d{4}$/);
    await press(/^(\w+ 20,|20 \w+) \d{4}$/);
    const ranged = page.waitForRequest((request) => /attachedFromAt/.test(request.postData() ?? ''));
    await press('Submit');
    expect((await ranged).postDataJSON()).toMatchObject({
      login: Number(login),
      attachedFromAt: expect.stringContaining('-10T00:00:00.000Z'),
      attachedToAt: expect.stringContaining('-20T23:59:59.999Z'),
    });
    await sheetsGone();
    await field('Search by account number').fill('');
    await sees('li.na@mail.example');
    expect(await row.count()).toBe(0);
  },
);

journey(
  'a card that goes while its sheet is open leaves nothing over the list',
  { as: MATEUS },
  async ({ page, backend }) => {
    const { enter, press, button, sees, shown, sheetsGone } = on(page);
    await enter('For money manager');
    // The sheet stays for another try, and the list that is read anew no longer has its card.
    backend.fail('user.ct.manager.archive', 'lostAnswer');
    await press('Delete');
    await press('Delete strategy');
    await shown('Quiet Grid').waitFor({ state: 'detached' });
    await sheetsGone();

    await press('View details');
    await press('Show more');
    await sees('0.25, 0.5, 1, 2, 3');
    expect(await button('Connect to strategy').count()).toBe(0);
  },
);
