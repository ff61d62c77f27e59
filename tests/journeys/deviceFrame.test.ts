/*
 * Checks the page that surrounds the app in a wide window. The app runs in an iframe there, while
 * changes made to the backend's world appear beside it as buttons that can be pressed. A narrow
 * window gives the whole area to the app.
 */
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { eventually } from '../steps';

journey(
  'a wide window shows the app on a phone and the mails beside it, a narrow one only the app',
  // A phone's browser shows a page in a width of 980 pixels, unless the page sets its viewport.
  { context: { viewport: { width: 1300, height: 1000 }, isMobile: true } },
  async ({ page, world }) => {
    const frame = page.locator('iframe');
    const app = frame.contentFrame();
    await app.getByText('Login', { exact: true }).waitFor();
    expect(await frame.boundingBox()).toMatchObject({ width: 393, height: 852 });

    world.mail(VERA, 'Your withdrawal code is 204817');
    await page.getByRole('button', { name: '204817' }).waitFor();
    world.person(VERA).password = 'NewPass12';
    await page.getByRole('button', { name: 'NewPass12' }).waitFor();
    world.mail(VERA, 'brimora://guest/recovery-password/1/expired');
    await page.getByRole('button', { name: 'Open the link in the app' }).click();
    await app.getByText('Please enter your new password').waitFor();

    await page.setViewportSize({ width: 390, height: 844 });
    // Without a reload the iframe stays and is stretched over the window; polling allows for the
    // time the new layout takes.
    await eventually(() => frame.boundingBox()).toEqual({ x: 0, y: 0, width: 390, height: 844 });
    // A page loaded at this width holds the app itself, so Login is found without going through a
    // frame.
    await page.reload();
    await page.getByText('Login', { exact: true }).waitFor();
    expect(await frame.count()).toBe(0);
  },
);
