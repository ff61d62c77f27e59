import { journey } from '../journey';
import { eventually } from '../steps';

journey(
  "the phone's back button closes an open sheet, and passes by a closed one",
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
