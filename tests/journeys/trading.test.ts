import type { Page } from 'playwright-core';
import type { MetaAccountBonus, MetaAccountDeal, MetaAccountType } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { ACCOUNT_TYPES } from '../../preview/backend/accountTypes';
import { dealsOf } from '../../preview/backend/areas/trading';
import { accountOf } from '../../preview/backend/people';
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { signIn } from '../signIn';
import { button, eventually, gone, openAccount, pressTwice } from '../steps';

/** Selects an action in the "More" sheet of an account's overview. */
async function choose(page: Page, action: string) {
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByText('Your Account').waitFor();
  await page.getByRole('button', { name: action, exact: true }).last().click();
}

journey(
  'an account is opened, renamed, given a new password and deleted',
  { as: VERA },
  async ({ page, world }) => {
    await page.getByRole('button', { name: 'Add', exact: true }).click();
    await page.getByRole('button', { name: 'Choose' }).first().click();
    await page.getByLabel('Account Name (optional)').fill('Holidays');
    await page.getByLabel('Trader Password').fill('Secret12');
    await page.getByRole('button', { name: 'Create' }).click();
    await page.getByLabel('Trader Password').fill('Secret12!');
    await page.getByRole('button', { name: 'Create' }).click();

    // The new account is in every list.
    await page.getByText('Holidays').waitFor();
    const opened = new RegExp(String(world.people[0]?.accounts.at(-1)?.login));
    await page.getByRole('tab', { name: 'Funds' }).click();
    await page.getByRole('link', { name: 'See all' }).first().click();
    await page.getByRole('tab', { name: 'MT5' }).click();
    await page.getByRole('link', { name: opened }).last().click();
    await page.getByRole('tab', { name: opened, selected: true }).waitFor();

    await choose(page, 'Edit');
    const name = page.getByLabel('Account Name (optional)');
    await name.fill('');
    await eventually(() => page.getByRole('button', { name: 'Submit' }).isDisabled()).toEqual(true);
    await name.fill('Rainy days');
    await page.getByRole('button', { name: 'Submit' }).click();
    await page.getByText('Rainy days').last().waitFor();

    await choose(page, 'Change password');
    await page.getByText('Change Trader Password').click();
    await page.getByLabel('Set a password').fill('Changed12!');
    await page.getByLabel('Repeat password').fill('Changed12?');
    await page.getByText('Passwords should match').waitFor();
    await page.getByLabel('Repeat password').fill('Changed12!');
    await page.getByRole('button', { name: 'Submit' }).last().click();
    await page.getByLabel('Repeat password').waitFor({ state: 'detached' });
    await page.getByRole('button', { name: 'Back' }).last().click();

    // The balance of a deleted account goes to the wallet, which is then shown instead of the account.
    const account = world.people[0]?.accounts.at(-1);
    if (account) account.balance = 59.45;
    await choose(page, 'Delete account');
    await page.getByRole('button', { name: 'Delete', exact: true }).click();
    await page.getByRole('tab', { name: /Wallet \$ 1,900.00/, selected: true }).waitFor();
    await gone(page.getByText('Rainy days'));
    await eventually(() => page.getByText('Payment History').count()).toEqual(1);
  },
);

journey('a late response does not navigate a user who has left', { as: VERA }, async ({ page, backend }) => {
  const back = () => page.getByRole('button', { name: 'Back' }).last().click();
  const answerCreation = backend.hold('user.meta.account.create');
  await openAccount(page, 'Holidays');
  await backend.received('user.meta.account.create');
  await back();
  await back();

  await page.getByText('5100101').click();
  const overview = page.getByRole('tab', { name: /5100101/, selected: true });
  await overview.waitFor();
  answerCreation();
  await page
    .getByRole('tab', { name: /Standard 51/ })
    .last()
    .waitFor();

  const answerRenaming = backend.hold('user.meta.account.rename');
  await choose(page, 'Edit');
  await page.getByLabel('Account Name (optional)').fill('Rainy days');
  await page.getByRole('button', { name: 'Submit' }).click();
  await backend.received('user.meta.account.rename');
  await back();
  answerRenaming();
  await page.getByText('Rainy days').last().waitFor();
  await page.waitForTimeout(500);
  expect(await overview.isVisible()).toBe(true);
});

