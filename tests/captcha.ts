import type { Page } from 'playwright-core';
import { captchasOf } from '../preview/backend/areas/signIn';
import { captchaPicture } from '../preview/backend/captchaPicture';
import type { World } from '../preview/backend/world';

/** Reads the picture on screen and types its code. A picture whose captcha was used up is about to be replaced. */
export async function typeCaptcha(page: Page, world: World) {
  const picture = page.locator('img[src^="data:image/png"]').last();
  const read = async () => {
    const shown = (await picture.getAttribute('src')) ?? '';
    return [...captchasOf(world).values()].find((code) => shown.includes(captchaPicture(code)));
  };
  let code = await read();
  while (!code) {
    await page.waitForTimeout(50);
    code = await read();
  }
  await page.getByPlaceholder('Enter the code').last().fill(code);
}
