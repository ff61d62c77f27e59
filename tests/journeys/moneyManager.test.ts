import {
  ILSE,
  investInStrategy,
  MATEUS,
  PARTNER_CODE,
  strategyOf,
} from '../../preview/backend/areas/copy-trading';
import { connectionsOf, detach, followersOf } from '../../preview/backend/areas/copy-trading/connections';
import { accountOf, addAccount, walletOf } from '../../preview/backend/people';
import { VERA } from '../../preview/backend/startingPeople';
import { on, REFUSAL } from '../copyTradingSteps';
import { journey } from '../journey';
import { DOT, eventually, gone, openPicker, pressTwice } from '../steps';

const LOGO = {
  name: 'logo.png',
  type: 'image/png',
  data: DOT,
};

journey(
  'a strategy is created with a password, gets an investor and is deleted',
  {
    as: VERA,
    given: (world) => {
      const vera = world.person(VERA);
      addAccount(vera, { login: 5100640, currency: 'EUR', balance: 640 });
      Object.assign(strategyOf(world, 'Copper Kettle'), {
        manager: { person: vera, account: accountOf(vera, 101) },
        deletedAt: new Date().toISOString(),
      });
    },
  },
  async ({ page, world, backend, device }) => {
    const { enter, tab, press, button, sees, shown, field, toggle, choose, closeSheet, sheetsGone } =
      on(page);
    await enter('For money manager');
    await press('Current strategies');
    await press('Past strategies');
    await closeSheet();
    await sees('5100101');
    const ACCOUNTS = 'user.ct.manager.getAllMetaAccountsThatAreReadyToBeManagers';
    backend.answer(ACCOUNTS, [], { once: true });
    await press('Create Strategy');
    await press(/^Trading Account/);
    await press('Add account');
    await sees('Choose the account type:');
    await sheetsGone();
    await press('Back');
    await gone(shown('Choose the account type:'));
    await press('Back');

    backend.fail(ACCOUNTS, 'refusal', { once: true });
    const refused = page.waitForResponse(new RegExp(ACCOUNTS));
    await press('Create Strategy');
    await (await refused).finished();
    await press(/^Trading Account/);
    await press('Retry');
    await button('5100640 Balance 640.00 EUR').waitFor();
    await press('4100102 Balance 250.13 USD');
    await sheetsGone();
    await field('Strategy Name').fill('Calm Seas');
    await sees('Trades History Form field is required');
    await press('Trades History Form');
    await page.locator('dialog input').fill('2024-03-15');
    await press('OK');
    await field('Min Investment, USD').fill('250');
    await field('Strategy Description').fill('Slow and steady');

    await press(/^Coefficient/);
    await press('Select All');
    await press('Select All');
    await eventually(() => button('1x').isDisabled()).toEqual(true);
    await press('0.25');
    await closeSheet();

    // Turning a section off clears its fields and their errors.
    await toggle('Performance Fee').click();
    await field('Performance Fee, %').fill('2.5');
    await sees('Amount must be a whole number');
    await toggle('Performance Fee').click();
    await button('Create Strategy').click({ trial: true });
    await toggle('Performance Fee').click();
    await button('Create Strategy').and(page.locator(':disabled')).waitFor();
    await eventually(() => field('Performance Fee, %').inputValue()).toEqual('');
    await sees('Performance Fee: Amount must be a whole number');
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
    await field('Strategy Password').fill('open');
    await sees('Password Protected: Field content is too short');
    await field('Strategy Password').fill('opensesame');
    await field('Number of Activations').fill('3');
    await field('Password Description').fill('Ask me');

    await press('Create Strategy');
    await sees('Logo is missing. Please upload a logo to continue.');
    await device((phone, logo) => phone.pick(logo), LOGO);
    await press('Upload logo');
    await button('Upload logo').locator('img').waitFor();
    // Nothing is created while the logo is being replaced.
    const picker = await openPicker(button('Upload logo'));
    await button('Create Strategy').dispatchEvent('click');
    await picker.setFiles([]);
    const CREATE = 'user.ct.manager.convertExistingAccount';
    backend.fail(CREATE, 'lost', { once: true });
    await press('Create Strategy');
    // The user looks for the strategy first, and the form is still filled in afterwards.
    await press('My Strategies');
    await sees('There are no current strategies to show');
    await device((phone) => phone.back());
    await sheetsGone();
    await pressTwice(button('Create Strategy'));
    await sees('In Review');
    expect(backend.requests(CREATE).map(({ body }) => body)).toEqual(
      Array(2).fill({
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
      }),
    );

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
    for (const total of ['15', '30']) await sees(total);
    await choose('All fees', 'Entry Fee');
    await row.filter({ hasText: '$ 30.00$ 3.00$ 27.00' }).waitFor();
    await choose('All Period', 'Last month');
    await row.waitFor({ state: 'detached' });

    await tab('Overview');
    await sees('$ 39.00');
    await press('Delete');
    await press('Delete strategy');
    await sees('There are no current strategies to show');
    await sheetsGone();
    expect(strategy.deletedAt).toBeDefined();
  },
);

