import type { Page } from 'playwright-core';
import { button as named, shown as visible } from './steps';

export const REFUSAL = 'The backend says no';

/** Steps for the journeys through copy trading. Of several elements with the same name, the last one lies on top. */
export function on(page: Page) {
  const button = (name: string | RegExp) => named(page, name).last();
  const shown = (text: string | RegExp) => visible(page, text);
  const tab = (name: string) => page.getByRole('tab', { name }).click();
  const dimmedLayer = page.getByRole('button', { name: 'Close' }).filter({ hasNot: page.locator('svg') });
  const sheetsGone = () => dimmedLayer.last().waitFor({ state: 'detached' });
  return {
    button,
    shown,
    tab,
    sheetsGone,
    press: (name: string | RegExp) => button(name).click(),
    sees: (text: string | RegExp) => shown(text).first().waitFor(),
    field: (name: string) => page.getByRole('textbox', { name, exact: true }).last(),
    toggle: (name: string) => page.getByRole('switch', { name }),
    async closeSheet() {
      await dimmedLayer.click({ position: { x: 5, y: 5 } });
      await sheetsGone();
    },
    /** Opens a list of options, selects one and waits until its sheet has closed. */
    async choose(chooser: string | RegExp, option: string | RegExp) {
      await button(chooser).click();
      await button(option).click();
      await sheetsGone();
    },
    async enter(innerTab?: string) {
      await tab('CopyTrade');
      if (innerTab) await tab(innerTab);
    },
  };
}
