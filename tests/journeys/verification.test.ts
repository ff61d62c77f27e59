import type { Page } from 'playwright-core';
import { MainStackScreens } from '@/core/navigation/routes';
import { AIKO, EDDA, OMAR, REMY } from '../../preview/backend/areas/verification';
import { dossiersOf } from '../../preview/backend/areas/verification/dossier';
import { addAccount } from '../../preview/backend/people';
import { NICO } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { button, DOT, eventually, mailedCode, openPicker, pressTwice } from '../steps';
import {
  answerPicker,
  answerQuestions,
  fillPersonalSection,
  heading,
  picture,
  proveAddress,
  STATEMENT,
  scan,
} from '../verificationSteps';

const WITH_PLUS = 'nico+fx@brimora.example';
const SUBMIT = 'user.kyc.object.of.proof.submitAndComplete';
const UPLOAD = 'user.qform.document.page.upload';

const home = (page: Page) => page.getByRole('tab', { name: 'Home' }).waitFor();

/** Returns the parameters of all analytics events with this name. */
const told = (page: Page, event: string) =>
  page.evaluate(
    (wanted) => device.analytics.flatMap(({ name, params }) => (name === wanted ? [params] : [])),
    event,
  );

journey(
  'a new user completes the verification and goes on to a first deposit',
  {
    as: WITH_PLUS,
    settings: { ENV: 'prod' },
    given: (world) => Object.assign(world.person(NICO).user, { email: WITH_PLUS }),
  },
  async ({ page, world, backend, device, open, answered }) => {
    const { user } = world.person(WITH_PLUS);
    await button(page, /^Complete Verification/).click();
    await page.getByRole('textbox', { name: 'Full Name' }).fill('Nico');
    await eventually(() => button(page, 'Next').isDisabled()).toEqual(true);
    await page.getByRole('textbox', { name: 'Full Name' }).fill('Nico Ade Adeyemi');
    await button(page, 'Next').click();

    await page.getByRole('textbox', { name: 'Phone Number' }).fill('07400 654321');
    await pressTwice(button(page, 'Next'));
    await page.getByText(/\+44 7400 654321/).waitFor();
    expect(backend.requests('user.confirmation.phone.generatePin').map(({ params }) => params)).toEqual([
      { phone: '+447400654321', countryId: '1' },
    ]);
    await page.getByLabel('1/5').fill(mailedCode(world) === '00000' ? '11111' : '00000');
    await backend.received('user.confirmation.phone.verifyPin');
    // The code is accepted, but the app learns it only from the user record.
    backend.fail('user.confirmation.phone.verifyPin', 'lostAnswer', { once: true });
    await page.getByLabel('1/5').fill(mailedCode(world));

    await heading(page, 'Your Email');
    backend.answer('user.confirmation.email.send', null, { once: true });
    await button(page, 'Next').click();
    await page.getByText(/^Unexpected error/).waitFor();
    await button(page, 'Next').click();
    await heading(page, 'Enter Code');
    expect((await backend.received('user.confirmation.email.send')).params).toEqual({ email: WITH_PLUS });
    // The code is already used up when the confirmation of the profile fails. "Next" must repeat only the
    // confirmation.
    backend.fail('user.confirmation.profile.confirm', 'refusal', { once: true });
    await page.getByLabel('1/6').fill(mailedCode(world));
    await page.getByText('The backend says no').waitFor();
    await button(page, 'Next').click();

    await button(page, /^Complete KYC/).click();
    await page.getByRole('radio', { name: 'Passport' }).click();
    expect(await page.getByRole('radio', { name: 'National ID' }).count()).toBe(0);
    await fillPersonalSection(page);
    await eventually(() => button(page, 'Submit').isDisabled()).toEqual(true);
    await scan(page, 'photo page');
    await pressTwice(button(page, 'Submit'));

    // A user who interrupts the verification resumes it at the first open step, also when a contest leads back to it.
    const pause = async () => {
      await heading(page, 'Prove your Address');
      await answered();
      await device(({ back }) => back());
      await device(({ back }) => back());
    };
    await pause();
    await open(MainStackScreens.ContestDetails, { id: 1 });
    await page.getByText('To join contest, complete KYC verification').click();
    await pause();
    await page.getByRole('link', { name: 'KYC' }).click();
    await heading(page, 'Prove your Address');
    expect(backend.requests('user.qform.update').map(({ body }) => body)).toEqual([
      {
        Personal: {
          'Document number': '533380006',
          'Date of birth': '1990-05-17T00:00:00.000Z',
          'I am a politically exposed person': false,
        },
      },
    ]);
    await proveAddress(page);

    await heading(page, 'Questions');
    expect(await backend.received(UPLOAD, 2)).toEqual({
      params: { documentTypePageId: '50' },
      body: { fileName: 'May.pdf', type: STATEMENT.type, data: STATEMENT.data },
    });
    await answerQuestions(page);
    backend.fail(SUBMIT, 502, { once: true });
    await button(page, 'Submit').click();
    await page.getByText(/^Unexpected error/).waitFor();
    await button(page, 'Submit').click();

    await button(page, /^Questions: In review/).waitFor();
    expect(backend.requests('user.country.update')).toHaveLength(1);
    await eventually(() => device(({ picked }) => picked)).toEqual([]);
    await answered();
    world.passTime();
    await page.getByRole('tab', { name: 'Funds' }).click();
    await page.getByRole('tab', { name: 'Home' }).click();
    await page.getByText('Questions: In review').waitFor({ state: 'detached' });
    expect(user).toMatchObject({ status: 'verified', additionalStatus: 'verified', phone: '+447400654321' });

    await eventually(async () =>
      (await told(page, 'profile_verification')).map(({ action }) => action),
    ).toEqual(['open', 'submit_name', 'phone_otp_get', 'phone_verified', 'email_otp_get', 'complete']);
    await eventually(() => told(page, 'kyc_verification')).toMatchObject([
      { action: 'open', kyc_status_manual_docs: 'not_verified', kyc_status_auto_docs: 'unavailable' },
      { verification_type: 'manual_documents', country_id: 1, document_type: 'passport' },
      { action: 'open', kyc_status_manual_docs: 'in_review' },
      { action: 'open', kyc_status_manual_docs: 'in_review' },
      { verification_type: 'address', city: 'Leeds', document_type: 'bank_statement' },
    ]);

    await button(page, 'Balance: $ 0.00').waitFor();
    await button(page, /Make your first deposit/).click();
    await page.getByRole('radio', { name: 'Bank card' }).waitFor();
  },
);

