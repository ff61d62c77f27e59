/*
 * Sends links into the app by launch, while it runs and through push messages, and checks that
 * each is followed at the right time and not repeated. A link may have to wait for the sign-in,
 * the PIN or the answer to a question. Since a repeated navigation would come unannounced, some
 * journeys pause briefly and then look again at the selected tab.
 */
import { MainStackScreens } from '@/core/navigation/routes';
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { choosePin, enterPin, fillSignIn, signIn } from '../signIn';
import { button, eventually, gone, shown } from '../steps';

const RECOVERY = 'brimora://guest/recovery-password/7/secret';
/**
 * The same origin is passed in the settings and put in front of the links, so the app recognises
 * them as its own.
 */
const ORIGIN = 'https://my.brimora.example';

journey(
  'a link waits for the sign-in and then opens its screen once',
  { settings: { UNIVERSAL_LINK_ORIGINS: ORIGIN } },
  async ({ page, device, open }) => {
    const chooseLanguage = async () => {
      await page.getByRole('button', { name: 'Language' }).click();
      // The wait for the page load starts together with the click, so a fast restart is not
      // missed.
      await Promise.all([page.waitForEvent('load'), page.getByRole('button', { name: 'English' }).click()]);
    };
    // `launch` starts the app with the link, whereas `link` further down delivers one to the
    // running app.
    await device((phone, url) => phone.launch(url), `${ORIGIN}/promotions`);
    await page.getByLabel('Email address').waitFor();
    // The choice of a language restarts the app. The link must still be pending afterwards.
    await chooseLanguage();
    await fillSignIn(page);
    await choosePin(page);
    await page.getByRole('tab', { name: 'Promotions', selected: true }).waitFor();

    await open(MainStackScreens.Settings);
    await chooseLanguage();
    await enterPin(page);
    await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
    await page.waitForTimeout(500);
    await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
    // This is the address the app was launched with. Having followed it before must not make the
    // app ignore a new press.
    await device((phone, url) => phone.link(url), `${ORIGIN}/promotions`);
    await page.getByRole('tab', { name: 'Promotions', selected: true }).waitFor();

    // The link has been followed. The app must not open it again until the user presses it.
    await page.getByRole('tab', { name: 'Home' }).click();
    await page.waitForTimeout(500);
    await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
    await device((phone, url) => phone.link(url), `${ORIGIN}/promotions`);
    await page.getByRole('tab', { name: 'Promotions', selected: true }).waitFor();
  },
);

journey(
  'a password recovery link ends the session and is followed only once',
  {},
  async ({ page, device }) => {
    await signIn(page);
    await device((phone, url) => phone.link(url), RECOVERY);
    await page.getByText('Please enter your new password').waitFor();
    // The stored session is read repeatedly, because it need not be written yet when the page for
    // the new password appears.
    await eventually(() => device((phone) => phone.stored('AUTH'))).toMatchObject({
      state: { fxToken: null },
    });

    await page.waitForTimeout(2500);
    // After the reload the app must start at the login and not at the recovery page. The PIN
    // chosen in `signIn` is still valid, so it is entered and not chosen again.
    await page.reload();
    await page.getByText('Login', { exact: true }).click();
    await fillSignIn(page);
    await enterPin(page);
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  },
);

