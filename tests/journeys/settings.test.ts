import { MainStackScreens } from '@/core/navigation/routes';
import { settingsOf } from '../../preview/backend/areas/settings';
import { NICO, VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { enterPin, fillSignIn } from '../signIn';
import { button, eventually, pressTwice, shown } from '../steps';

const SOME_PEOPLES_ROWS = ['Brimora Store', 'Mass Voice Messages', 'Calls', 'My Manager'];

journey(
  'each row of the full menu opens its screen',
  {
    as: VERA,
    settings: { ENV: 'prod' },
    given: (world) => {
      const { user, rights } = world.person(VERA);
      Object.assign(user, { isLoyaltyProgramAssigned: true, hasBdManager: true, isAgreed: true });
      rights.featureRights = { allowCalls: true, voiceMessages: true };
    },
  },
  async ({ page, device }) => {
    await button(page, 'Settings').click();
    await shown(page, 'Vera Lindqvist').waitFor();
    for (const [row, route] of [
      ['Invite friends', MainStackScreens.ShareReferral],
      ['Partnership Section', MainStackScreens.Partnership],
      ['Analysis', MainStackScreens.AnalysisTabs],
      ['Brimora Store', MainStackScreens.LoyaltyProgram],
      ['Contests', MainStackScreens.Contests],
      ['Mass Voice Messages', MainStackScreens.VoiceMessages],
      ['Calls', MainStackScreens.Calls],
      ['Profile Information', MainStackScreens.ProfileInfo],
      ['My Manager', MainStackScreens.MyManager],
      ['Support Chat', MainStackScreens.Support],
      ['Tickets', MainStackScreens.Tickets],
      ['Profile Settings', MainStackScreens.ProfileSettings],
    ] as const) {
      await button(page, row).click();
      await page.waitForFunction(
        (name) => JSON.stringify(globalThis.device.analytics).includes(`"${name}"`),
        route,
      );
      await device(({ back }) => back());
      await shown(page, 'App Version: 1.0.0(1)').waitFor();
    }
    const told = JSON.stringify(await device(({ analytics }) => analytics));
    expect(told).toContain('{"source":"user_icon","section":"QJclusive","sub_section":"default"}');
    expect(told).toContain('{"source":"user_icon","section":"Tickets"}');
  },
);

journey(
  'a new user sees a shorter menu, changes the language and logs out',
  {
    as: NICO,
    settings: { ENV: 'prod' },
    context: { timezoneId: 'America/Lima' },
    given: (_, backend) =>
      backend.answer('user.confirmation.profile.getSingle', { birthDate: '1990-05-01T00:00:00Z' }),
  },
  async ({ page, open, device }) => {
    await open(MainStackScreens.Settings);
    await button(page, 'Analysis').click();
    await page.waitForFunction(() =>
      JSON.stringify(globalThis.device.analytics).includes('AnalysisDisclaimerScreen'),
    );
    await device(({ back }) => back());
    await button(page, 'Log Out').waitFor();
    for (const row of SOME_PEOPLES_ROWS) await button(page, row).waitFor({ state: 'hidden' });
    await button(page, 'Profile Information').click();
    await page.getByLabel('Email address').waitFor();
    expect(await page.getByLabel('Date of Birth').inputValue()).toBe('01.05.1990');
    expect(await page.getByRole('tab', { name: 'Shipping Address' }).count()).toBe(0);
    await device(({ back }) => back());
    await button(page, 'Profile Settings').click();
    await button(page, 'Manage PIN').waitFor();
    expect(await button(page, 'Notifications').count()).toBe(0);
    await device(({ back }) => back());

    await button(page, 'Language').click();
    await Promise.all([page.waitForEvent('load'), page.getByRole('button', { name: 'Español' }).click()]);
    await enterPin(page);
    await page.getByRole('tab').first().waitFor();
    await open(MainStackScreens.Settings);
    await page.getByRole('button', { name: /^Cerrar sesión$/i }).click();
    await page.getByText(NICO).waitFor({ state: 'detached' });
    await eventually(() => device(({ stored }) => stored('AUTH'))).toMatchObject({
      state: { pin: '1234', fxToken: null },
    });
  },
);

journey(
  'the PIN can be changed repeatedly, and biometrics can be turned on and off',
  { as: VERA },
  async ({ page, open, device }) => {
    const hear = async (message: string) => {
      await shown(page, message).waitFor();
      await shown(page, 'Close').click();
      await shown(page, message).waitFor({ state: 'hidden' });
    };
    const biometry = page.getByRole('switch');
    await open(MainStackScreens.ProfileSettings, {});

    for (const [before, after] of [
      ['1234', '2580'],
      ['2580', '9753'],
    ]) {
      await button(page, 'Manage PIN').click();
      await button(page, 'Change PIN').click();
      await enterPin(page, before);
      await page.getByText('Create new pin').waitFor();
      await enterPin(page, after);
      await page.getByText('Re-enter your PIN').waitFor();
      await enterPin(page, after);
      await hear('PIN successfully changed');
    }

    await biometry.click();
    await button(page, 'Activate').click();
    await shown(page, 'Activate Face ID?').waitFor({ state: 'hidden' });
    await button(page, '1').waitFor();
    await device(({ back }) => back());
    expect(await biometry.isChecked()).toBe(false);

    for (const isOn of [true, false, true]) {
      await shown(page, 'Biometric Authentication').click();
      await button(page, isOn ? 'Activate' : 'Deactivate').click();
      if (isOn) await enterPin(page, '9753');
      await hear(`Face ID successfully ${isOn ? 'activated' : 'deactivated'}`);
      await eventually(() => biometry.isChecked()).toEqual(isOn);
    }
  },
);

journey(
  'a changed password works at the next sign-in and appears in no error record',
  { as: VERA },
  async ({ page, open, backend, device }) => {
    const field = (label: string) => page.getByLabel(label, { exact: true });
    const submit = button(page, 'Submit');
    await open(MainStackScreens.Settings);
    await open(MainStackScreens.ChangePassword);
    await submit.click();
    await shown(page, 'Current Password field is required').waitFor();
    await shown(page, 'Confirm New Password field is required').waitFor();

    await field('Confirm New Password').fill('Fresh(2)Start');
    await field('New Password').fill('Fresh(3)Start');
    await shown(page, 'Confirm New Password and New Password should match').waitFor();
    await field('Current Password').fill('Mistaken1');
    await submit.click();
    await field('New Password').fill('Fresh(2)Start');
    await page.getByText('should match').waitFor({ state: 'hidden' });
    expect(backend.requests('user.user.changePassword')).toEqual([]);

    await submit.click();
    await page.getByText('Wrong credentials').waitFor();
    await field('Current Password').fill('Trader123!');
    backend.fail('user.user.changePassword', 'lostAnswer', { once: true });
    await submit.click();
    await page.getByText(/^Unexpected error.*\n.*see whether it has been done/).waitFor();
    const records = JSON.stringify(await device(({ errors }) => errors));
    expect(records).toContain('changePassword');
    expect(records).not.toMatch(/Fresh|Mistaken|Trader/);

    // The password has been changed, so the old one is refused. The message must not deny the change.
    await submit.click();
    await page
      .getByText(/^Please verify your email and password.*\n.*see whether it has been done/)
      .waitFor();
    await field('Current Password').fill('Fresh(2)Start');
    await field('New Password').fill('Fresh(3)Start');
    await field('Confirm New Password').fill('Fresh(3)Start');
    await submit.click();
    await button(page, 'Log Out').click();
    await page.getByText('Login', { exact: true }).click();
    await fillSignIn(page, VERA, 'Fresh(3)Start');
    await button(page, '1').waitFor();
  },
);

journey(
  'a refetch of the shipping address keeps the country and overwrites no edits',
  {
    as: VERA,
    context: { viewport: { width: 393, height: 852 }, locale: 'en-GB', timezoneId: 'Asia/Jakarta' },
  },
  async ({ page, open, backend, world, answered }) => {
    const update = button(page, 'Update');
    backend.answer('user.confirmation.profile.getSingle', { birthDate: '1990-04-30T20:00:00Z' });
    await open(MainStackScreens.ProfileInfo);
    await eventually(() => page.getByLabel('Date of Birth').inputValue()).toEqual('01.05.1990');

    await page.getByRole('tab', { name: 'Shipping Address' }).click();
    await page.getByLabel('City').fill('');
    await shown(page, 'Field content is too short').waitFor();
    expect(await update.isDisabled()).toBe(true);

    await page.getByLabel('City').fill('Leeds');
    backend.fail('user.profile.updateShippingAddress', 'refusal', { once: true });
    await update.click();
    await shown(page, 'Shipping Address update failed').waitFor();
    backend.answer(
      'user.profile.getShippingAddress',
      { ...settingsOf(world.person(VERA)).address, countryId: undefined, city: 'LEEDS' },
      { once: true },
    );
    await pressTwice(update);
    await page.waitForFunction(
      () => document.querySelector<HTMLInputElement>('[aria-label=City]')?.value === 'LEEDS',
    );
    expect(backend.requests('user.profile.updateShippingAddress').map(({ body }) => body.city)).toEqual([
      'Leeds',
      'Leeds',
    ]);

    const house = page.getByLabel('House №');
    const read = backend.hold('user.profile.getShippingAddress');
    await house.fill('7');
    await update.click();
    expect((await backend.received('user.profile.updateShippingAddress', 3)).body).toEqual({
      countryId: 1,
      state: 'Greater London',
      city: 'LEEDS',
      streetName1: 'Alder Row',
      streetName2: '',
      postalCode: 'N1 7GU',
      house: '7',
    });
    // The refetch of the stored address is still pending. Its response must not overwrite what the user types in the
    // meantime.
    await house.fill('8');
    read();
    await answered();
    expect(await house.inputValue()).toBe('8');

    const readAgain = backend.hold('user.profile.getShippingAddress');
    await update.click();
    await backend.received('user.profile.updateShippingAddress', 4);
    // While the form is sent, its fields ignore presses.
    await update.click({ trial: true });
    const country = button(page, /^Country/);
    await country.click();
    await button(page, 'Ghana').click();
    await country.getByText('Ghana').waitFor();
    readAgain();
    await answered();
    await country.getByText('Ghana').waitFor();
    await update.click();
    expect((await backend.received('user.profile.updateShippingAddress', 5)).body.countryId).toBe(10);
  },
);

const GROUPS = 'user.notification.group.user.settings';
const LANGUAGES = 'user.notification.languages.settings';

journey(
  'a notification switch changes at once and alone, ignores an outdated response and is reset after a refusal',
  { as: VERA },
  async ({ page, open, backend, world, answered }) => {
    const toggle = (name: string) => page.getByRole('switch', { name });
    await open(MainStackScreens.NotificationsSettings, { userId: 1 });
    await page.getByRole('tab', { name: 'Email' }).click();
    expect(await toggle('Promotions and news').isChecked()).toBe(false);
    await page.getByRole('tab', { name: 'App Notifications' }).click();

    // On the web, the user has changed the same group in another channel.
    await answered();
    const promotions = settingsOf(world.person(VERA)).groups[3];
    Object.assign(promotions ?? {}, { memberAreaDisabled: true });
    const update = backend.hold(`${GROUPS}.update`, { once: true });
    await toggle('Promotions and news').click();
    await backend.received(`${GROUPS}.update`);
    const answerLate = backend.hold(`${GROUPS}.get`, { once: true });
    update();
    await backend.received(`${GROUPS}.get`, 3);
    expect(promotions).toMatchObject({ memberAreaDisabled: true, emailDisabled: true, pushDisabled: true });

    const decide = backend.hold(`${GROUPS}.update`);
    await toggle('Copy trading').click();
    await backend.received(`${GROUPS}.update`, 2);
    const late = page.waitForResponse(/settings\.get/);
    answerLate();
    await (await late).finished();
    await expect(toggle('Trading accounts').click({ timeout: 500 })).rejects.toThrow();
    expect(await toggle('Copy trading').isChecked()).toBe(false);

    backend.hold(`${GROUPS}.get`);
    backend.fail(`${GROUPS}.update`);
    decide();
    await page.getByRole('switch', { name: 'Copy trading', checked: true }).waitFor();
    await page.getByText('The backend says no').waitFor();
  },
);

journey(
  'changing the language of one notification channel keeps the languages of the others',
  { as: VERA },
  async ({ page, open, backend, world, answered }) => {
    const settings = settingsOf(world.person(VERA));
    settings.languages = { emailLanguageId: 6, appLanguageId: 2 };
    const choose = async () => {
      await button(page, 'Language, Select').click();
      await page.getByRole('button', { name: 'Español' }).click();
      await page.getByText('Select Language').waitFor({ state: 'hidden' });
    };
    const mend = backend.fail(`${LANGUAGES}.tryGet`);
    await open(MainStackScreens.NotificationsSettings, { userId: 1 });
    await choose();
    await page.getByText('The backend says no').waitFor();
    await backend.received(`${LANGUAGES}.tryGet`, 3);
    expect(backend.requests(`${LANGUAGES}.update`)).toEqual([]);

    mend();
    await choose();
    await page.getByText('successfully changed').waitFor();
    expect(settings.languages).toEqual({ memberAreaLanguageId: 3, emailLanguageId: 6, appLanguageId: 2 });
    await page.getByRole('tab', { name: 'Email' }).click();
    await button(page, 'Language, Português').waitFor();

    await answered();
    settings.languages = { ...settings.languages, appLanguageId: 1 };
    await button(page, 'Language, Português').click();
    await page.getByRole('button', { name: 'Español' }).click();
    await eventually(() => settings.languages).toEqual({
      memberAreaLanguageId: 3,
      emailLanguageId: 3,
      appLanguageId: 1,
    });
  },
);

journey(
  'a double press clears the cache once, and the next visit can clear it again',
  { as: VERA },
  async ({ page, open, device }) => {
    const clear = button(page, 'Clear All Cache');
    await open(MainStackScreens.ProfileSettings, {});
    await button(page, 'Clear Cache').click();
    await Promise.all([page.getByRole('progressbar', { name: 'Clearing...' }).waitFor(), pressTwice(clear)]);
    await page.getByText('All Cache Cleared (').waitFor();
    await eventually(() => clear.isDisabled()).toEqual(true);
    expect(await device(({ pictureClearings }) => pictureClearings)).toBe(1);

    await device(({ back }) => back());
    await button(page, 'Clear Cache').click();
    await clear.click({ trial: true });
    expect(await page.getByText('All Cache Cleared').count()).toBe(0);
  },
);