journey(
  'the verification ends after the phone if the email is confirmed, and a code can be sent again after a minute',
  {
    as: NICO,
    given: (world, backend) => {
      // Without this response the code field has its default length.
      backend.fail('user.confirmation.phone.getVerificationType', 'refusal');
      const confirmation = { email: true, phone: false, profile: false };
      Object.assign(world.person(NICO).user, { phone: '+2348031234567', confirmation });
    },
  },
  async ({ page, world, backend, device }) => {
    await button(page, /^Complete Verification/).click();
    await button(page, 'Next').click();
    await button(page, 'NG +234').waitFor();
    await button(page, 'Next').click();
    await page.getByText('Didn’t receive a code?').waitFor();
    await page.getByText(/^00:\d\d$/).waitFor();
    expect(await button(page, 'Resend').count()).toBe(0);

    // The reopened step lets the user correct the number. The same number must not get another code, because that
    // would invalidate the first one.
    for (const [number, codes] of [
      ['0803 123 4567', 1],
      ['0803 765 4321', 2],
    ] as const) {
      await device(({ back }) => back());
      await button(page, /^Complete Verification/).click();
      await button(page, 'Next').click();
      await page.getByRole('textbox', { name: 'Phone Number' }).fill(number);
      await button(page, 'Next').click();
      await page.getByText(/^0[01]:\d\d$/).waitFor();
      expect(world.mails).toHaveLength(codes);
    }
    await page.getByText('+234 803 765 4321').waitFor();

    await device(({ background }) => background());
    await page.clock.setSystemTime(Date.now() + 61_000);
    await device(({ foreground }) => foreground());
    await button(page, 'Resend').click();
    await page.getByText(/^0[01]:\d\d$/).waitFor();
    await eventually(() => world.mails.length).toEqual(3);
    await page.getByLabel('1/5').fill(mailedCode(world));

    await button(page, /^Complete KYC/).waitFor();
    expect(backend.requests('user.confirmation.profile.update')).toHaveLength(3);
    expect(backend.requests('user.confirmation.email.send')).toEqual([]);
  },
);