const voucher: MetaAccountBonus = {
  type: 'voucher',
  bonusProgram: 'Welcome voucher',
  bonusProgramToUserStatus: 'active',
  bonusOperationId: 900,
  bonusOperationStatus: 'creditedIn',
  bonusOperationResult: 'success',
  credit: 5000,
  availableAmountForTransfer: 5000,
  minProfitForReturn: 0,
  canTransferCreditToBalance: false,
  tradedLots: 1,
  lotsToTrade: 0,
  workOffTimeLimit: 60,
};

journey(
  "the account overview shows new figures, and a bonus is paid out in the account's currency",
  {
    given: ({ people }) => {
      const cents = people[0]?.accounts[1];
      if (cents) cents.bonuses = [{ ...voucher }];
    },
  },
  async ({ page, world, backend, device, answered }) => {
    const cents = world.people[0]?.accounts[1];
    if (!cents) throw new Error('Vera has no account in cents');
    await signIn(page);
    await page.getByText('4100102').click();
    const balance = page.getByRole('button', { name: /Balance$/ });
    await balance.getByText('USC 25,013.00').waitFor();

    await answered();
    cents.balance = 30_000;
    await device((phone) => {
      phone.background();
      phone.foreground();
    });
    await balance.getByText('USC 30,000.00').waitFor();

    await page.getByRole('button', { name: /Leverage$/ }).click();
    await page.getByRole('button', { name: '200', exact: true }).click();
    await page.getByRole('button', { name: '1:200 Leverage' }).waitFor();

    const payOut = async () => {
      await page.getByRole('button', { name: 'Withdraw profit' }).click();
      await page.getByText('USC 5,000.00 will be withdrawn to your Balance.').waitFor();
      await pressTwice(page.getByRole('button', { name: 'Yes' }));
    };
    await page.getByRole('button', { name: /Used Bonus$/ }).click();

    // The profit melts away while the sheet is open, and comes back.
    await page.getByRole('button', { name: 'Withdraw profit' }).click();
    const yes = page.getByRole('button', { name: 'Yes' });
    for (const profit of [0, 5000]) {
      await answered();
      Object.assign(cents.bonuses?.[0] ?? {}, { availableAmountForTransfer: profit });
      await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 120_000);
      await device((phone) => [phone.background(), phone.foreground()]);
      await eventually(() => yes.isDisabled()).toEqual(!profit);
    }
    await page.getByRole('button', { name: 'No', exact: true }).click();
    await yes.waitFor({ state: 'detached' });

    await payOut();
    await page.getByText('The credit cannot be transferred yet').waitFor();
    Object.assign(cents.bonuses?.[0] ?? {}, { canTransferCreditToBalance: true });
    await payOut();
    await balance.getByText('USC 35,000.00').waitFor();
    await page.getByText('Used Bonus').waitFor({ state: 'detached' });
    expect(backend.requests('user.bonus.program.transferCreditToBalance')).toHaveLength(2);
  },
);

/** The last day of last month in UTC. Late on that day the next month has already begun in Auckland. */
const lastDay = () => new Date(new Date().setUTCDate(0)).toISOString().slice(0, 10);

journey(
  'the trades of last month are selected by the days of the trade server, not of the phone',
  {
    context: { timezoneId: 'Pacific/Auckland' },
    as: VERA,
    given: (world) => {
      const deal: MetaAccountDeal = {
        id: 4711,
        params: {
          type: 'trade',
          symbol: 'XAUUSD',
          direction: 'buy',
          volume: 0.3,
          openTime: `${lastDay()}T20:15:00`,
          closeTime: `${lastDay()}T23:30:00`,
          totalProfit: -18.4,
          reasonEnum: 'mobile',
          comment: '',
        },
      };
      dealsOf(world.person(VERA))[101] = [deal];
    },
  },
  async ({ page, world, open }) => {
    await open('AccountOverviewScreen', { unit: accountOf(world.person(VERA), 101) });
    await page.getByRole('button', { name: 'More' }).click();
    await page.route(/deal\.getRange/, (route) => route.fulfill({ status: 500, json: {} }));
    await page.getByRole('button', { name: 'Trades History' }).click();
    await page.getByText('Unexpected error. Check your internet connection.').waitFor();
    await page.unroute(/deal\.getRange/);
    await page.getByRole('button', { name: 'Retry' }).click();
    await page.getByText('No transactions yet!').waitFor();

    await page.getByText('This month').click();
    await page.getByRole('button', { name: 'Last month' }).click();
    const [year, month, day] = lastDay().split('-');
    await page.getByText(`${day}.${month}.${year}`, { exact: true }).waitFor();
    await page.getByText('ID: 4711').click();
    await page.getByText('Trade ID').waitFor();
    await page.getByText(`${day}.${month}.${year}, 23:30`).first().waitFor();
    await page.getByText('XAUUSD').first().waitFor();
  },
);

