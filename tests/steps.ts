import { setTimeout as pause } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';
import type { World } from '../preview/backend/world';

type Routes = ReactNavigation.RootParamList;

/** A route's name and what it takes. */
export type Destination = {
  [Name in keyof Routes]: undefined extends Routes[Name]
    ? [route: Name, params?: Routes[Name]]
    : [route: Name, params: Routes[Name]];
}[keyof Routes];

/** How long a step may take. Only a step that fails, or a very busy machine, uses it up. */
export const STEP_MS = 30_000;

/** A PNG of one pixel, in base64. */
export const DOT =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });
export const group = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
export const shown = (within: Page | Locator, text: string | RegExp) =>
  within.getByText(text, { exact: true }).filter({ visible: true });

/**
 * For what is about to be so: reads again until it is as expected. What must never be so is read once, with
 * `expect`, after something that shows the app has had its chance.
 */
export function eventually(read: () => unknown) {
  const until = async (check: (value: unknown) => void) => {
    for (const end = Date.now() + STEP_MS; ; await pause(50)) {
      const value = await read();
      try {
        return check(value);
      } catch (mismatch) {
        if (Date.now() > end) throw mismatch;
      }
    }
  };
  return {
    toEqual: (expected: unknown) => until((value) => expect(value).toEqual(expected)),
    toMatchObject: (expected: object) => until((value) => expect(value).toMatchObject(expected)),
  };
}

/** Waits until there is none, however many there were. */
export const gone = (all: Locator) => all.first().waitFor({ state: 'detached' });

/** Also when it has left by itself already: the last toast stays in the page, above the screen. */
export const closeToast = (page: Page) =>
  page.locator('[role=alert]').getByLabel('Close').dispatchEvent('click');

/** Of the newest mail or text message. */
export const mailedCode = (world: World) => /\d+$/.exec(world.mails.at(-1)?.text ?? '')?.[0] ?? '';

/** Opens a screen above the one that stands, as soon as its route is there. */
export async function openRoute(page: Page, ...[route, params]: Destination) {
  await page.waitForFunction(`device.open(${JSON.stringify(route)}, ${JSON.stringify(params)})`);
}

/** Two presses in one turn of the event loop, so that nothing is drawn between them. */
export async function pressTwice(button: Locator) {
  await button.click({ trial: true });
  await button.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
}

/**
 * A press, and more at the same place for as long as a slow double tap takes, on whatever has come there by then.
 * Right of the middle, where a sheet has the button that confirms.
 */
export async function tapOn(button: Locator) {
  await button.click({ trial: true });
  await button.evaluate(async (element: HTMLElement) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const end = performance.now() + 450;
    element.click();
    while (true) {
      await new Promise((later) => setTimeout(later, 50));
      if (performance.now() > end) return;
      const under = document.elementFromPoint(x + width * 0.75, y + height / 2);
      if (under instanceof HTMLElement) under.click();
    }
  });
}

/** From the home screen: an account of the first type on offer. */
export async function openAccount(page: Page, name: string) {
  await button(page, 'Add').click();
  await page.getByRole('button', { name: 'Choose' }).first().click();
  await page.getByLabel('Account Name (optional)').fill(name);
  await page.getByLabel('Trader Password').fill('Secret12!');
  await page.getByRole('button', { name: 'Create' }).click();
}

/** On a strategy's screen. A press does nothing until the limit of connections is known. */
export const openConnectSheet = (page: Page) =>
  page.locator('[aria-busy=false]', { hasText: 'Connect to strategy' }).click();

/** The only button of a contest's open sheet; the screen below has one of the same name. */
export const contestConfirmation = (page: Page) =>
  page.getByText(/^(By connecting|Are you sure)/).locator('xpath=following::button[1]');
