import { failedSignInsOf } from '../../preview/backend/areas/signIn';
import { typeCaptcha } from '../captcha';
import { journey } from '../journey';
import { closeToast, eventually, gone } from '../steps';

const EMAIL = 'vera@brimora.example';

journey('wrong passwords lead to a captcha, then to a block that ends on its own', {}, async (walk) => {
  const { page, world, device } = walk;
  const code = page.getByPlaceholder('Enter the code');
  const password = page.getByLabel('Password', { exact: true });
  const button = page.getByRole('button', { name: 'Sign In' });
  const toast = page.getByRole('alert').getByText('Please verify your email and password, and try again');
  await page.getByText('Login', { exact: true }).click();
  await page.getByLabel('Email address').fill(EMAIL);

  for (const attempt of [1, 2, 3, 4, 5, 6]) {
    const withCaptcha = attempt > 3;
    await code.waitFor({ state: withCaptcha ? 'visible' : 'detached' });
    await password.fill(`Wrong${attempt}pass`);
    if (withCaptcha) {
      // A captcha is valid for one attempt only, so the form needs a new code.
      await eventually(() => button.isDisabled()).toEqual(true);
      await typeCaptcha(page, world);
    }
    await button.click();
    if (attempt === 6) break;
    await toast.waitFor();
    await closeToast(page);
    await gone(toast);
  }
  await page.getByText(/^Too many attempts. Please try again in 1 minute \(\d\d:\d\d\)\.$/).waitFor();
  await gone(code);
  await button.and(page.locator('[aria-busy=false]:disabled')).waitFor();
  expect(await toast.count()).toBe(0);

  // Only the address that was tried is blocked.
  await page.getByLabel('Email address').fill('nico@brimora.example');
  await page.getByText('Too many attempts').waitFor({ state: 'detached' });
  await page.getByLabel('Email address').fill(EMAIL);
  await page.getByText('Too many attempts').waitFor();

  failedSignInsOf(world).set(EMAIL, { count: 6, blockedUntil: Date.now() + 1500 });
  await device((phone) => {
    phone.background();
    phone.foreground();
  });
  await code.waitFor();
  await password.fill('Trader123!');
  await typeCaptcha(page, world);
  await button.click();
  await page.getByText('Create new pin').waitFor();

  const recorded = await device((phone) => JSON.stringify(phone.errors));
  expect(recorded).toContain('SignInForm');
  expect(recorded).not.toMatch(/Wrong\dpass|Trader123!/);
});
