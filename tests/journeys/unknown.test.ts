import { ACCOUNT_TYPES } from '../../preview/backend/accountTypes';
import { ILSE } from '../../preview/backend/areas/copy-trading';
import { accountOf } from '../../preview/backend/people';
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';

journey(
  'data that failed to load is shown neither as a wrong total nor as an empty list',
  {
    as: VERA,
    given: (_, backend) => {
      backend.answer('user.meta.account.getAll', null);
      backend.fail('def.user.user.getCurrentUserInfo', 'refusal');
      backend.answer('def.user.language.getLanguages', null);
    },
  },
  async ({ page, open }) => {
    await page.getByRole('button', { name: 'Retry' }).waitFor();
    expect(await page.getByText(/You have no|1,840\.55/).count()).toBe(0);

    await page.getByRole('tab', { name: 'Funds' }).click();
    await page.getByText('$ 1,840.55').waitFor();
    expect(await page.getByText('$ 1,840.55').count()).toBe(1);

    await open('InternalTransfer');
    await page
      .getByRole('button', { name: /Select/ })
      .first()
      .click();
    await page.getByText('1,840.55 USD').waitFor();
    await page.getByRole('button', { name: 'Retry' }).waitFor();

    await open('NotificationsSettingsScreen', { userId: 1 });
    await page.getByRole('button', { name: 'Language, Select' }).waitFor();
  },
);

journey(
  'languages that failed to load can be loaded again',
  { given: (_, backend) => void backend.answer('def.user.language.getLanguages', null) },
  async ({ page, backend }) => {
    await page.getByText('Login', { exact: true }).waitFor();
    await page.getByRole('button', { name: 'Language' }).click();
    await page.getByRole('button', { name: 'Retry' }).click({ trial: true });
    backend.answer('def.user.language.getLanguages', [{ id: 1, shortName: 'en', fullName: 'English' }]);
    await page.getByRole('button', { name: 'Retry' }).click();
    await page.getByRole('button', { name: 'English' }).waitFor();
  },
);

let mendRights: () => void;
let mendTypes: () => void;

journey(
  'rights and account types that failed to load show an error and can be loaded again',
  {
    as: VERA,
    given: (world, backend) => {
      world.person(VERA).accounts.pop();
      mendRights = backend.fail('user.rights.get', 'refusal');
      mendTypes = backend.fail('user.meta.getInfo', 'refusal');
    },
  },
  async ({ page, world, backend, device, open, answered }) => {
    await page.getByText('5100101').waitFor();
    await answered();
    mendRights();
    const asked = backend.requests('user.rights.get').length;
    const release = backend.hold('user.rights.get');
    await page.getByRole('button', { name: 'Deposit' }).first().click();
    await page.getByText('Your permissions could not be loaded').waitFor();
    release();

    await page.getByRole('button', { name: 'Real', exact: true }).click();
    await page.getByRole('button', { name: /^Demo Accounts/ }).click();
    await page.getByRole('button', { name: 'Create Account' }).click();
    await page.getByRole('button', { name: 'Retry' }).waitFor();
    await page.getByText('The backend says no').waitFor();
    await device(({ back }) => back());

    await open('AccountOverviewScreen', { unit: accountOf(world.person(VERA), 101) });
    await page.getByRole('button', { name: /Leverage$/ }).click();
    await page.getByRole('button', { name: 'Retry' }).waitFor();
    mendTypes();
    await page.getByRole('button', { name: 'Retry' }).click();
    await page.getByRole('button', { name: '200', exact: true }).waitFor();
    await backend.received('user.rights.get', asked + 1);
  },
);

journey(
  'accounts without a type or a list of its accounts are shown, and so are payments without figures',
  {
    as: VERA,
    given: (world, backend) => {
      const accountTypes = ACCOUNT_TYPES.map((type) => ({ ...type, accounts: null as never }));
      backend.answer('user.meta.getInfo', { accountTypes });
      const vera = world.person(VERA);
      Object.assign(accountOf(vera, 101), { type: undefined });
      for (const { from, to } of vera.transactions) {
        for (const side of [from, to]) Object.assign(side, { amount: null, commission: undefined });
      }
    },
  },
  async ({ page, device }) => {
    for (const name of [/5100101/, /4100102/]) {
      await page.getByRole('link', { name }).click();
      await page.getByRole('button', { name: /Leverage$/ }).waitFor();
      await page.getByRole('button', { name: 'Back' }).click();
    }
    await page.getByRole('tab', { name: 'Funds' }).click();
    await page.getByText(/^ID: /).first().click();
    await page.getByText('Fee', { exact: true }).waitFor();
    expect(await device((phone) => phone.errors)).toEqual([]);
  },
);

let reconnect: () => void;

journey(
  'data that could not load without a connection is refetched automatically later',
  {
    as: ILSE,
    given: (_, backend) => {
      reconnect = backend.fail('user.ct.isVisible', 'lost');
    },
  },
  async ({ page, backend, open }) => {
    const tab = page.getByRole('tab', { name: 'CopyTrade' });
    // The first request and its two retries.
    await backend.received('user.ct.isVisible', 3);
    expect(await tab.count()).toBe(0);
    reconnect();
    await open('SettingsScreen');
    await open('HomeScreen');
    await tab.waitFor();
  },
);
