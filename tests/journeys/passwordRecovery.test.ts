/*
 * Follows password recovery from the request for a mail to the sign-in with the new password, and
 * then the path of an expired link. The first journey takes the link from the mail that the
 * backend has recorded and passes it to the running app, while the second launches the app with a
 * link. Both depend on what the app remembers between screens, so the detours and pauses are part
 * of what is checked.
 */
import { typeCaptcha } from '../captcha';
import { journey } from '../journey';
import { fillSignIn } from '../signIn';
import { eventually } from '../steps';

const EMAIL = 'vera@brimora.example';

journey('a mailed link lets the user set a new password', {}, async ({ page, world, backend, device }) => {
  await page.getByText('Login', { exact: true }).click();
  await page.getByText('Forgot password?').click();
  await page.getByPlaceholder('Your email').last().fill(EMAIL);
  await typeCaptcha(page, world);
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByText('Check your email').waitFor();
  await page.getByText(EMAIL, { exact: true }).waitFor();

  await device((phone, link) => phone.link(link), world.mails[0]?.text ?? '');
  await page.getByText('Please enter your new password').waitFor();
  const password = page.getByPlaceholder('Your password').last();
  const submit = page.getByRole('button', { name: 'Submit' }).last();
  // The hyphen is what makes this password unacceptable. The form must name the permitted
  // characters and keep the button disabled.
  await password.fill('New-pass12');
  await page.getByText('Allowed special characters').waitFor();
  await eventually(() => submit.isDisabled()).toEqual(true);
  await password.fill('NewPass12');

  backend.fail('user.user.setPassword', 'lost', { once: true });
  await submit.click();
  await page.getByText('Unexpected error. Check your internet connection.').waitFor();
  await page.getByRole('alert').getByRole('button', { name: 'Sign In' }).click();
  await page.getByLabel('Email address').last().waitFor();
  // Submit is pressed again without typing, so the form must have kept the password during the
  // detour to the sign-in screen.
  await device((phone) => phone.back());
  await submit.click();
  await page.getByText('Password changed', { exact: true }).waitFor();

  // The mail, whose link is used up, is no longer on the way back.
  await page.getByRole('button', { name: /^Sign In \(00:\d\d\)$/ }).waitFor();
  await device((phone) => phone.back());
  await page.getByText('Login', { exact: true }).click();
  // The old password has to be refused before the new one is tried, which shows that it was
  // replaced.
  await fillSignIn(page, EMAIL, 'Trader123!');
  const refusal = page.getByRole('alert').getByText('Wrong credentials');
  await refusal.waitFor();
  await fillSignIn(page, EMAIL, 'NewPass12');
  await page.getByText('Create new pin').waitFor();
  // Without the new attempt, the message would stay for 8 seconds.
  await refusal.waitFor({ state: 'detached', timeout: 3000 });
  // The dot in the pattern requires a character after the slash, so the bare route may be recorded
  // but not the parameters of the link.
  expect(await device((phone) => JSON.stringify(phone.errors))).not.toMatch(/NewPass12|recovery-password\/./);
});

journey('a recovery link survives a restart until it proves to be expired', {}, async ({ page, device }) => {
  await device((phone) => phone.launch('brimora://guest/recovery-password/1/expired'));
  await page.getByText('Please enter your new password').waitFor();
  // After this pause the link is no longer pending. The restart must lead back to the recovery screen nevertheless.
  await page.waitForTimeout(2500);
  // Choosing a language reloads the page, which serves as the restart. The wait for the load
  // begins together with the click, as the event could otherwise be missed.
  const chooseLanguage = async () => {
    await page.getByRole('button', { name: 'Language' }).click();
    await Promise.all([page.waitForEvent('load'), page.getByRole('button', { name: 'English' }).click()]);
  };
  await chooseLanguage();
  await page.getByText('Please enter your new password').waitFor();
  await page.getByPlaceholder('Your password').last().fill('NewPass12');
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByText('Invalid reset password link').waitFor();
  await page.getByRole('button', { name: 'Send the link again' }).click();
  await page.getByPlaceholder('Your email').waitFor();
  // The same pause as before the first restart. Now that the link has proved expired, the app must
  // start with the login instead of returning to the recovery screen.
  await page.waitForTimeout(2500);
  await chooseLanguage();
  await page.getByText('Login', { exact: true }).waitFor();
});
