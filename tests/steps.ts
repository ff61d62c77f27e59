import type { Locator, Page } from 'playwright-core';

type Routes = ReactNavigation.RootParamList;

/** A route's name and what it takes. */
export type Destination = {
  [Name in keyof Routes]: undefined extends Routes[Name]
    ? [route: Name, params?: Routes[Name]]
    : [route: Name, params: Routes[Name]];
}[keyof Routes];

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
