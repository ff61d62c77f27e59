import type { Locator, Page, Route } from 'playwright-core';
import { MainStackScreens } from '@/core/navigation/routes';
import { voiceInboxOf, voiceMessagesOf, WANDA } from '../../preview/backend/areas/voice-messages';
import { mailsOf } from '../../preview/backend/areas/voice-messages/mails';
import { recordingOf, soundOf } from '../../preview/backend/areas/voice-messages/sound';
import { DAY_MS } from '../../preview/backend/seeding';
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { button, eventually, gone, pressTwice, shown } from '../steps';

/** Drags from one point of `target` to another, each given as a share of its width. */
async function drag(page: Page, target: Locator, from: number, to: number) {
  await target.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  await page.mouse.move(x + width * from, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width * to, y + height / 2, { steps: 10 });
  await page.mouse.up();
}

async function deleteRow(page: Page, title: string) {
  await drag(page, page.getByRole('button').filter({ hasText: title }), 0.8, 0.2);
  await button(page, `Delete ${title}`).click();
}

async function scrollUntil(page: Page, target: Locator) {
  await page.mouse.move(200, 500);
  for (let turns = 0; turns < 100 && (await target.count()) === 0; turns += 1) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(100);
  }
  await target.waitFor();
}

/** Opens a sheet with `opener`, presses these rows and closes the sheet. */
async function choose(page: Page, opener: Locator, ...rows: string[]) {
  await opener.click();
  for (const row of rows) await button(page, row).click();
  await page.mouse.click(200, 10);
  await button(page, 'Select All').waitFor({ state: 'detached' });
}

async function record(page: Page, sound: string) {
  await page.evaluate((given) => {
    globalThis.device.microphone = 'granted';
    globalThis.device.audio.recording = given;
  }, sound);
  await pressTwice(button(page, 'Tap to start recording'));
  await button(page, 'Tap to stop recording').click();
  await shown(page, 'Save or re-record').waitFor();
}

journey(
  "mails are read and deleted across pages, and the bell's count follows",
  {
    as: VERA,
    given: (world) => {
      for (const mail of mailsOf(world.person(VERA))) mail.subject = `Mail ${mail.id}.`;
    },
  },
  async ({ page, backend, device }) => {
    const bell = button(page, 'Notifications');
    await shown(bell, '3').waitFor();
    backend.fail('user.mail.getRange', 'refusal', { once: true });
    await bell.click();
    await button(page, 'Retry').click();

    backend.answer('user.mail.getSingle', null, { once: true });
    await shown(page, 'Mail 25.').click();
    await button(page, 'Retry').click();
    await page.getByRole('link', { name: 'Write to us' }).click();
    await eventually(() => device(({ opened }) => opened)).toEqual(['mailto:support@brimora.example']);
    await page.getByText(/look at your accounts\./).waitFor();
    await eventually(() => page.getByRole('link').allTextContents()).toEqual([
      'full schedule',
      'Write to us',
      'call',
    ]);
    await eventually(() => page.getByRole('img', { name: 'Unread' }).count()).toEqual(2);

    backend.fail('user.mail.delete', 'refusal', { once: true });
    await deleteRow(page, 'Mail 24.');
    await page.getByText('The backend says no').waitFor();
    expect(backend.requests('user.mail.markAsSeen')).toHaveLength(1);
    await button(page, 'Delete Mail 24.').click();
    await shown(page, 'Mail 24.').waitFor({ state: 'detached' });
    await scrollUntil(page, shown(page, 'Mail 1.'));
    await eventually(() => shown(page, /^Mail \d+\.$/).count()).toEqual(24);

    await button(page, 'Back').click();
    await shown(bell, '1').waitFor();
  },
);

journey(
  'an inbox of two full pages still reaches its oldest mail when another one has arrived overnight',
  { as: VERA, given: (world) => mailsOf(world.person(VERA)).splice(20) },
  async ({ page, world, open, answered, device }) => {
    const mails = mailsOf(world.person(VERA));
    for (const mail of mails) mail.subject = `Mail ${mail.id}.`;
    const count = () => shown(page, /^Mail \d+\.$/).count();
    await page.clock.install();
    await open(MainStackScreens.NotificationsList);
    await eventually(count).toEqual(20);
    await answered();
    await device(({ background }) => background());
    await page.clock.fastForward(DAY_MS);
    mails.unshift({ ...(mails[0] as (typeof mails)[number]), id: 26, subject: 'Mail 26.' });
    await device(({ foreground }) => foreground());
    await eventually(count).toEqual(21);
  },
);