journey(
  'a strategy shows only its own settings and investors, and a refused change is undone',
  {
    as: MATEUS,
    context: { timezoneId: 'America/Lima' },
    given: (world) => {
      for (const one of connectionsOf(world).filter(({ person }) => /jonas|tomas/.test(person.user.email))) {
        one.attachedAt = '2025-03-01T02:30:00.000Z';
        if (one.strategy === strategyOf(world, 'Quiet Grid'))
          connectionsOf(world).push(
            ...Array.from({ length: 4 }, (_, index) => ({ ...one, id: 9900 + index })),
          );
      }
    },
  },
  async ({ page, world, backend, device, answered }) => {
    const { enter, tab, press, button, sees, shown, field, toggle, closeSheet, sheetsGone } = on(page);
    await enter('For money manager');
    await press(/Quiet Grid/);
    await page.getByRole('row').nth(4).waitFor();
    await press('Next page');
    await eventually(() => page.getByRole('row').count()).toEqual(1);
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
    await eventually(async () => [strategy.access, await shown('Initial password').count()]).toEqual([
      'protected',
      0,
    ]);
    for (const release of lists) release();

    await press('+ Add new password');
    await field('Password').fill('opensesame');
    await field('Number of users').fill('7');
    await press('Add Password');
    await sheetsGone();
    // The manager changes the password on the web, which must not be undone here, and adds another one.
    await button('Number of users, 7').waitFor();
    await answered();
    Object.assign(strategy.passwords[0] ?? {}, { password: 'openbarley' });
    strategy.passwords.unshift({ id: 1, password: 'openwheat', maxNumberOfUsages: 3, usages: 0 });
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
    await press(/^Number of users/);
    expect(await field('Number of users').inputValue()).toBe('12');
    await closeSheet();
    expect(strategy.passwords).toMatchObject([
      { password: 'openwheat', maxNumberOfUsages: 3 },
      { password: 'openbarley', maxNumberOfUsages: 9 },
    ]);

    const description = field('Password Description');
    const saveDescription = async () => {
      await press('Save');
      await sheetsGone();
    };
    backend.fail('user.ct.manager.update', 'refusal', { once: true });
    await press(/^Password Description/);
    await description.fill('Ask me');
    await saveDescription();
    await press(/^Password Description/);
    expect(await description.inputValue()).toBe('Ask me');
    // The manager opens the strategy to everybody on the web, which must not be undone here.
    await answered();
    strategy.access = 'public';
    await saveDescription();
    await eventually(() => strategy.passwordDescription).toEqual('Ask me');
    expect(strategy.access).toBe('public');
    backend.fail('user.ct.manager.update', 'lostAnswer', { once: true });
    await press(/^Password Description/);
    await description.fill('Ask him');
    await saveDescription();
    await press('Password Description, Ask him');
    await description.fill('Ask them');
    await closeSheet();
    await answered();
    // A value that has been changed elsewhere replaces a text that was typed before and not saved.
    strategy.passwordDescription = 'Ask her';
    await device((phone) => phone.background());
    await page.clock.setSystemTime(Date.now() + 120_000);
    await device((phone) => phone.foreground());
    await press('Password Description, Ask her');
    expect(await description.inputValue()).toBe('Ask her');
    await closeSheet();

    await tab('Investors');
    const row = page.getByRole('row', { name: 'jonas.weber' });
    const login = await row.getByText(/^\d{7}$/).innerText();
    await row.getByText('01.03.2025').waitFor();
    await field('Search by account number').fill(`٠${login} `);
    await shown('li.na@mail.example').waitFor({ state: 'detached' });
    await press(`Disconnect Investor ${login}`);
    await press('Disconnect');
    await sees('No data');
    await sheetsGone();
    // Clearing the search also clears the range of connection dates.
    await press('Date');
    await press('Previous');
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
    await eventually(() => row.count()).toEqual(0);
  },
);

