import { VERA } from '../../preview/backend/startingPeople';
import { on } from '../copyTradingSteps';
import { journey } from '../journey';
import { button, eventually, openConnectSheet } from '../steps';

journey(
  'the back button closes an open sheet and ignores a closed one',
  {},
  async ({ page, address, device }) => {
    const back = () => device((phone) => phone.back());
    await page.goto(`${address}/gallery#Sheets`);
    await page.getByRole('button', { name: 'Up to the full screen' }).waitFor();
    expect(await back()).toBe(false);

    await page.getByRole('button', { name: 'Up to the full screen' }).click();
    const content = page.getByText('Paragraph 1', { exact: true });
    await content.waitFor();
    expect(await back()).toBe(true);
    await content.waitFor({ state: 'detached' });
    await eventually(() => back()).toEqual(false);
  },
);

journey('a question cannot be answered while its sheet is closing', {}, async ({ page, address }) => {
  await page.goto(`${address}/gallery#Sheets`);
  await button(page, 'Question').click();
  const yes = button(page, 'Yes');
  await yes.click({ trial: true });
  const isInReach = await yes.evaluate(
    async (answer, close) => {
      (close as HTMLElement).click();
      // Less time than a finger needs for a second press.
      await new Promise((later) => setTimeout(later, 50));
      const { x, y } = answer.getBoundingClientRect();
      return answer.contains(document.elementFromPoint(x + 20, y + 10));
    },
    await button(page, 'No').elementHandle(),
  );
  expect(isInReach).toBe(false);
});

journey(
  'the screen behind the button of a message is not covered by a sheet',
  {
    as: VERA,
    given: (world) => Object.assign(world.person(VERA).user, { status: 'notVerified', regulation: {} }),
  },
  async ({ page }) => {
    const { enter, press, sheetsGone } = on(page);
    await enter();
    await press(/Steady Harbour/);
    await openConnectSheet(page);
    await press('Connect');
    await button(page.getByRole('alert'), 'Complete KYC').click();
    await page.getByRole('radio', { name: 'Passport' }).waitFor();
    await sheetsGone();
  },
);