journey(
  'an open inbox keeps its place, loses no mail, and does not bring back what was read or deleted',
  {
    as: VERA,
    given: (world) => {
      const mails = mailsOf(world.person(VERA));
      const oldest = mails.at(-1);
      for (let id = 0; oldest && id > -50; id -= 1) mails.push({ ...oldest, id });
      for (const mail of mails) mail.subject = `Mail ${mail.id}.`;
    },
  },
  async ({ page, world, open, answered, device }) => {
    const mails = mailsOf(world.person(VERA));
    const subjects = () => shown(page, /^Mail -?\d+\.$/).allTextContents();
    const unread = () => page.getByRole('img', { name: 'Unread' }).count();
    const receive = (id: number) => {
      const createdAt = new Date(Date.now() + DAY_MS).toISOString();
      mails.unshift({ id, subject: `Mail ${id}.`, body: '', createdAt, userStatus: 'seen' });
    };
    const scrollToEnd = async () => shown(page, (await subjects()).at(-1) ?? '').scrollIntoViewIfNeeded();
    const spendNight = async () => {
      await device(({ background }) => background());
      await page.clock.fastForward(DAY_MS);
      await device(({ foreground }) => foreground());
    };
    /** Lets the backend handle the next request to this address, but holds its response back. */
    const delay = async (address: RegExp) => {
      const response = { isReady: false, deliver: () => {} };
      const delivery = new Promise<void>((resolve) => {
        response.deliver = resolve;
      });
      const hold = async (route: Route) => {
        const old = await route.fetch();
        response.isReady = true;
        await delivery;
        // The app may have given up this request.
        await route.fulfill({ response: old }).catch(() => {});
      };
      await page.route(address, hold, { times: 1 });
      return response;
    };

    await page.clock.install();
    await open(MainStackScreens.NotificationsList);
    await shown(page, 'Mail 25.').waitFor();
    const refetch = await delay(/mail\.getRange.*take=10$/);
    await spendNight();
    await eventually(() => refetch.isReady).toEqual(true);
    await shown(page, 'Mail 25.').click();
    await page.getByRole('link', { name: 'Write to us' }).waitFor();
    await deleteRow(page, 'Mail 24.');
    await gone(shown(page, 'Mail 24.'));
    refetch.deliver();
    await answered();
    expect([await unread(), await shown(page, 'Mail 24.').count()]).toEqual([1, 0]);

    // The backend has deleted the mail before it returns the next page, which therefore begins one mail too late.
    const deletion = await delay(/mail\.delete/);
    await deleteRow(page, 'Mail 20.');
    await eventually(() => deletion.isReady).toEqual(true);
    const { length } = await subjects();
    await scrollToEnd();
    await eventually(async () => (await subjects()).length > length).toEqual(true);
    // A page that is still loading would be requested again, and the missing mail would come with it.
    await page.waitForTimeout(1000);
    deletion.deliver();
    await gone(shown(page, 'Mail 20.'));
    await eventually(async () => {
      const loaded = await subjects();
      return mails.slice(0, loaded.length).filter(({ subject }, at) => subject !== loaded[at]);
    }).toEqual([]);
    await answered();

    const nextPage = await delay(/mail\.getRange.*take=10$/);
    await scrollToEnd();
    await eventually(() => nextPage.isReady).toEqual(true);
    receive(26);
    for (const id of [19, 18]) await deleteRow(page, `Mail ${id}.`);
    await gone(shown(page, 'Mail 18.'));
    nextPage.deliver();
    await scrollUntil(page, shown(page, 'Mail -49.'));
    await answered();
    expect(await subjects()).toEqual(mails.map(({ subject }) => subject));

    const row = page.getByRole('button', { expanded: true }).filter({ hasText: 'Mail 10.' });
    await shown(page, 'Mail 10.').click();
    await answered();
    const place = await row.boundingBox();
    receive(27);
    await spendNight();
    await shown(page, 'Mail 27.').waitFor({ state: 'attached' });
    expect((await row.boundingBox())?.y).toBeCloseTo(place?.y ?? 0, 0);
  },
);

