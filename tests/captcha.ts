import type { Page } from 'playwright-core';
import { captchasOf } from '../preview/backend/areas/signIn';
import { captchaPicture } from '../preview/backend/captchaPicture';
import type { World } from '../preview/backend/world';
import { eventually } from './steps';

/**
 * Types the code of the captcha on screen. If that captcha has already been used, waits for the next one, which is
 * about to replace it.
 */
export async function typeCaptcha(page: Page, world: World) {
  const picture = page.locator('img[src^="data:image/png"]').last();
  let code = '';
  await eventually(async () => {
    const shown = (await picture.getAttribute('src')) ?? '';
    code = [...captchasOf(world).values()].find((one) => shown.includes(captchaPicture(one))) ?? '';
    return code.length;
  }).toEqual(4);
  await page.getByPlaceholder('Enter the code').last().fill(code);
}
