import type { Page } from 'playwright-core';
import type { Person } from '../preview/backend/people';

export async function enterPin(page: Page, pin = '1234') {
  for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
}

/** Enters the new PIN again, as soon as the first entry has been cleared. Until then the keys do nothing. */
export async function repeatPin(page: Page, pin?: string) {
  await page.getByText('Repeat your pin').waitFor();
  await page.locator('[aria-label=PIN][aria-valuenow="0"]').waitFor();
  await enterPin(page, pin);
}

/** Fills in the sign-in form and submits it. */
export async function fillSignIn(page: Page, email = 'vera@brimora.example', password = 'Trader123!') {
  await page.getByLabel('Email address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Sign In' }).click();
}

/** Chooses a PIN after the first sign-in. The app then asks about biometrics. */
export async function createPin(page: Page, pin?: string) {
  await page.getByText('Create new pin').waitFor();
  await enterPin(page, pin);
  await repeatPin(page, pin);
}

/** Chooses a PIN after the first sign-in, and declines biometrics. */
export async function choosePin(page: Page, pin?: string) {
  await createPin(page, pin);
  await page.getByRole('button', { name: 'No', exact: true }).click();
}

/** Signs in, from the welcome screen to the home screen. */
export async function signIn(page: Page, email?: string, password?: string) {
  await page.getByText('Login', { exact: true }).click();
  await fillSignIn(page, email, password);
  await choosePin(page);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
}

/** Starts the app on a phone where `person` is already signed in, and enters the PIN, "1234". */
export async function startSignedIn(page: Page, person: Person) {
  const { world, user } = person;
  const record = (state: object) => JSON.stringify({ state, version: 0 });
  await page.addInitScript(
    ({ auth, info }) => {
      // Only on the first load, because a restart must find what the app itself has stored.
      if (window !== window.top || sessionStorage.getItem('device:prepared')) return;
      sessionStorage.setItem('device:prepared', 'yes');
      sessionStorage.setItem(auth.key, auth.text);
      localStorage.setItem(info.key, info.text);
    },
    {
      auth: { key: 'encrypted:AUTH', text: record({ pin: '1234', fxToken: world.signIn(person) }) },
      info: { key: 'plain:USER_INFO', text: record({ user }) },
    },
  );
  await page.goto(world.address);
  await enterPin(page);
  await page.getByRole('tab').first().waitFor();
}
