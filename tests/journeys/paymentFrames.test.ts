import type { Frame } from 'playwright-core';
import { FRAME_FORMS_SCRIPT } from '@/features/payments/page/pageScripts';
import { journey } from '../journey';
import { eventually } from '../steps';

const [SHOP, CARD, BANK] = ['https://shop.example/', 'https://card.example/', 'https://bank.example/'];

/**
 * The pages of a checkout. It contains the card form of another site, which contains a frame for the bank's check.
 */
const pages = (target: string): Record<string, string> => ({
  [SHOP]: `<iframe name="advert"></iframe><iframe src="${CARD}"></iframe>`,
  [CARD]: `<iframe name="check"></iframe>
<form method="post" action="${BANK}" target="${target}"><input name="sum" value="5"><button>Pay</button></form>`,
});

journey('a form in a frame that targets a new window is posted inside the page', {}, async ({ page }) => {
  await page.addInitScript(FRAME_FORMS_SCRIPT);
  for (const [target, parent] of [
    ['_blank', 'none'],
    // The card form cannot reach this frame of the checkout, so the browser would open a new window with that name.
    ['advert', 'none'],
    ['check', CARD],
  ] as const) {
    const posted: (string | null)[] = [];
    await page.unroute('https://*.example/');
    await page.route('https://*.example/', (route) => {
      if (route.request().url() === BANK) posted.push(route.request().postData());
      return route.fulfill({ contentType: 'text/html', body: pages(target)[route.request().url()] ?? '' });
    });
    await page.goto(SHOP);
    await page.frameLocator(`iframe[src="${CARD}"]`).getByRole('button').click();
    const parentOf = (frame: Frame | null) => frame && (frame.parentFrame()?.url() ?? 'none');
    await eventually(() => [parentOf(page.frame({ url: BANK })), posted]).toEqual([parent, ['sum=5']]);
  }
});
