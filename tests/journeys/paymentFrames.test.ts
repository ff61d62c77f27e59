/*
 * Runs the scripts meant for payment pages in a browser, against small pages that route handlers
 * serve in place of the network. The first journey submits a form inside nested frames and checks
 * in which frame the bank's page opens. The second replaces the clipboard and the native bridge
 * with simple functions, so that the results of copying and saving can be read from the page
 * title.
 */
import type { Frame } from 'playwright-core';
import {
  buildBlobDownloadScript,
  COPY_SCRIPT,
  FRAME_FORMS_SCRIPT,
  KEPT_FILES_SCRIPT,
} from '@/features/payments/page/pageScripts';
import { journey } from '../journey';
import { eventually } from '../steps';

/**
 * Three different origins, so the browser keeps the frames apart as it does with pages of separate
 * sites.
 */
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
  // An init script runs in every frame before the page's own scripts, so it also reaches the card
  // form inside the foreign frame.
  await page.addInitScript(FRAME_FORMS_SCRIPT);
  // Pairs the form's target with the parent of the frame in which the bank's page must open:
  // "none" stands for the top page, and the card address for the frame inside the card form.
  for (const [target, parent] of [
    ['_blank', 'none'],
    // The card form cannot reach this frame of the checkout, so the browser would open a new window with that name.
    ['advert', 'none'],
    ['check', CARD],
  ] as const) {
    const posted: (string | null)[] = [];
    // Removes the handler of the previous round, which belongs to that round's target and list of
    // posts.
    await page.unroute('https://*.example/');
    await page.route('https://*.example/', (route) => {
      if (route.request().url() === BANK) posted.push(route.request().postData());
      return route.fulfill({ contentType: 'text/html', body: pages(target)[route.request().url()] ?? '' });
    });
    await page.goto(SHOP);
    await page.frameLocator(`iframe[src="${CARD}"]`).getByRole('button').click();
    // Gives null as long as no frame shows the bank's page, so the comparison goes on until it has
    // opened.
    const parentOf = (frame: Frame | null) => frame && (frame.parentFrame()?.url() ?? 'none');
    await eventually(() => [parentOf(page.frame({ url: BANK })), posted]).toEqual([parent, ['sum=5']]);
  }
});

journey('a page can copy and save during a press, as in a browser', {}, async ({ page }) => {
  await page.route(SHOP, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<button onclick="navigator.clipboard.writeText('new address').then(() => { document.title = 'Copied' })">
  Copy</button><textarea></textarea>
<button onclick="save()">Save</button>
<script>function save() { file = URL.createObjectURL(new Blob(['QR'])); URL.revokeObjectURL(file) }</script>`,
    }),
  );
  await page.goto(SHOP);
  // As many versions of Android's web view do.
  await page.evaluate(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error('Write permission denied.'));
  });
  // Installed after the clipboard has been made to refuse, so the copy script has to succeed in
  // spite of the rejection.
  for (const script of [COPY_SCRIPT, KEPT_FILES_SCRIPT]) await page.evaluate(script);

  await page.getByRole('button', { name: 'Copy' }).click();
  await eventually(() => page.title()).toEqual('Copied');
  // The title only proves that the promise was fulfilled. Pasting shows that the text really
  // reached the clipboard.
  await page.getByRole('textbox').press('Control+V');
  expect(await page.getByRole('textbox').inputValue()).toBe('new address');

  await page.getByRole('button', { name: 'Save' }).click();
  // The page has already revoked the address of its file, so the download works only if the file
  // was kept. This bridge writes the data it receives into the title, where base64 of QR, which is
  // UVI=, is expected.
  await page.evaluate(
    'ReactNativeWebView = { postMessage: (text) => { document.title = JSON.parse(text).payload.data } }',
  );
  await page.evaluate(buildBlobDownloadScript(await page.evaluate('file')));
  await eventually(() => page.title()).toEqual(btoa('QR'));
});
