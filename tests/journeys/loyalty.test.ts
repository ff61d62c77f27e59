import type { Page } from 'playwright-core';
import { MainStackScreens } from '@/core/navigation/routes';
import { book, LENA } from '../../preview/backend/areas/rewards/loyalty';
import { ordersOf } from '../../preview/backend/areas/rewards/market';
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { button, closeToast, eventually, gone, pressTwice, shown } from '../steps';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const card = (page: Page, kind: string, hasText: string) => page.getByTestId(kind).filter({ hasText });
const coins = (page: Page, amount: string) =>
  page.getByTestId('coins').getByText(amount, { exact: true }).waitFor();
const openProduct = (page: Page, name: string) => card(page, 'product', name).getByText('Details').click();
const buyIsOff = (page: Page) => page.getByRole('button', { name: 'Buy', disabled: true }).waitFor();

journey(
  'claimed coins pay for a service, whose bonus can then be activated',
  { as: VERA },
  async ({ page, world, backend, open, answered }) => {
    await page.clock.install();
    await open(MainStackScreens.LoyaltyProgram);
    await coins(page, '50');
    await button(page, 'Claim').click();
    await button(page, 'Claim Coins').waitFor();
    // The user may take long to read the sheet.
    await page.clock.fastForward(601_000);
    await answered();
    backend.fail('user.lp.rule.claim', 'refusal', { once: true });
    const reconnect = backend.fail('user.lp.rule.getAll', 'lost');
    await button(page, 'Claim Coins').click();
    await shown(page, 'The backend says no').waitFor();
    await closeToast(page);
    // The button waits for the terms, and the sheet says why.
    await button(page, 'Retry').waitFor();
    reconnect();
    await button(page, 'Claim Coins').click();
    await coins(page, '550');
    await gone(button(page, 'Claim Coins'));

    // The coins for a birthday can be claimed every year, even though they are listed under "Past".
    await button(page, 'Active').click();
    await button(page, 'Past').click();
    await button(page, 'Claim').click();
    await button(page, 'Claim Coins').click();
    await gone(button(page, 'Claim Coins'));
    book(world.person(VERA), { type: 'received', amount: 5 });
    // The phone's clock is slow.
    await page.clock.setSystemTime(Date.now() - 3_600_000);
    await tab(page, 'Coins History');
    await card(page, 'operation', 'First deposit').waitFor();
    await coins(page, '655');
    await page.clock.setSystemTime(Date.now());

    // While a service loads, the data of the previous one must not enable "Buy".
    await tab(page, 'Brimora Store');
    await openProduct(page, 'No-deposit bonus');
    await button(page, 'Buy').click({ trial: true });
    await button(page, 'Back').click();
    const release = backend.hold('user.lp.services.getSingle');
    // Spent on the web. The balance must agree with the refusal that follows.
    book(world.person(VERA), { type: 'spent', amount: 5 });
    await openProduct(page, 'Deposit boost');
    await buyIsOff(page);
    release();
    await shown(page, /You don't have enough Coins to buy this service/).waitFor();
    await button(page, 'Back').click();
    await coins(page, '650');

    await openProduct(page, 'No-deposit bonus');
    await button(page, 'Buy').click();
    await pressTwice(button(page, 'Confirm'));
    await shown(page, 'The service has already been received and cannot be bought again.').waitFor();
    await buyIsOff(page);
    expect(backend.requests('user.lp.services.order')).toHaveLength(1);
    await button(page, 'Go to Promotions').click();

    await card(page, 'bonus', 'QJclusive').getByText('Get bonus').click();
    backend.fail('user.bonus.activateBonusProgram', 'refusal', { once: true });
    await shown(page, 'Bonus Conditions').waitFor();
    await button(page, 'Get bonus').click();
    await shown(page, 'The backend says no').waitFor();
    await button(page, 'Get bonus').click();
    await shown(page, 'Bonus successfully applied').waitFor();
    await gone(button(page, 'Get bonus'));
    expect(world.person(VERA).accounts.at(-1)).toMatchObject({ isBonus: true, credit: 30 });

    // The history was loaded before the purchase, and must be refetched to show it.
    await open(MainStackScreens.LoyaltyProgram);
    await coins(page, '250');
    await tab(page, 'Coins History');
    await card(page, 'operation', 'Spent').getByText('400 Coins').waitFor();
  },
);

journey(
  'a product is ordered to an address, and its delivery is confirmed',
  { as: LENA },
  async ({ page, world, backend, open, device }) => {
    await open(MainStackScreens.LoyaltyProgram, { mainActiveTab: 'market', marketActiveTabNumber: 1 });
    await openProduct(page, 'Brimora cap');
    await shown(page, 'The product is temporarily unavailable for purchase.').waitFor();
    expect(await button(page, 'Buy').count()).toBe(0);
    await button(page, 'Back').click();

    await openProduct(page, 'T-shirt');
    await button(page, 'Preview 3').click();
    await button(page, 'Play the video').click();
    await page.waitForFunction('device.video === "Brimora_001"');
    await button(page, 'Previous').click();
    await page.waitForFunction('!device.video');

    await page.getByLabel('Last Name').fill(' O\u2019Hara ');
    await button(page, 'Country, United Kingdom').click();
    await button(page, 'France').click();
    await page.getByLabel('City').fill('Lyon');
    await page.getByLabel('Address').fill('12  rue de la Bourse');
    await page.getByLabel('Postal Code').fill('69002');
    await buyIsOff(page);
    await shown(page, 'Size field is required').waitFor();
    await page.getByRole('radio', { name: 'M', exact: true }).click();
    // Another country clears the number, which is then missing and not wrong.
    await button(page, 'GB +44').click();
    await button(page, 'France 33').click();
    await shown(page, 'Phone Number field is required').waitFor();
    await page.getByLabel('Phone Number').fill('61');
    await shown(page, 'Invalid number format').waitFor();
    await page.getByLabel('Phone Number').fill('612345678');
    await gone(shown(page, 'Invalid number format'));

    backend.fail('user.lp.goods.order', 'refusal', { once: true });
    await button(page, 'Buy').click();
    await button(page, 'Confirm').click();
    await shown(page, 'Order creation error').waitFor();
    await button(page, 'Confirm').waitFor({ state: 'detached' });
    await button(page, 'Buy').click();
    await pressTwice(button(page, 'Confirm'));
    await button(page, 'Orders History').click();
    expect(backend.requests('user.lp.goods.order').slice(1)).toEqual([
      {
        params: { id: '3' },
        body: {
          firstName: 'Lena',
          lastName: "O'Hara",
          countryId: 8,
          city: 'Lyon',
          address: '12 rue de la Bourse',
          postalCode: '69002',
          phoneNumber: '+33612345678',
          size: 'm',
        },
      },
    ]);

    const shirt = card(page, 'order', 'T-shirt');
    await shirt.getByText('Created').waitFor();
    await coins(page, '1,850');
    world.passTime();
    await shirt.getByText('Open details').click();
    await shown(page, 'France, Lyon, 12 rue de la Bourse, 69002').first().waitFor();
    backend.fail('user.lp.order.submitDelivery', 'lostAnswer', { once: true });
    await button(page, 'Yes, I received').click();
    await page.getByText('Please see whether it has been done before you try again.').waitFor();
    await shirt.getByText('Delivered').waitFor();
    expect(ordersOf(world.person(LENA)).map(({ state }) => state)).toEqual(['delivered', 'shipped']);

    await button(page, 'Back').click();
    await shown(page, 'Log Out').waitFor();
    await device((phone) => phone.back());
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  },
);

journey(
  'a profile that loads late fills only empty fields, and only touched fields show errors',
  { as: LENA },
  async ({ page, backend, open }) => {
    backend.answer('user.confirmation.profile.getSingle', { city: 'Leeds 2', address: '14 Kirkgate Market' });
    const release = backend.hold('user.confirmation.profile.getSingle');
    await open(MainStackScreens.LoyaltyProgram, { mainActiveTab: 'market', marketActiveTabNumber: 1 });
    await openProduct(page, 'mug');
    await page.getByLabel('First Name').fill('E');
    release();

    await shown(page, 'Symbol disallowed').waitFor();
    const values = () =>
      ['First Name', 'Last Name', 'Address'].map((label) => page.getByLabel(label).inputValue());
    await eventually(() => Promise.all(values())).toEqual(['E', 'Okafor', '14 Kirkgate Market']);
    expect(await shown(page, /too short|is required/).count()).toBe(0);
    await page.getByLabel('City').click();
    await shown(page, 'Field content is too short').waitFor();
  },
);

journey(
  'a service that fails to load after its purchase cannot be bought again',
  { as: LENA },
  async ({ page, backend, open }) => {
    await open(MainStackScreens.LoyaltyProgram, { mainActiveTab: 'market' });
    await openProduct(page, 'No-deposit bonus');
    await button(page, 'Buy').click();
    await button(page, 'Confirm').waitFor();
    const mend = backend.fail('user.lp.services.getSingle');
    await button(page, 'Confirm').click();
    await shown(page, 'Bonus received').waitFor();
    await buyIsOff(page);

    mend();
    await button(page, 'Retry').click();
    await shown(page, 'The service has already been received and cannot be bought again.').waitFor();
  },
);

journey(
  'after a purchase whose response is lost, a message leads to it, and the delivery address stays',
  { as: LENA },
  async ({ page, backend, open }) => {
    const buy = async () => {
      await button(page, 'Buy').click();
      await button(page, 'Confirm').click();
    };
    backend.fail('user.lp.goods.order', 'lostAnswer');
    await open(MainStackScreens.LoyaltyProgram, { mainActiveTab: 'market', marketActiveTabNumber: 1 });
    await openProduct(page, 'mug');
    await page.getByLabel('City').fill('Leeds');
    await page.getByLabel('Address').fill('14 Kirkgate Market');
    await shown(page, 'Postal Code field is required').waitFor();
    await page.getByLabel('Postal Code').fill('LS2 7HY');
    await buy();
    await page.getByText('Please look at your orders before you try again.').waitFor();
    await pressTwice(button(page, 'Orders History'));
    await card(page, 'order', 'mug').getByText('Created').waitFor();
    await button(page, 'Back').click();
    expect(await page.getByLabel('Address').inputValue()).toBe('14 Kirkgate Market');
    await button(page, 'Back').click();

    backend.fail('user.lp.services.order', 'lostAnswer');
    await tab(page, 'Services');
    await openProduct(page, 'No-deposit bonus');
    await buy();
    await page.getByText('Please look at your promotions before you try again.').waitFor();
    await button(page, 'Go to Promotions').click();
    await card(page, 'bonus', 'No-deposit bonus').waitFor();
  },
);
