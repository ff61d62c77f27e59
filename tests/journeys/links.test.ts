import { MainStackScreens } from '@/core/navigation/routes';
import { journey } from '../journey';
import { choosePin, enterPin, fillSignIn, signIn } from '../signIn';
import { eventually } from '../steps';

const RECOVERY = 'brimora://guest/recovery-password/7/secret';
const ORIGIN = 'https://my.brimora.example';

journey(
  'a link waits for the sign-in and then opens its screen once',
  { settings: { UNIVERSAL_LINK_ORIGINS: ORIGIN } },
  async ({ page, device, open }) => {
    const chooseLanguage = async () => {
      await page.getByRole('button', { name: 'Language' }).click();
      await Promise.all([page.waitForEvent('load'), page.getByRole('button', { name: 'English' }).click()]);
    };
    await device((phone, url) => phone.launch(url), `${ORIGIN}/promotions`);
    await page.getByLabel('Email address').waitFor();
    // The app starts anew, and the link still waits.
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
    await device((phone, url) => phone.link(url), `${ORIGIN}/promotions`);
    await page.getByRole('tab', { name: 'Promotions', selected: true }).waitFor();

    // It has been followed, until it is pressed again.
    await page.getByRole('tab', { name: 'Home' }).click();
    await page.waitForTimeout(500);
    await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
    await device((phone, url) => phone.link(url), `${ORIGIN}/promotions`);
    await page.getByRole('tab', { name: 'Promotions', selected: true }).waitFor();
  },
);

journey(
  'a recovery link ends the session, opens its screen and is done with',
  {},
  async ({ page, device }) => {
    await signIn(page);
    await device((phone, url) => phone.link(url), RECOVERY);
    await page.getByText('Please enter your new password').waitFor();
    await eventually(() => device((phone) => phone.stored('AUTH'))).toMatchObject({
      state: { fxToken: null },
    });

    await page.waitForTimeout(2500);
    await page.reload();
    await page.getByText('Login', { exact: true }).click();
    await fillSignIn(page);
    await enterPin(page);
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  },
);

journey('a link that reaches the PIN gate is followed behind it', {}, async ({ page, device }) => {
  await signIn(page);
  await page.reload();
  await page.getByText('Enter your pin').waitFor();
  await device((phone) => phone.link('brimora://promotions'));
  await enterPin(page);
  await page.getByRole('tab', { name: 'Promotions', selected: true }).waitFor();
});

journey(
  'a link outlives the end of the session that it met',
  {},
  async ({ page, world, device, answered }) => {
    await signIn(page);
    await answered();
    world.sessions.clear();
    await device((phone) => {
      // The app asks for the accounts again, and learns that it is signed out after it has followed the link.
      phone.background();
      phone.foreground();
      phone.link('brimora://promotions');
    });
    await fillSignIn(page);
    await enterPin(page);
    await page.getByRole('tab', { name: 'Promotions', selected: true }).waitFor();
  },
);
