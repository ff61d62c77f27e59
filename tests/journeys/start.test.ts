import { journey } from '../journey';

journey('the app starts', {}, async ({ page }) => {
  await page.getByText('Brimora').first().waitFor();
});
