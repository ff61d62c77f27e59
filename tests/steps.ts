import { setTimeout as pause } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';
import type { World } from '../preview/backend/world';

type Routes = ReactNavigation.RootParamList;

/** A route's name and its parameters. */
export type Destination = {
  [Name in keyof Routes]: undefined extends Routes[Name]
    ? [route: Name, params?: Routes[Name]]
    : [route: Name, params: Routes[Name]];
}[keyof Routes];

/** If set, journeys run as on an old phone with a bad connection. Its value is the seed of the delays. */
export const { SLOW_PHONE } = process.env;

/** The time limit of a step. Only a step that fails, or a very busy machine, uses it up. */
export const STEP_MS = SLOW_PHONE ? 90_000 : 30_000;

/** A PNG of one pixel, in base64. */
export const DOT =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });
export const group = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
export const shown = (within: Page | Locator, text: string | RegExp) =>
  within.getByText(text, { exact: true }).filter({ visible: true });

/**
 * Calls `read` until its result is as expected, for something that is about to happen. To check that something never
 * happens, use `expect` once, after a step that has given the app the chance to do it.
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

/** Waits until no element matches, however many there were. */
export const gone = (all: Locator) => all.first().waitFor({ state: 'detached' });

/**
 * Also works if the toast has already closed on its own. react-native-toast-message keeps the last toast in the page,
 * above the visible screen.
 */
export const closeToast = (page: Page) =>
  page.locator('[role=alert]').getByLabel('Close').dispatchEvent('click');

/** Returns the code in the newest mail or text message. */
export const mailedCode = (world: World) => /\d+$/.exec(world.mails.at(-1)?.text ?? '')?.[0] ?? '';

/** Opens a screen above the current one, as soon as its route exists. */
export async function openRoute(page: Page, ...[route, params]: Destination) {
  await page.waitForFunction(`device.open(${JSON.stringify(route)}, ${JSON.stringify(params)})`);
}

/** Presses twice within one turn of the event loop, so that nothing is rendered in between. */
export async function pressTwice(button: Locator) {
  await button.click({ trial: true });
  await button.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
}

/**
 * Presses a button, and then whatever appears in the same place, for as long as a slow double tap takes. The place is
 * right of the middle, where a sheet has its confirm button.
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

/** Presses a button that opens a picker twice, and leaves the picker open until `setFiles` is called. */
export async function openPicker(opener: Locator) {
  const opening = opener.page().waitForEvent('filechooser');
  await pressTwice(opener);
  return opening;
}

/** Opens an account of the first type on offer, starting at the home screen. */
export async function openAccount(page: Page, name: string) {
  await button(page, 'Add').click();
  await page.getByRole('button', { name: 'Choose' }).first().click();
  await page.getByLabel('Account Name (optional)').fill(name);
  await page.getByLabel('Trader Password').fill('Secret12!');
  await page.getByRole('button', { name: 'Create' }).click();
}

/**
 * Opens the sheet "Connect to strategy" on the screen of a strategy. The button does nothing until the limit of
 * connections has loaded.
 */
export const openConnectSheet = (page: Page) =>
  page.locator('[aria-busy=false]', { hasText: 'Connect to strategy' }).click();

/** Returns the only button in the open sheet of a contest. The screen below has a button with the same name. */
export const contestConfirmation = (page: Page) =>
  page.getByText(/^(By connecting|Are you sure)/).locator('xpath=following::button[1]');
