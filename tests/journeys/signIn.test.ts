import { typeCaptcha } from '../captcha';
import { journey } from '../journey';
import { fillSignIn } from '../signIn';

const EMAIL = 'vera@brimora.example';

journey('wrong passwords lead to a captcha, then to a block that ends by itself', {}, async (walk) => {
  const { page, world, device } = walk;
  const code = page.getByPlaceholder('Enter the code');
  const button = page.getByRole('button', { name: 'Sign In' });
  await page.getByText('Login', { exact: true }).click();

  for (const attempt of [1, 2, 3]) {
    expect(await code.count()).toBe(0);
    await fillSignIn(page, EMAIL, `Wrong${attempt}pass`);
    await page.getByText('Please verify your email and password, and try again').waitFor();
    await page.getByRole('button', { name: 'Close' }).click();
  }

  // A captcha serves one attempt.
  for (const attempt of [4, 5, 6]) {
    await code.waitFor();
    await page.getByLabel('Password', { exact: true }).fill(`Wrong${attempt}pass`);
    expect(await button.isDisabled()).toBe(true);
    await typeCaptcha(page, world);
    await button.click();
  }
  await page.getByText(/^Too many attempts. Please try again in 1 minute \(\d\d:\d\d\)\.$/).waitFor();
  expect([await code.count(), await button.isDisabled()]).toEqual([0, true]);

  // Another address is free.
  await page.getByLabel('Email address').fill('nico@brimora.example');
  await page.getByText('Too many attempts').waitFor({ state: 'detached' });
  await page.getByLabel('Email address').fill(EMAIL);

  world.failedSignIns.set(EMAIL, { count: 6, blockedUntil: Date.now() + 1500 });
  await device((phone) => {
    phone.background();
    phone.foreground();
  });
  await page.getByText('Too many attempts').waitFor();
  await code.waitFor();
  await page.getByLabel('Password', { exact: true }).fill('Trader123!');
  await typeCaptcha(page, world);
  await button.click();
  await page.getByText('Create new pin').waitFor();

  const recorded = await device((phone) => JSON.stringify(phone.errors));
  expect(recorded).toContain('SignInForm');
  expect(recorded).not.toMatch(/Wrong\dpass|Trader123!/);
});