journey('a rejected document can be sent again', { as: REMY }, async ({ page, world, backend }) => {
  await button(page, /^Proof of identity: Rejected/).click();
  await page.getByText('Please re-upload (The picture is too blurred to read)').waitFor();
  await button(page, 'Retake a photo').waitFor();
  await eventually(() => page.getByRole('radio', { name: 'Driving License' }).isDisabled()).toEqual(true);
  await eventually(() => page.locator('input[placeholder="Date of birth"]').inputValue()).toEqual(
    '17/05/1990',
  );

  await scan(page, 'photo page', 'refused');
  await button(page.getByRole('alertdialog'), 'OK').click();
  await scan(page, 'photo page');
  await button(page, 'Submit').click();

  // The address is already verified, so its step is skipped. The answers are verified too and are not sent again.
  await heading(page, 'Questions');
  // A stored answer can still be corrected.
  await page.getByRole('radio', { name: 'Savings' }).click();
  await page.getByRole('radio', { name: 'Savings', checked: true }).waitFor();
  await button(page, 'Submit').click();
  await button(page, /^Proof of identity: In review/).waitFor();
  expect(backend.requests(SUBMIT).map(({ params }) => params.id)).toEqual(['1']);
  expect(backend.requests('user.country.update')).toEqual([]);
  world.passTime();
  expect(world.person(REMY).user.status).toBe('verified');
});

journey(
  'a page that cannot be read or uploaded stops the submission, and only what the backend lacks is needed later',
  {
    as: NICO,
    given: (world) =>
      Object.assign(world.person(NICO).user.confirmation, { email: true, phone: true, profile: true }),
  },
  async ({ page, world, backend }) => {
    await button(page, /^Complete KYC/).click();
    await page.getByRole('radio', { name: 'Driving License' }).click();
    await fillPersonalSection(page);
    await scan(page, 'front side');
    await button(page, 'Retake a photo').waitFor();
    expect(await button(page, 'Submit').isDisabled()).toBe(true);
    await scan(page, 'back side', picture({ unreadable: true }));
    await button(page, 'Submit').click();
    await page.getByText('The file "Doc.png" is empty or could not be read.').waitFor();
    expect(backend.requests(UPLOAD)).toEqual([]);

    await scan(page, 'back side');
    // The copy of the page that was replaced has been deleted.
    await page.waitForFunction(() => device.picked.length === 2);
    // A page that is being replaced is not sent.
    const picker = await openPicker(button(page.getByRole('group', { name: 'back side' }), 'Retake a photo'));
    await button(page, 'Submit').dispatchEvent('click');
    await picker.setFiles([]);
    backend.fail(UPLOAD, 'refusal', { once: true });
    await button(page, 'Submit').click();
    await page.getByText('The backend says no').waitFor();
    await eventually(() => backend.requests(UPLOAD).length).toEqual(2);
    expect([...backend.requests('user.qform.update'), ...backend.requests(SUBMIT)]).toEqual([]);

    backend.fail(UPLOAD, 'refusal', { once: true });
    await button(page, 'Submit').click();
    await eventually(() => backend.requests(UPLOAD).length).toEqual(4);
    await button(page, 'Submit').click({ trial: true });
    const { files } = dossiersOf(world.person(NICO)).main;
    files.delete(30);

    await button(page, 'Back').click();
    await button(page, /^Complete KYC/).click();
    await scan(page, 'front side');
    await page.getByText('Document number field is required').waitFor();
    await fillPersonalSection(page);
    await button(page, 'Submit').click();
    // A driving licence also proves the address, so the address step is skipped.
    await heading(page, 'Questions');
    expect(backend.requests(UPLOAD)).toHaveLength(5);
    expect([...files.keys()].sort()).toEqual([30, 31]);
  },
);

journey(
  'the automatic check of a document ends on its own',
  { as: AIKO },
  async ({ page, world, backend, open, answered }) => {
    await page.clock.install();
    // Aiko's record has no address step, so the next open step replaces the screen.
    await open('ProveAddressScreen');
    await page.getByRole('radio', { name: 'Passport' }).click();
    await answerPicker(page, picture({ size: 5 * 1024 * 1024 + 1 }));
    await button(page, /^Press to upload/).click();
    await page.getByText('File is bigger than 5MB').waitFor();
    await answerPicker(page, picture({ name: 'blurred.png', size: 5 * 1024 * 1024 }));
    await button(page, /^Press to upload/).click();
    await button(page, 'Submit').click();

    await page.getByText('Processing the image').waitFor();
    expect((await backend.received('user.qform.update')).body).toEqual({
      Personal: { 'Full Name': 'Aiko Tanaka' },
    });
    await answered();
    world.passTime();
    await page.clock.fastForward(15_000);
    await button(page, /^Proof of identity: Rejected/).click();
    await page.getByText('Please re-upload. (The picture is too blurred to read)').waitFor();
  },
);

