import { createHash } from 'node:crypto';
import type { Page } from 'playwright-core';
import { journey } from '../journey';
import { enterPin, signIn } from '../signIn';
import { eventually } from '../steps';

const UPDATES = 'https://updates.brimora.example';
const PACKAGE = 'the new version';

/** Serves the manifest of the update service and the new version of the app. */
async function serveUpdate(page: Page, manifest: object) {
  const headers = { 'access-control-allow-origin': '*', 'access-control-allow-headers': '*' };
  await page.route(`${UPDATES}/manifest.json`, (route) => route.fulfill({ headers, json: manifest }));
  await page.route(`${UPDATES}/app.apk`, (route) => route.fulfill({ headers, body: PACKAGE }));
}

journey(
  'the first start waits for the texts, and a later one uses stored texts',
  {},
  async ({ page, device }) => {
    let answer = () => {};
    const answered = new Promise<void>((resolve) => {
      answer = resolve;
    });
    await page.route('**/api.def.user.language.getTranslations?*', async (route) => {
      await answered;
      await route.continue();
    });
    await page.reload();
    await page.getByText('Checking for updates...').waitFor();
    answer();
    await page.getByText('Login', { exact: true }).waitFor();

    // With texts stored on the phone, the splash screen does not wait long for newer ones. Newer texts appear on the
    // screens that are rendered after their arrival.
    await page.unrouteAll();
    const newer = new Promise<void>((resolve) => {
      answer = resolve;
    });
    await page.route('**/api.def.user.language.getTranslations?*', async (route) => {
      await newer;
      await route.fulfill({
        headers: { 'fx-responsehash': 'newer' },
        json: { 'signIn:subtitle': 'A newer text' },
      });
    });
    await page.addInitScript(() => Object.defineProperty(XMLHttpRequest.prototype, 'timeout', { set() {} }));
    await page.reload();
    const login = page.getByText('Login', { exact: true });
    await login.waitFor();
    answer();
    await eventually(() => device((phone) => phone.stored('en'))).toMatchObject({ fxResponsehash: 'newer' });
    await login.click();
    await page.getByText('A newer text').waitFor();
  },
);

journey(
  'the app starts although the backend and the update service never respond',
  { settings: { UPDATE_MANIFEST_URL: `${UPDATES}/manifest.json` } },
  async ({ page }) => {
    await page.route(/api\.|manifest/, () => {});
    // On Android, the timeout of a request does not end the search for the address of its host.
    await page.addInitScript(() => Object.defineProperty(XMLHttpRequest.prototype, 'timeout', { set() {} }));
    await page.reload();
    await page.getByText('Checking for updates...').waitFor();
    await page.getByText('Login', { exact: true }).waitFor();
  },
);

journey('a call that starts the app does not wait for the backend', {}, async ({ page }) => {
  await signIn(page);
  await page.route('**/api.def.user.language.*', () => {});
  await page.evaluate(() => localStorage.setItem('plain:stream_pending_incoming_call', '1'));
  // Requests no longer time out, so only the call can end the splash screen.
  await page.addInitScript(() => Object.defineProperty(XMLHttpRequest.prototype, 'timeout', { set() {} }));
  await page.reload();
  await page.getByText('Enter your pin').waitFor();
});

journey(
  'maintenance interrupts a signed-in user, who can continue with the PIN afterwards',
  {},
  async ({ page, world, device, answered }) => {
    await signIn(page);
    await page.getByRole('tab', { name: 'Funds' }).click();
    await answered();
    world.maintenance = true;
    await device((phone) => phone.background());
    await device((phone) => phone.foreground());
    await page.getByText('Under maintenance').waitFor();
    await eventually(() => page.getByRole('tab', { name: 'Funds' }).count()).toEqual(0);

    world.maintenance = false;
    await device((phone) => phone.background());
    await device((phone) => phone.foreground());
    await page.getByText('Enter your pin').waitFor();
    await enterPin(page);
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  },
);

journey(
  'an outdated version installs the new package only if its checksum is right',
  { settings: { UPDATE_MANIFEST_URL: `${UPDATES}/manifest.json` } },
  async ({ page, device }) => {
    const manifest = {
      minVersion: '1.0.1',
      downloadUrl: `${UPDATES}/app.apk`,
      releaseNotes: 'Faster deposits',
    };
    const installed = () => device((phone) => phone.installed);

    await serveUpdate(page, { ...manifest, checksum: 'F00' });
    await page.reload();
    await page.getByText('Faster deposits').waitFor();
    await page.getByRole('button', { name: 'Update' }).click();
    await page.getByText('File verification failed. Please try again.').waitFor();
    expect(await installed()).toEqual([]);

    const checksum = createHash('sha256').update(PACKAGE).digest('hex').toUpperCase();
    await serveUpdate(page, { ...manifest, checksum });
    // The screen reads the corrected manifest without a new start.
    await page.getByRole('button', { name: 'Update' }).click();
    await page.waitForFunction(() => globalThis.device.installed.length > 0);
    expect(await installed()).toEqual([PACKAGE]);
  },
);

journey(
  'an update that is no longer required does not block the app after maintenance',
  { settings: { UPDATE_MANIFEST_URL: `${UPDATES}/manifest.json` } },
  async ({ page, world, device }) => {
    await serveUpdate(page, { minVersion: '1.0.1' });
    await page.reload();
    await page.getByRole('button', { name: 'Update' }).waitFor();
    const comeBack = async () => {
      await device((phone) => phone.background());
      await device((phone) => phone.foreground());
    };
    world.maintenance = true;
    await comeBack();
    await page.getByText('Under maintenance').waitFor();

    await serveUpdate(page, { minVersion: '1.0.0' });
    world.maintenance = false;
    await comeBack();
    await page.getByText('Login', { exact: true }).waitFor();
  },
);