journey(
  'a voice message is downloaded once, played from a chosen position and marked as read',
  {
    as: VERA,
    given: (world) => {
      const [first, second] = voiceInboxOf(world.person(VERA));
      // The length in the metadata is shorter than the real one of the file.
      const recorded = { ...recordingOf(60, 0), metaData: recordingOf(10, 0).metaData };
      Object.assign(first ?? {}, { title: 'A long talk', recorded });
      Object.assign(second ?? {}, { title: 'A short one' });
    },
  },
  async ({ page, open, backend, device, answered }) => {
    await open(MainStackScreens.NotificationsList, { openVoiceMessages: true });
    await shown(page, 'A long talk').click();
    await shown(page, '00:10').waitFor();
    backend.fail('user.voice.inbox.getFile', 'refusal', { once: true });
    await button(page, 'Download').click();
    await page.getByText('The backend says no').waitFor();
    await pressTwice(button(page, 'Download'));
    await shown(page, '01:00').waitFor();
    await eventually(() => device(({ files }) => files)).toEqual([
      'page:/documents/.audio-cache/inbox/audio-12.m4a',
    ]);

    await button(page, 'Play').click();
    await shown(page.getByRole('button').filter({ hasText: 'A long talk' }), 'Read').waitFor();
    await shown(page, /^00:5[0-8]$/).waitFor();
    await drag(page, page.getByRole('slider', { name: 'Playback position' }), 0.2, 0.5);
    await shown(page, /^00:2\d$/).waitFor();
    const told = () => device(({ audio }) => audio.told.map(({ request }) => request).join(' '));
    await eventually(told).toEqual(expect.stringMatching(/play pause (seek )+play$/));

    const reads = backend.requests('user.voice.inbox.getRange').length;
    await deleteRow(page, 'A short one');
    await backend.received('user.voice.inbox.getRange', reads + 1);
    await answered();
    expect(await device(({ audio }) => audio.playing)).toHaveLength(1);

    await shown(page, 'A long talk').click();
    await page.waitForFunction(() => globalThis.device.audio.playing.length === 0);
    await shown(page, 'A long talk').click();
    await button(page, 'Play').click();
    await page.waitForFunction(() => globalThis.device.audio.playing.length === 1);
    expect(backend.requests('user.voice.inbox.getFile')).toHaveLength(2);
    expect(backend.requests('user.voice.inbox.markAsRead')).toHaveLength(1);
  },
);

journey(
  'the voice inbox fills a tall window and matches the latest filter',
  { as: VERA, context: { viewport: { width: 393, height: 2400 } } },
  async ({ page, open, backend }) => {
    await open(MainStackScreens.NotificationsList, { openVoiceMessages: true });
    // The last of these messages is on the second page.
    await eventually(() => shown(page, 'The week ahead').count()).toEqual(3);
    const release = backend.hold('user.voice.inbox.getRange');
    const isFor = (search: string) => (request: { postData(): string | null }) =>
      request.postData()?.includes(`"search":"${search}"`) ?? false;
    for (const search of ['gold', 'webinar']) {
      await Promise.all([
        page.waitForRequest(isFor(search)),
        page.getByPlaceholder('Search inbox').fill(`${search} `),
      ]);
    }
    release();
    await shown(page, 'The week ahead').first().waitFor({ state: 'detached' });
    await eventually(() => shown(page, /^(Gold|Webinar) .*/).allTextContents()).toEqual(
      Array(3).fill('Webinar on Thursday'),
    );

    await button(page, /^Date range/).click();
    await button(page, 'Today').click();
    await shown(page, 'No voice messages yet').waitFor();
    await eventually(() => backend.requests('user.voice.inbox.getRange').at(-1)?.body).toMatchObject({
      skip: 0,
      receivedAtFrom: expect.stringMatching(/T00:00:00\.000Z$/),
    });
  },
);

