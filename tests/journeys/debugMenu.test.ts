/*
 * Starts the app at its login page under two settings and checks who gets the debug menu. With ENV
 * 'dev', a backend listed in BACKENDS can be chosen and cleared again; with no settings the menu
 * is absent.
 */
import { journey } from '../journey';

journey(
  'a development build can switch to another backend and back',
  { settings: { ENV: 'dev', BACKENDS: 'test3=https://three.brimora.example' } },
  async ({ page }) => {
    const choose = async (backend: string) => {
      await page.getByRole('button', { name: 'Debug Menu' }).click();
      await page.getByRole('button', { name: 'Select Env' }).click();
      await page.getByRole('button', { name: backend }).click();
    };
    await page.getByText('Login', { exact: true }).waitFor();
    // The entry `test3` is offered as the button testEnv3.
    await choose('testEnv3');
    await page.getByText('test3', { exact: true }).waitFor();
    await choose('clear');
    await page.getByText(/^localhost:|^http:\/\/localhost/).waitFor();
  },
);

journey('a production build has no debug menu', {}, async ({ page }) => {
  await page.getByText('Login', { exact: true }).waitFor();
  // `count()` does not wait, so zero means something only after Login has appeared.
  expect(await page.getByRole('button', { name: 'Debug Menu' }).count()).toBe(0);
});