journey(
  'a double press starts the verification for a bonus once, and only an uploaded selfie can be submitted',
  { as: AIKO, given: (world) => void addAccount(world.person(AIKO)) },
  async ({ page, world, backend, open, device, answered }) => {
    await pressTwice(button(page, /^Complete KYC and get Bonus/));
    await page.getByRole('radio', { name: 'Passport' }).waitFor();
    // Other ways into the verification continue the one for the bonus.
    await device(({ back }) => back());
    await page.getByRole('link', { name: 'KYC' }).click();
    await page.getByRole('radio', { name: 'Passport' }).click();
    expect(backend.requests('user.kyc.switchKycSchema')).toHaveLength(1);
    await scan(page, 'photo page');
    await button(page, 'Submit').click();

    const leaveSelfie = async () => {
      await button(page, 'Take a selfie').waitFor();
      await answered();
      await device(({ back }) => back());
    };
    await leaveSelfie();
    world.passTime();
    await device(({ back }) => back());
    // Once the document is verified, a refused deposit leads to the selfie, and so does the document's own screen.
    await button(page, 'Deposit').first().click();
    await button(page.getByRole('alert'), 'Complete KYC').click();
    await leaveSelfie();
    await open(MainStackScreens.ProveIdentity);
    await button(page, 'Submit').click();

    await device(({ selfie }) => selfie({ error: 'Too dark' }));
    await button(page, 'Take a selfie').click();
    await page.getByText('Too dark').waitFor();

    const takeSelfie = async (outcome: string) => {
      await device(({ selfie }, image) => selfie({ image }), DOT);
      await button(page, /^(Take|Retake) a selfie$/).click();
      await page.getByText(outcome).waitFor();
    };
    await takeSelfie('File uploaded successfully');
    backend.fail('user.qform.faceImage.upload', 'refusal', { once: true });
    await takeSelfie('File upload error');
    await eventually(() => button(page, 'Submit').isDisabled()).toEqual(true);
    await button(page, 'Retry').click();
    await button(page, 'Submit').click();

    await page.getByText('Processing the image').waitFor();
    await page.getByText('Processing the image').locator('..').getByRole('button', { name: 'Close' }).click();
    await home(page);
    await button(page, /^Face verification: In review/).waitFor();
  },
);

journey(
  'the profile is confirmed after its last step, but not while the user changes an earlier one',
  {
    as: NICO,
    given: (world) => {
      world.person(NICO).user.confirmation.phone = true;
    },
  },
  async ({ page, world, backend, device, answered }) => {
    const { confirmation } = world.person(NICO).user;
    const name = page.getByRole('textbox', { name: 'Full Name' });
    await button(page, /^Complete Verification/).click();
    await button(page, 'Next').click();
    await heading(page, 'Your Email');
    await button(page, 'Next').click();
    await heading(page, 'Enter Code');
    // The support team corrects the address, to which no code was sent yet.
    await answered();
    await device((phone) => phone.background());
    world.person(NICO).user.email = 'nico.ade@mail.example';
    await page.clock.setSystemTime(Date.now() + 61_000);
    await device((phone) => phone.foreground());
    await heading(page, 'Your Email');
    await button(page, 'Next').click();
    await heading(page, 'Enter Code');
    await page.getByText('nico.ade@mail.example').waitFor();
    const verified = backend.hold('user.confirmation.email.verify');
    await page.getByLabel('1/6').fill(mailedCode(world));
    await button(page, 'Back').click();
    await name.fill('Nico Ade Adeyemi');
    verified();
    await eventually(() => confirmation.email).toEqual(true);
    await answered();

    const updated = backend.hold('user.confirmation.profile.update');
    await button(page, 'Next').click();
    await device((phone) => phone.back());
    await name.waitFor({ state: 'detached' });
    expect(backend.requests('user.confirmation.profile.confirm')).toEqual([]);
    updated();
    await eventually(() => confirmation.profile).toEqual(true);
  },
);