const HOUR_MS = 3_600_000;

journey(
  'an account in a contest cannot trade before the contest starts',
  {
    as: VERA,
    given: (world) => {
      accountOf(world.person(VERA), 101).contest = {
        id: 12,
        contestName: 'Spring Cup',
        displayName: { translations: { en: 'Spring Cup' } },
        startDate: new Date(Date.now() + HOUR_MS).toISOString().slice(0, 19),
        disabledBeforeRunningContest: true,
        depositForbidden: false,
        withdrawalForbidden: false,
      };
    },
  },
  async ({ page }) => {
    const notice = page.getByText(/^You cannot trade on the account before/);
    const trade = page.getByRole('button', { name: 'Trade', exact: true }).first();
    await notice.waitFor();
    await eventually(() => trade.isDisabled()).toEqual(true);
    await page.clock.setSystemTime(Date.now() + 2 * HOUR_MS);
    await gone(notice);
    await eventually(() => trade.isDisabled()).toEqual(false);
  },
);

journey(
  'the account overview tells that a demo account was removed, and no longer offers a refused leverage',
  { as: VERA },
  async ({ page, world, backend, open }) => {
    const info = (accountType: Partial<MetaAccountType>) => ({
      accountTypes: ACCOUNT_TYPES.map((type) => ({
        ...type,
        accounts: [],
        ...(type.id === 4 && accountType),
      })),
    });
    const leverage = (value: string) => button(page, value);
    backend.answer('user.meta.getInfo', info({ accounts: [{ id: 103, isRemoved: true }] }));
    await open(MainStackScreens.AccountOverview, { unit: accountOf(world.person(VERA), 103) });
    await button(page, /Trading platform/).click();
    await page.getByText('Deleted from MT5').waitFor();

    await button(page, 'Edit').last().click();
    backend.answer('user.meta.getInfo', info({ leverages: [50, 100] }));
    backend.fail('user.meta.changeLeverage', 'refusal');
    await leverage('200').click();
    await page.getByText('The backend says no').waitFor();
    await button(page, 'Edit').last().click();
    await leverage('50').waitFor();
    await gone(leverage('200'));
  },
);

journey(
  'the account overview returns to its top when it no longer needs to scroll after a card is folded',
  { as: VERA },
  async ({ page, world, open, answered }) => {
    await open('AccountOverviewScreen', { unit: accountOf(world.person(VERA), 101) });
    const header = async () => (await button(page, 'Withdrawal').boundingBox())?.y ?? 0;
    const platform = button(page, /Trading platform$/);
    await platform.waitFor();
    await answered();
    // Measured before the first click, because `click` may also scroll the page.
    const atTop = await header();
    await button(page, /Balance$/)
      .last()
      .click();
    await platform.click();
    await page.getByText('Server name').waitFor();
    await platform.hover();
    // The page is too short to scroll until the card has unfolded.
    await eventually(async () => {
      await page.mouse.wheel(0, 400);
      return (await header()) < atTop - 50;
    }).toEqual(true);
    await platform.click();
    await eventually(header).toEqual(atTop);
  },
);

journey(
  'an MT5 account opens in the web terminal of its server',
  { settings: { WEB_TERMINALS: 'Other=https://other.example,BrimoraIntl_Live2=https://terminal.example' } },
  async ({ page, device }) => {
    await page.route('https://terminal.example/**', (route) => route.fulfill({ body: 'The terminal' }));
    await signIn(page);
    await page.getByRole('button', { name: 'Trade', exact: true }).first().click();
    await page.getByText('Trade in App', { exact: true }).click();
    await page.frameLocator('iframe').getByText('The terminal').waitFor();
    expect(await device((phone) => phone.page?.source)).toEqual({
      uri: expect.stringMatching(
        /^https:\/\/terminal.example\/terminal\?mode=connect&.*&login=5100101&lang=en$/,
      ),
    });
  },
);