journey(
  'a voice message is recorded, discarded, recorded again, addressed, reviewed and sent',
  { as: WANDA },
  async ({ page, open, world, backend, device }) => {
    await open(MainStackScreens.VoiceMessages);
    await button(page, 'Add Voice Message').click();
    await record(page, soundOf(9));
    await button(page, 'Discard recording').click();
    await record(page, soundOf(2.6));
    await button(page, 'Keep recording').click();

    await page.getByLabel('Title', { exact: true }).fill('Spring offer');
    await choose(page, button(page, /^Recipients Languages/), 'English');
    await eventually(() => button(page, 'Save').isDisabled()).toEqual(true);
    await page.getByRole('radio', { name: 'Partners' }).click();
    await choose(page, button(page, /^Level 1/), 'Select All');
    await choose(page, button(page, /^Level 2/), 'Hana Putri');
    await shown(page, 'Partners (3)').waitFor();
    await pressTwice(button(page, 'Save'));

    const card = page.getByRole('group', { name: 'Spring offer' });
    await shown(card, 'My partners (3)').waitFor();
    const [created, ...more] = backend.requests('user.voice.create').map(({ body }) => body);
    expect(more).toEqual([]);
    expect(created).toEqual({
      file: {
        fileName: expect.stringMatching(/^voice-message-\d{13}\.m4a$/),
        type: 'audio/m4a',
        data: soundOf(2.6),
      },
      metaData: expect.stringMatching(/^{"waveform":\[([\d.e-]+,){61}[\d.e-]+],"durationSeconds":3}$/),
      title: 'Spring offer',
      recipientsType: 'partners',
      languageIds: [1],
      countryIds: [],
      userIds: [9008],
      partnerRecipientLevels: [1],
    });
    await eventually(() => device(({ files }) => files)).toEqual([]);

    backend.fail('user.voice.sendToReview', 'refusal', { once: true });
    await button(card, 'Send for review').click();
    await button(page, 'Send').click();
    await page.getByText('The backend says no').waitFor();
    await button(page, 'Send').click();
    await shown(card, 'In Review').waitFor();
    world.passTime();
    await button(card, 'Send to clients').click();
    await pressTwice(button(page, 'Send'));
    await shown(card, 'Sending').waitFor();
    expect(backend.requests('user.voice.sendToRecipients')).toHaveLength(1);
  },
);

journey(
  'a voice message without a response can be looked up in the list, and its recording is still there',
  { as: WANDA },
  async ({ page, open, backend, device }) => {
    await open(MainStackScreens.AddVoiceMessages);
    await record(page, soundOf(2.6));
    await choose(page, button(page, /^Countries,/), 'Select All');
    // Whoever begins with the last field learns what is missing above it.
    await shown(page, 'Recipients Languages field is required').waitFor();
    await page.getByLabel('Title', { exact: true }).fill('Spring offer');
    await choose(page, button(page, /^Recipients Languages/), 'English');
    backend.fail('user.voice.create', 'lostAnswer', { once: true });
    await button(page, 'Save').click();
    await button(page, 'Mass Voice Messages').click();
    await page.getByRole('group', { name: 'Spring offer' }).waitFor();

    await device((phone) => phone.back());
    await button(page, 'Play').click();
    await page.waitForFunction(() => globalThis.device.audio.playing.length === 1);
    expect(await page.getByLabel('Title', { exact: true }).inputValue()).toBe('Spring offer');
  },
);

journey(
  'a message that is deleted without a response disappears from the list',
  {
    as: VERA,
    given: (world) => Object.assign(voiceInboxOf(world.person(VERA))[0] ?? {}, { title: 'A short one' }),
  },
  async ({ page, open, backend }) => {
    await open(MainStackScreens.NotificationsList, { openVoiceMessages: true });
    backend.fail('user.voice.inbox.delete', 'lostAnswer', { once: true });
    await deleteRow(page, 'A short one');
    await gone(shown(page, 'A short one'));
    expect(backend.requests('user.voice.inbox.delete')).toHaveLength(1);
  },
);

journey(
  "the list of a partner's voice messages is paged and filtered, and leaves a page that has become empty",
  {
    as: WANDA,
    given: (world) => {
      const messages = voiceMessagesOf(world.person(WANDA));
      const approved = messages.find(({ status }) => status === 'approved');
      for (let id = 101; approved && id <= 110; id += 1)
        messages.push({ ...approved, id, title: `No. ${id}` });
    },
  },
  async ({ page, open, backend }) => {
    const card = (name: string) => page.getByRole('group', { name });
    await open(MainStackScreens.VoiceMessages);
    await button(page, 'Next page').click();
    await card('No. 106').waitFor();

    await button(page, 'All').click();
    await button(page, 'Approved').click();
    await card('Holiday greetings').waitFor();
    await button(page, 'Next page').click();
    await button(card('No. 110'), 'Send to clients').click();
    expect(backend.requests('user.voice.getRange').at(-1)?.body).toEqual({
      skip: 10,
      take: 10,
      status: 'approved',
    });
    await button(page, 'Send').click();
    await card('Holiday greetings').waitFor();

    await button(page, 'Approved').click();
    await button(page, 'Sending').click();
    await card('No. 110').waitFor();
    await eventually(() => button(page, 'Next page').count()).toEqual(0);
  },
);

