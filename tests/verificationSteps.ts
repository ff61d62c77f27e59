/** Steps for the journeys through the verification. */
import type { Page } from 'playwright-core';
import { button, DOT } from './steps';

type Answer = Parameters<typeof device.pick>[0];

export const STATEMENT = { name: 'May.pdf', type: 'application/pdf', data: btoa('%PDF-1.7') };

export const picture = (more = {}) => ({ name: 'page.png', type: 'image/png', data: DOT, ...more });
export const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).waitFor();
export const answerPicker = (page: Page, answer: Answer) =>
  page.evaluate((given) => device.pick(given), answer);

export async function scan(page: Page, side: string, answer: Answer = picture()) {
  await answerPicker(page, answer);
  await button(page.getByRole('group', { name: side }), /^(Take|Retake) a photo$/).click();
}

export async function fillPersonalSection(page: Page) {
  await page.getByRole('textbox', { name: 'Document number' }).fill('533380006');
  await button(page, 'Date of birth').click();
  await page.locator('input[type=date]').fill('1990-05-17');
  await button(page, 'OK').click();
}

export async function proveAddress(page: Page) {
  await page.getByRole('radio', { name: 'Bank Statement' }).click();
  await page.getByRole('textbox', { name: 'City' }).fill('Leeds');
  await page.getByRole('textbox', { name: 'Address' }).fill('4 Park Row');
  await answerPicker(page, STATEMENT);
  await button(page, /^Press to upload/).click();
  await button(page, 'Upload pdf').click();
  await button(page, 'Submit').click();
}

export async function answerQuestions(page: Page) {
  await page.getByRole('radio', { name: 'Salary' }).click();
  await page.getByRole('checkbox', { name: 'Shares' }).click();
}