journey(
  'the verification by the outside service can be repeated until its rejection is final',
  { as: OMAR },
  async ({ page, backend, open, device }) => {
    await button(page, /^KYC verification: Rejected/).click();
    const reason = page.getByText('Rejected: The picture is too blurred to read');
    await reason.waitFor();
    await device(({ identityService }) => {
      identityService.answer = 'fails';
    });
    await button(page, 'Retry Verification').click();
    await page.getByText('Verification could not be started.').waitFor();

    await button(page, 'Retry').click();
    await button(page, 'Hand in documents').click();
    await page.getByText('In review', { exact: true }).waitFor();
    const renewed = await device(async ({ identityService: { session } }) => [
      session?.token,
      await session?.renewToken(),
    ]);
    expect(new Set(renewed.filter(Boolean)).size).toBe(2);
    await reason.waitFor({ state: 'detached' });
    await eventually(() => button(page, /Retry|Verify/).count()).toEqual(0);

    const sumsub = {
      lastReviewAnswer: 'red',
      lastReviewRejectType: 'final',
      rejectReason: 'Forged',
    } as const;
    backend.answer('user.qform.getSingle', { sumsub });
    backend.answer('user.kyc.getSingle', { status: 'rejected' });
    await button(page, 'Back').click();
    // A contest that requires the verification opens the same screen.
    await open(MainStackScreens.ContestDetails, { id: 1 });
    await page.getByText('To join contest, complete KYC verification').click();
    await page.getByText('Rejected: Forged').waitFor();
    await page.getByText('Rejected', { exact: true }).waitFor();
    await eventually(() => button(page, /Retry|Verify/).count()).toEqual(0);
  },
);

journey(
  'a refused deposit leads to the additional documents, which leave the main record unchanged',
  {
    as: EDDA,
    given: (world) =>
      Object.assign(world.person(EDDA).user, {
        status: 'inReview',
        regulation: { canDepositWithoutKyc: true, canOpenRealAccountWithoutKyc: true },
      }),
  },
  async ({ page, backend, answered }) => {
    await button(page, 'Deposit').first().click();
    await page.getByText('Please complete Additional KYC first').waitFor();
    await button(page.getByRole('alert'), 'Additional KYC').click();

    await button(page, /^2\. Proof of address/).click();
    await page.getByRole('radio', { name: 'Utility Bill' }).click();
    await page.getByRole('textbox', { name: 'City' }).fill('Turin');
    await page.getByRole('textbox', { name: 'Address' }).fill('Via Po 3');
    await scan(page, 'first page');
    // Whoever closes the item to look at another one finds everything again.
    await button(page, /^2\. Proof of address/).click();
    await page.getByRole('radiogroup').waitFor({ state: 'detached' });
    await button(page, /^2\. Proof of address/).click();
    // A page that is being replaced is not sent.
    const picker = await openPicker(
      button(page.getByRole('group', { name: 'first page' }), 'Retake a photo'),
    );
    await button(page, 'Submit').dispatchEvent('click');
    await picker.setFiles([]);
    await button(page, 'Submit').click();
    await page.getByRole('radiogroup').waitFor({ state: 'detached' });
    // The photo is not downloaded again until the user looks at it.
    const PAGE = 'user.qform.document.page.additional.tryGetSingleByDocumentPage';
    await answered();
    expect(backend.requests(PAGE)).toEqual([]);

    await button(page, '2. Proof of address In review').click();
    const { params } = await backend.received(PAGE);
    expect(params).toEqual({ pageId: '40' });
    await eventually(() => page.getByRole('textbox', { name: 'City' }).inputValue()).toEqual('Turin');
    expect(await button(page, 'Submit').count()).toBe(0);
    const ofMainRecord = [UPLOAD, SUBMIT, 'user.qform.update', 'user.country.update'] as const;
    expect(ofMainRecord.flatMap((name) => backend.requests(name).map(() => name))).toEqual([]);

    await button(page, /^1\. Proof of identity/).click();
    await page.getByRole('radio', { name: 'Passport' }).click();
    await fillPersonalSection(page);
    await scan(page, 'photo page');
    backend.fail('user.kyc.object.of.proof.additional.submitAndComplete', 'lostAnswer', { once: true });
    await button(page, 'Submit').click();
    await page.getByText('Please see whether it has been done before you try again').waitFor();
    await button(page, '1. Proof of identity In review').waitFor();
  },
);

journey(
  'a document whose submission was not answered is not sent again after a second without a connection',
  {
    as: NICO,
    given: (world) =>
      Object.assign(world.person(NICO).user.confirmation, { email: true, phone: true, profile: true }),
  },
  async ({ page, backend, answered }) => {
    const RECORD = 'user.kyc.getSingle';
    await button(page, /^Complete KYC/).click();
    await page.getByRole('radio', { name: 'Passport' }).click();
    await fillPersonalSection(page);
    await scan(page, 'photo page');
    await answered();
    backend.fail(SUBMIT, 'lostAnswer', { once: true });
    const reconnect = backend.fail(RECORD, 'lost');
    const asked = backend.requests(RECORD).length;
    await button(page, 'Submit').click();
    await backend.received(RECORD, asked + 1);
    setTimeout(reconnect, 1000);
    await button(page, 'Submit').click();
    await heading(page, 'Prove your Address');
    expect(backend.requests(SUBMIT)).toHaveLength(1);
  },
);
