import { typeCaptcha } from '../captcha';
import { journey } from '../journey';
import { choosePin, enterPin, fillSignIn, signIn } from '../signIn';
import { button, eventually } from '../steps';

journey("a new user signs up on another user's phone", {}, async ({ page, world, backend, device }) => {
  await signIn(page);
  world.sessions.clear();
  const answerCountries = backend.hold('guest.country.getSnapshot');
  await page.reload();
  await page.getByText('Register', { exact: true }).click();
  await page.getByPlaceholder('Your full name').fill('Ada Mwangi');
  // Switching to the sign-in form and back keeps what the user has entered.
  await page.getByRole('link', { name: 'Sign In' }).click();
  await button(page, 'Create account').click();
  await eventually(() => page.getByPlaceholder('Your full name').inputValue()).toEqual('Ada Mwangi');

  // The region of the phone preselects the country. The number that was typed before the countries loaded must stay.
  const country = page.getByRole('button', { name: 'Country / Region of residence' });
  await page.getByPlaceholder('Your phone number').fill('7400123456');
  answerCountries();
  await page.getByText('United Kingdom').waitFor();
  expect(await page.getByPlaceholder('Your phone number').inputValue()).toBe('7400123456');
  await country.click();
  await page.getByText('Kenya', { exact: true }).click();
  await page.getByText('+254').waitFor();
  await eventually(() => page.getByPlaceholder('Your phone number').inputValue()).toEqual('');

  await page.getByPlaceholder('Your email').fill('ada@brimora.example');
  await page.getByPlaceholder('Password').fill('Fresh1234');
  await page.getByPlaceholder('Your full name').fill('Ada');
  await page.getByText('Please enter your first and last name').waitFor();
  await page.getByPlaceholder('Your full name').fill(' Ada  Mwangi ');
  await page.getByPlaceholder('Your phone number').fill('7123');
  await page.getByText('Invalid number format').waitFor();
  await page.getByPlaceholder('Your phone number').fill('712345678');
  await page.getByPlaceholder('Enter the code').fill('XXXX');
  const submit = page.getByRole('button', { name: 'Sign Up' });
  await eventually(() => submit.isDisabled()).toEqual(true);
  await page.getByRole('checkbox').first().click();
  await submit.click();

  await page.getByText('The code from the picture is not right').waitFor();
  await typeCaptcha(page, world);

  // Another country of residence clears the phone number, which makes the form incomplete.
  for (const name of ['Ghana', 'Kenya']) {
    await submit.and(page.locator(':enabled')).waitFor();
    await country.click();
    await page.getByRole('button', { name, exact: true }).click();
    await submit.and(page.locator(':disabled')).waitFor();
    await page.getByText('Phone number field is required').waitFor();
    await page.getByPlaceholder('Your phone number').fill(name === 'Kenya' ? '712345678' : '241234567');
  }
  // The number is also cleared if it already has the calling code of the new country.
  await button(page, 'KE +254').click();
  await button(page, 'Ghana 233').click();
  await page.getByPlaceholder('Your phone number').fill('241234567');
  await country.click();
  await page.getByRole('button', { name: 'Ghana', exact: true }).click();
  await eventually(() => page.getByPlaceholder('Your phone number').inputValue()).toEqual('');
  await country.click();
  await page.getByRole('button', { name: 'Kenya', exact: true }).click();
  await page.getByPlaceholder('Your phone number').fill('712345678');
  await submit.click();
  await choosePin(page);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  expect(world.personBy('ada@brimora.example')?.user).toMatchObject({
    firstName: 'Ada',
    lastName: 'Mwangi',
    phone: '+254712345678',
    countryId: 14,
  });
  expect(await device((phone) => JSON.stringify(phone.errors))).not.toContain('Fresh1234');
});

journey('users registered by others must complete the registration', {}, async ({ page, world, device }) => {
  await page.getByText('Login', { exact: true }).click();
  await fillSignIn(page, 'paula@brimora.example', 'Invited123!');
  await choosePin(page);
  const overlay = page.getByRole('heading', { name: 'Complete registration' });
  await overlay.waitFor();
  await eventually(() => page.getByRole('tab', { name: 'Funds' }).isVisible()).toEqual(false);

  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.getByText('Login', { exact: true }).click();
  await fillSignIn(page, 'paula@brimora.example', 'Invited123!');
  await page.getByText('Enter your pin').waitFor();
  await enterPin(page);

  await overlay.waitFor();
  // This does not restart the app, because the form would be lost.
  await device(({ push }) => {
    push.permission = 'denied';
    push.permission = 'granted';
  });
  await page.getByRole('checkbox').click();
  const missing = page.getByText('Country field is required');
  await missing.waitFor();
  await page.getByRole('button', { name: 'Country' }).click();
  await page.getByText('Brazil', { exact: true }).click();
  await missing.waitFor({ state: 'detached' });
  await page.getByLabel('Set a password').fill('Paulas123');
  await page.getByLabel('Repeat password').fill('Paulas1234');
  const mismatch = page.getByText('Repeat password and Set a password should match');
  await mismatch.waitFor();
  await page.getByLabel('Set a password').fill('Paulas1234');
  await mismatch.waitFor({ state: 'detached' });

  // The registration itself succeeds. Requests that fail after it must not hold the user up.
  await page.route(/user\.rights\.get/, (route) => route.abort());
  await page.getByRole('button', { name: 'Sign Up' }).click();
  await overlay.waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: 'Funds' }).waitFor();
  expect(world.personBy('paula@brimora.example')).toMatchObject({
    password: 'Paulas1234',
    user: { preRegistration: false },
  });
});