journey(
  'a link closes sheets and explanations that would cover its screen, but waits until a question is answered',
  {
    as: VERA,
    given: (world, backend) => {
      // The question does not depend on the name of the account type.
      Object.assign(world.person(VERA).accounts[0] ?? {}, { type: 'Investor MENA', isInvestor: true });
      // With this answer the transfer from the investor account stops at a question that has to be
      // accepted.
      backend.answer('user.funds.canWithdrawMoneyWithoutCtInvestorDisconnect', false);
    },
  },
  async ({ page, world, device, open }) => {
    const funds = page.getByRole('button', { name: /Total Funds/ });
    // A trial click waits until the button can be pressed but does not press it. The real click
    // then follows inside the page, where the 50 milliseconds are not stretched by messages
    // between test and browser.
    await funds.click({ trial: true });
    await funds.evaluate(async (total: HTMLElement) => {
      total.click();
      // The sheet is still sliding in.
      await new Promise((later) => setTimeout(later, 50));
      globalThis.device.link('brimora://promotions');
    });
    await page.getByRole('tab', { name: 'Promotions', selected: true }).waitFor();
    await gone(page.getByRole('heading', { name: 'Funds', exact: true }));

    await open(MainStackScreens.CreateStrategy);
    await button(page, 'Help').first().click();
    await button(page, 'Hide').waitFor();
    await device((phone) => phone.link('brimora://contests'));
    await gone(button(page, 'Hide'));

    await open(MainStackScreens.InternalTransfer, { unit: world.person(VERA).accounts[0] });
    await button(page, 'To, Select').click();
    await shown(page, '4100102').last().click();
    await page.getByLabel('Amount').fill('5');
    await button(page, 'Transfer').click();
    const accept = button(page, 'Accept');
    await accept.waitFor();
    // Two links arrive while the question is open, and neither may cover it. After Accept the
    // transfer is finished first, then the later link opens the store. One Back returns to the
    // transfer, so the earlier link to the contests was replaced and not queued.
    await device((phone) => phone.link('brimora://contests'));
    await device((phone) => phone.push.click({ url: 'brimora://loyaltyprogram' }));
    await accept.click();
    await page.getByText('Money transferred successfully').waitFor();
    await page.getByRole('heading', { name: 'Brimora Store' }).waitFor();
    await button(page, 'Back').click();
    await page.getByRole('heading', { name: 'Internal Transfer' }).waitFor();
  },
);

journey(
  'each push message opens its page once, whether or not anybody is signed in',
  {},
  async ({ page, device, open }) => {
    // An outside address is handed to the phone, which notes it in `opened`, while the app's own
    // links change the screen. The list therefore shows whether a message was followed twice.
    const news = 'https://outside.example/news';
    const press = (link: string) => device((phone, url) => phone.push.click({ url }), link);
    const opened = () => device((phone) => phone.opened);
    await page.getByText('Login', { exact: true }).waitFor();
    await press(news);
    await eventually(opened).toEqual([news]);
    await page.getByText('Login', { exact: true }).click();
    await fillSignIn(page);
    await choosePin(page);
    // The same link comes twice, so the app must tell two messages apart even when their addresses
    // are equal.
    for (const link of ['brimora://promotions', 'brimora://promotions']) {
      await page.getByRole('tab', { name: 'Home' }).click();
      await press(link);
      await page.getByRole('tab', { name: 'Promotions', selected: true }).waitFor();
    }
    // Signing in has not opened the outside address again. The same is checked after signing out.
    expect(await opened()).toEqual([news]);

    await open(MainStackScreens.Settings);
    await press(news);
    await eventually(opened).toEqual([news, news]);
    await button(page, 'Log Out').click();
    await page.getByText('Login', { exact: true }).click();
    expect(await opened()).toEqual([news, news]);
  },
);

journey('another app can make this one open only web addresses', {}, async ({ page, device }) => {
  await signIn(page);
  // The refused address goes first. Once the web address is in the list, the other has had its
  // turn and must not be there.
  for (const url of ['content://other.app/update.apk', 'https://outside.example/news']) {
    await device((phone, link) => phone.link(link), url);
  }
  await eventually(() => device((phone) => phone.opened)).toEqual(['https://outside.example/news']);
});

journey('a link that arrives at the PIN gate is followed after the PIN', {}, async ({ page, device }) => {
  await signIn(page);
  await page.reload();
  // The link is sent only once the gate is on screen, otherwise it could count as one that
  // launched the app.
  await page.getByText('Enter your pin').waitFor();
  await device((phone) => phone.link('brimora://promotions'));
  await enterPin(page);
  await page.getByRole('tab', { name: 'Promotions', selected: true }).waitFor();
});

journey(
  'a link that arrives as the session ends is followed after the next sign-in',
  {},
  async ({ page, world, device, answered }) => {
    await signIn(page);
    await answered();
    // The backend forgets the session without telling the app, which finds out with its next
    // request.
    world.sessions.clear();
    // All three calls run in one go inside the page, so no response can come in between.
    await device((phone) => {
      // The app refetches the accounts. It has already followed the link when the response shows that the session has
      // ended.
      phone.background();
      phone.foreground();
      phone.link('brimora://promotions');
    });
    await fillSignIn(page);
    await enterPin(page);
    await page.getByRole('tab', { name: 'Promotions', selected: true }).waitFor();
  },
);
