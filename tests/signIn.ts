import type { Page } from 'playwright-core';

export async function enterPin(page: Page, pin = '1234') {
  for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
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
  await page.getByText('Repeat your pin').waitFor();
  // The first entry stays in sight for a moment.
  await page.waitForTimeout(500);
  await enterPin(page, pin);
  await page.getByRole('button', { name: 'No', exact: true }).click();
}

/** From the welcome screen to the home screen. */
export async function signIn(page: Page, email?: string, password?: string) {
  await page.getByText('Login', { exact: true }).click();
  await fillSignIn(page, email, password);
  await choosePin(page);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
}