journey(
  'a voice message needs the microphone and a readable recording, and all sound stops when the user leaves',
  {
    as: WANDA,
    given: (world) => {
      world.person(WANDA).rights.featureRights.allowCalls = true;
    },
  },
  async ({ page, open, backend, device }) => {
    await open(MainStackScreens.AddVoiceMessages);
    await device((phone) => {
      phone.microphone = 'blocked';
    });
    await button(page, 'Tap to start recording').click();
    await page.waitForFunction(() => globalThis.device.opened.includes('app-settings:'));

    await record(page, '');
    await page.getByLabel('Title', { exact: true }).fill('Silence');
    await choose(page, button(page, /^Recipients Languages/), 'English');
    await choose(page, button(page, /^Countries,/), 'Select All');
    await button(page, 'Save').click();
    await page.getByText(/is empty or could not be read/).waitFor();
    expect(backend.requests('user.voice.create')).toEqual([]);

    await button(page, 'Discard recording').click();
    await record(page, soundOf(60));
    await button(page, 'Play').click();
    await page.waitForFunction(() => globalThis.device.audio.playing.length === 1);
    await device((phone) => phone.back());
    await page.waitForFunction(() => globalThis.device.audio.playing.length === 0);

    await open(MainStackScreens.AddVoiceMessages);
    await button(page, 'Tap to start recording').click();
    await page.waitForFunction(() => globalThis.device.audio.isRecording);
    await device(({ calls }) => calls.ring());
    await button(page, 'Accept').click();
    await page.waitForFunction(() => !globalThis.device.audio.isRecording);
    await button(page, 'Hang up').click();
    await button(page, 'Discard recording').click();

    await button(page, 'Tap to start recording').click();
    await page.waitForFunction(() => globalThis.device.audio.isRecording);
    await device((phone) => phone.back());
    await page.waitForFunction(
      () => !globalThis.device.audio.isRecording && globalThis.device.files.length === 0,
    );
  },
);

journey(
  'a saved voice message keeps its recipients when it is edited, until the range of registration dates changes',
  {
    as: WANDA,
    context: { timezoneId: 'America/Lima' },
    given: (world) =>
      Object.assign(voiceMessagesOf(world.person(WANDA))[0] ?? {}, {
        registrationDateFrom: '2023-07-01T00:00:00.000Z',
        registrationDateTo: '2025-12-31T23:59:59.999Z',
      }),
  },
  async ({ page, open, world, backend, device, answered }) => {
    await open(MainStackScreens.VoiceMessages);
    const card = page.getByRole('group', { name: /rebate tiers/ });
    await button(card, 'Download').click();
    await button(card, 'Play').click();
    await button(card, 'Details').click();
    await page.getByLabel('Title', { exact: true }).fill('Better rebate tiers');
    await eventually(() => device(({ audio, files }) => [audio.playing, files])).toEqual([
      [],
      ['page:/documents/.audio-cache/own/audio-5.m4a'],
    ]);
    await eventually(() => page.getByPlaceholder('DD/MM/YYYY').inputValue()).toEqual(
      '01/07/2023 - 31/12/2025',
    );
    // Another partner registers while the app is in the background for a day. The typed title must stay.
    await answered();
    await device((phone) => phone.background());
    Object.assign(voiceMessagesOf(world.person(WANDA))[0] ?? {}, { recipientsCount: 4 });
    await page.clock.setSystemTime(Date.now() + DAY_MS);
    await device((phone) => phone.foreground());
    await answered();
    await button(page, 'Save changes').click();
    await shown(card, 'Better rebate tiers').waitFor();
    expect((await backend.received('user.voice.update')).body).toMatchObject({
      id: 5,
      userIds: [9008],
      partnerRecipientLevels: [1],
      registrationDateFrom: '2023-07-01T00:00:00.000Z',
    });
    expect(backend.requests('user.voice.recipients.getAvailablePartnersLevel')).toEqual([]);

    await button(card, 'Details').click();
    await shown(page, 'Partners (3)').waitFor();
    await button(page, 'Clear').click();
    await button(page, 'Save changes').and(page.locator('[aria-disabled=true]')).waitFor();
    await eventually(() => shown(page, /^Select( \(\d\))?$/).allTextContents()).toEqual([
      'Select',
      'Select',
      'Select',
    ]);
    await device((phone) => phone.back());

    await button(page.getByRole('group', { name: 'Holiday greetings' }), 'Details').click();
    await shown(page, 'My Clients (All)').waitFor();
    await eventually(() => page.getByLabel('Title', { exact: true }).isEditable()).toEqual(false);
    expect(await button(page, 'Save changes').count()).toBe(0);
  },
);