journey(
  'a sheet closes when the strategy that it belongs to disappears from the list',
  { as: MATEUS },
  async ({ page, backend }) => {
    const { enter, tab, press, button, sees, shown, field, sheetsGone } = on(page);
    await enter('For money manager');
    // The strategy is deleted, but the response is lost. The sheet stays open for another attempt, until the
    // refetched list no longer has the card to which the sheet belongs.
    backend.fail('user.ct.manager.archive', 'lostAnswer');
    await press('Delete');
    await press('Delete strategy');
    await page.getByText('Please see whether it has been done before you try again.').waitFor();
    await shown('Quiet Grid').waitFor({ state: 'detached' });
    await sheetsGone();

    await press('View details');
    await press('Show more');
    await sees('0.25, 0.5, 1, 2, 3');
    expect(await button('Connect to strategy').count()).toBe(0);
    await press('Back');
    await tab('Available Strategies');
    await field('Search').fill('Yen');
    await press(/Yen Drift/);
    await sees('You cannot connect to this strategy.');
  },
);

journey(
  'a manager is told of an investor who has joined since, before the strategy is deleted',
  {
    as: MATEUS,
    given: (world) => {
      for (const follower of followersOf(world, strategyOf(world, 'Yen Drift'))) detach(follower);
    },
  },
  async ({ page, world, answered }) => {
    const { enter, press, sees, shown, closeSheet } = on(page);
    const balances = () => shown("Investors' Balance").count();
    await enter('For money manager');
    await press(/Yen Drift/);
    await sees('You don’t have followers yet');
    await press('Delete');
    await sees('Are you sure you want to delete strategy?');
    expect(await balances()).toBe(1);
    await closeSheet();

    await answered();
    const ilse = world.person(ILSE);
    const { id } = strategyOf(world, 'Yen Drift');
    investInStrategy(ilse, id, {}, { from: walletOf(ilse), amount: 1000 });
    await press('Delete');
    await sees('Are you sure you want to delete strategy?');
    // One is on the card and one in the sheet.
    expect(await balances()).toBe(2);
  },
);

journey(
  'only one strategy at a time can be deleted, and the end of a maintenance shows at the next press',
  {
    as: MATEUS,
    given: (world) => {
      strategyOf(world, 'Yen Drift').metaServerEnabled = false;
    },
  },
  async ({ page, world, backend, answered }) => {
    const { enter, tab, press, sees, shown, closeSheet } = on(page);
    const LIST = 'user.ct.manager.getAll';
    await enter('For money manager');
    await sees('Yen Drift');
    await tab('Home');
    await answered();
    backend.fail(LIST, 'refusal', { once: true });
    await enter();
    await answered();

    const release = backend.hold(LIST);
    for (const place of [0, 1]) {
      const another = page.getByRole('button', { name: 'Delete', exact: true }).nth(place);
      await another.click({ timeout: 3000 }).catch(() => {});
    }
    release();
    await sees('Are you sure you want to delete strategy?');
    await answered();
    expect(await shown('Are you sure you want to delete strategy?').count()).toBe(1);
    await closeSheet();

    await press(/Yen Drift/);
    await tab('Investors');
    await press(/^Disconnect investor/i);
    await sees(/^Disconnecting is temporarily/);
    await closeSheet();
    await answered();
    strategyOf(world, 'Yen Drift').metaServerEnabled = true;
    await press(/^Disconnect investor/i);
    await answered();
    expect(await shown(/^Disconnecting is temporarily/).count()).toBe(0);
  },
);

journey(
  'the question whether to delete a strategy does not open above a sheet that was opened since',
  { as: MATEUS },
  async ({ page, backend, answered }) => {
    const LIST = 'user.ct.manager.getAll';
    const { enter, press, button, sees, shown } = on(page);
    await enter('For money manager');
    await sees('Yen Drift');
    await answered();
    const release = backend.hold(LIST);
    await button('Delete').click();
    await press('Current strategies');
    await sees('Select strategies');
    release();
    await answered();
    await page.waitForTimeout(500);
    expect(await shown('Are you sure you want to delete strategy?').count()).toBe(0);
  },
);
