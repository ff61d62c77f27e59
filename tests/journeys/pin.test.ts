import { journey } from '../journey';
import { enterPin, fillSignIn } from '../signIn';

journey('a PIN with leading zeros lets in, a wrong one does not', {}, async ({ page, world }) => {
  await page.getByText('Login', { exact: true }).click();
  await fillSignIn(page);
  await page.getByText('Create new pin').waitFor();
  await enterPin(page, '0012');
  await page.getByText('Repeat your pin').waitFor();
  await page.waitForTimeout(400);
  await enterPin(page, '0021');
  await page.waitForTimeout(100);
  await enterPin(page, '0012');
  await page.getByText("Would you like to use your device's biometrics").waitFor();
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  await page.reload();
  await page.getByText('Enter your pin').waitFor();
  await enterPin(page, '0021');
  await page.waitForTimeout(100);
  await enterPin(page, '0012');
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  // The session ends elsewhere: the PIN stays, whoever signs in next.
  world.sessions.clear();
  await page.reload();
  await page.getByText('Login', { exact: true }).click();
  await fillSignIn(page, 'nico@brimora.example', 'Newcomer123!');
  await page.getByText('Enter your pin').waitFor();
  await page.getByRole('button', { name: 'Forgot pin?' }).click();
  await page.getByText('Clear pin and logout from app?').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByText('Login', { exact: true }).click();
  await fillSignIn(page);
  await page.getByText('Create new pin').waitFor();
});

journey('biometrics let in, and when they fail the PIN does', {}, async ({ page, device }) => {
  await device((phone) => {
    phone.biometrics = { kind: 'fingerprint', answer: true };
  });
  await page.getByText('Login', { exact: true }).click();
  await fillSignIn(page);
  await page.getByText('Create new pin').waitFor();
  await enterPin(page);
  await page.getByText('Repeat your pin').waitFor();
  await page.waitForTimeout(400);
  await enterPin(page);
  await page.getByRole('button', { name: 'Yes', exact: true }).click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  await page.reload();
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  await device((phone) => {
    phone.biometrics = { kind: 'fingerprint', answer: false };
  });
  await page.reload();
  await page.getByText('Enter your pin').waitFor();
  await page.getByRole('button', { name: 'Fingerprint' }).click();
  await enterPin(page);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});
