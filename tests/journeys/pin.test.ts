import { journey } from '../journey';
import { enterPin, fillSignIn, repeatPin, signIn } from '../signIn';
import { eventually } from '../steps';

journey(
  'a PIN with leading zeros lets in, a wrong one does not',
  {},
  async ({ page, world, device, answered }) => {
    await page.getByText('Login', { exact: true }).click();
    await fillSignIn(page);
    await page.getByText('Create new pin').waitFor();
    await enterPin(page, '0012');
    await repeatPin(page, '0021');
    await enterPin(page, '0012');
    await page.getByText("Would you like to use your device's biometrics").waitFor();
    await page.getByRole('button', { name: 'No', exact: true }).click();
    await page.getByRole('tab', { name: 'Home' }).waitFor();

    await page.reload();
    await page.getByText('Enter your pin').waitFor();
    await enterPin(page, '0021');
    await enterPin(page, '0012');
    await page.getByRole('tab', { name: 'Home' }).waitFor();

    // The session ends elsewhere, in the middle of the visit: the PIN stays, whoever signs in next.
    await answered();
    world.sessions.clear();
    await device((phone) => {
      phone.background();
      phone.foreground();
    });
    await page.getByText('Login', { exact: true }).click();
    await fillSignIn(page, 'nico@brimora.example', 'Newcomer123!');
    await page.getByText('Enter your pin').waitFor();
    await page.getByRole('button', { name: 'Forgot pin?' }).click();
    await page.getByText('Clear pin and logout from app?').waitFor();
    await page.getByRole('button', { name: 'OK' }).click();
    await page.getByText('Login', { exact: true }).click();
    await fillSignIn(page);
    await page.getByText('Create new pin').waitFor();
  },
);

journey('biometrics let in, and when they fail the PIN does', {}, async ({ page, device }) => {
  await device((phone) => {
    phone.biometrics = { kind: 'fingerprint', answer: true };
  });
  await page.getByText('Login', { exact: true }).click();
  await fillSignIn(page);
  await page.getByText('Create new pin').waitFor();
  await enterPin(page);
  await repeatPin(page);
  await page.getByRole('button', { name: 'Yes', exact: true }).click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  await page.reload();
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  await device((phone) => {
    phone.biometrics = { kind: 'fingerprint', answer: false };
  });
  await page.reload();
  await page.getByText('Enter your pin').waitFor();
  await page.getByRole('button', { name: 'Biometry authentication' }).click();
  await enterPin(page);
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  // The phone's next owner says "No": a "Yes" from before must not open the app to any finger it knows.
  await page.reload();
  await page.getByRole('button', { name: 'Forgot pin?' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await signIn(page, 'nico@brimora.example', 'Newcomer123!');
  await device((phone) => {
    phone.biometrics = { kind: 'fingerprint', answer: true };
  });
  await page.reload();
  await page.getByText('Enter your pin').waitFor();
  await page.waitForTimeout(500);
  const counts = ['Forgot pin?', 'Biometry authentication'].map((name) =>
    page.getByRole('button', { name }).count(),
  );
  expect(await Promise.all(counts)).toEqual([1, 0]);
});

journey(
  'whoever may call is let in also while the calls do not get ready, and takes their identity along',
  {
    given: ({ people }) => {
      for (const { rights } of people) rights.featureRights.allowCalls = true;
    },
  },
  async ({ page, device }) => {
    const identity = () => device((phone) => phone.stored('CALLS_AUTHENTICATION'));
    await page.route(/calls\.generateToken/, () => {});
    await signIn(page);
    await page.unroute(/calls\.generateToken/);
    await page.reload();
    await page.getByText('Enter your pin').waitFor();
    await enterPin(page);
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await eventually(() => identity()).toMatchObject({ state: { userId: '1' } });

    await page.reload();
    await page.getByRole('button', { name: 'Forgot pin?' }).click();
    await page.getByRole('button', { name: 'OK' }).click();
    await page.getByText('Login', { exact: true }).waitFor();
    await eventually(() => identity()).toMatchObject({ state: { userId: null, token: null } });
  },
);
