import type { Locator } from 'playwright-core';
import { MainStackScreens } from '@/core/navigation/routes';
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { createPin, enterPin, fillSignIn, repeatPin, signIn } from '../signIn';
import { button, eventually, shown } from '../steps';

journey(
  'a PIN with leading zeros opens the app, and a wrong one does not',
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

    // The session ends on the server while the app is open. The phone keeps its PIN, whichever user signs in next.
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

journey('biometrics open the app, and the PIN does so if they fail', {}, async ({ page, device }) => {
  await device((phone) => {
    phone.biometrics = { kind: 'fingerprint', answer: true };
  });
  await page.getByText('Login', { exact: true }).click();
  await fillSignIn(page);
  await createPin(page);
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

  // The next user of the phone closes the app at the question. The "Yes" of the previous user must not let any
  // fingerprint on the phone open the app.
  await page.reload();
  await page.getByRole('button', { name: 'Forgot pin?' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByText('Login', { exact: true }).click();
  await fillSignIn(page, 'nico@brimora.example', 'Newcomer123!');
  await createPin(page);
  await page.getByRole('button', { name: 'Yes', exact: true }).waitFor();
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
  'a user who may make calls can sign in without a call token, and their call identity is deleted with the PIN',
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

journey(
  'a folded phone and a split screen leave the PIN, the main button and messages within the window',
  { as: VERA, context: { viewport: { width: 690, height: 829 } } },
  async ({ page, open, backend }) => {
    const staysInside = (part: Locator) =>
      eventually(() =>
        part.evaluate((element) => {
          const { left, top, right, bottom } = element.getBoundingClientRect();
          return left >= 0 && top >= 0 && right <= innerWidth && bottom <= innerHeight;
        }),
      ).toEqual(true);

    await open(MainStackScreens.EditAccount, { id: 101 });
    await page.getByLabel('Account Name (optional)').fill('Savings');
    await page.setViewportSize({ width: 344, height: 882 });
    await staysInside(button(page, 'Submit'));
    backend.fail('user.meta.account.rename', 'refusal');
    await button(page, 'Submit').click();
    await staysInside(shown(page, 'The backend says no'));

    await open(MainStackScreens.ConfirmOrNewPin);
    await staysInside(button(page, '1'));
    await page.setViewportSize({ width: 344, height: 420 });
    await staysInside(page.getByText('Enter your pin'));
    await page.getByText('Enter your pin').hover();
    await page.mouse.wheel(0, 1000);
    await staysInside(button(page, '0'));
    await enterPin(page);
    await page.getByText('Create new pin').waitFor();
  },
);
