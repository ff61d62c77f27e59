import type { Page } from 'playwright-core';
import type { Person } from '../preview/backend/people';

export async function enterPin(page: Page, pin = '1234') {
  for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
}

/** The first entry stays in sight for a moment, and no key is taken until it has made room. */
export async function repeatPin(page: Page, pin?: string) {
  await page.getByText('Repeat your pin').waitFor();
  await page.locator('[aria-label=PIN][aria-valuenow="0"]').waitFor();
  await enterPin(page, pin);
}

/** On the sign-in screen. */
export async function fillSignIn(page: Page, email = 'vera@brimora.example', password = 'Trader123!') {
  await page.getByLabel('Email address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Sign In' }).click();
}

/** After the first sign-in: a PIN, and no biometrics. */
export async function choosePin(page: Page, pin?: string) {
  await page.getByText('Create new pin').waitFor();
  await enterPin(page, pin);
  await repeatPin(page, pin);
  await page.getByRole('button', { name: 'No', exact: true }).click();
}

/** From the welcome screen to the home screen. */
export async function signIn(page: Page, email?: string, password?: string) {
  await page.getByText('Login', { exact: true }).click();
  await fillSignIn(page, email, password);
  await choosePin(page);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
}

/** Starts the app on a phone where the person has signed in before, and passes the PIN, "1234". */
export async function startSignedIn(page: Page, person: Person) {
  const { world, user } = person;
  const record = (state: object) => JSON.stringify({ state, version: 0 });
  await page.addInitScript(
    ({ auth, info }) => {
      // Only once: a restart finds what the app has left.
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
