import type { Page } from 'playwright-core';
import { MainStackScreens } from '@/core/navigation/routes';
import { ticketsOf } from '../../preview/backend/areas/support';
import { THEO, VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { button, closeToast, DOT, eventually, openPicker, pressTwice, shown } from '../steps';

const PHOTO = { name: 'screen.png', type: 'image/png', data: DOT };
const RECEIPT = { name: 'receipt.pdf', type: 'application/pdf', data: btoa('x'.repeat(3072)) };

async function attach(
  page: Page,
  tile: string,
  file: typeof PHOTO & { size?: number; unreadable?: boolean },
) {
  await page.evaluate((given) => globalThis.device.pick(given), file);
  await button(page, tile).click();
  await button(page, `Delete ${file.name}`).waitFor();
}

journey(
  'a ticket with attachments is opened, answered, commented on, closed and reopened',
  { as: VERA },
  async ({ page, open, world, backend, device }) => {
    await open(MainStackScreens.Tickets);
    await shown(page, 'You have no tickets yet').waitFor();
    expect(await page.getByPlaceholder('Search').count()).toBe(0);
    await button(page, 'Add New Ticket').click();
    await button(page, 'Create ticket').click();
    await shown(page, 'Title field is required').waitFor();

    await page.getByLabel('Title').fill('Missing deposit');
    await page.getByLabel('Comment').fill('It left my bank on Monday.');
    await attach(page, 'Photo', PHOTO);
    await attach(page, 'File', RECEIPT);
    await attach(page, 'File', RECEIPT);
    await eventually(() => page.getByText(/\.(png|pdf)$/).allTextContents()).toEqual([
      'receipt.pdf',
      'screen.png',
    ]);
    // A different file with the same name and size is a second attachment.
    await device((phone, file) => phone.pick(file), { ...RECEIPT, data: btoa('y'.repeat(3072)) });
    await button(page, 'File').click();
    await button(page, 'Delete receipt.pdf').nth(1).waitFor();
    await button(page, 'Delete receipt.pdf').first().click();
    await pressTwice(button(page, 'Create ticket'));
    await button(page, 'Details: Missing deposit').waitFor();
    expect(backend.requests('user.ticket.create').map(({ body }) => body.files)).toEqual([
      [PHOTO, RECEIPT].map(({ name, type, data }) => ({ fileName: name, type, data })),
    ]);
    await page.waitForFunction(() => globalThis.device.picked.length === 0);

    world.passTime();
    await button(page, 'Details: Missing deposit').click();
    await shown(page, 'Mira from Support').waitFor();
    const link = button(page, 'attached file').first();
    await link.click();
    await page.getByText(/^\d+\.png$/).waitFor();
    backend.fail('user.ticket.comment.file.getSingleRef', 'refusal', { once: true });
    await link.click();
    await page.getByText('The backend says no').waitFor();
    await pressTwice(link);
    await page.getByText('File downloaded successfully').waitFor();
    await shown(page, '3.00kb').click();
    await page.waitForFunction(() => globalThis.device.saved.length > 1);

    await button(page, 'Send').click();
    await shown(page, 'Comment field is required').waitFor();
    await page.getByLabel('Write Here...').fill('Here is the statement.');
    await button(page, 'Attach to comment').click();
    await attach(page, 'Camera', { ...PHOTO, name: 'statement.png' });
    await pressTwice(button(page, 'Send'));
    await button(page, 'attached file').nth(1).waitFor();
    await eventually(() => page.getByLabel('Write Here...').inputValue()).toEqual('');
    await eventually(() =>
      ticketsOf(world.person(VERA))[0]?.comments.map(({ files }) => files.length),
    ).toEqual([2, 1, 1]);

    backend.fail('user.ticket.close', 'lostAnswer', { once: true });
    await button(page, 'Close ticket').click();
    await shown(page, 'Close').click();
    await button(page, 'Reopen Ticket').waitFor();
    await closeToast(page);
    await button(page, 'Reopen Ticket').click();
    await button(page, 'Close ticket').click();
    await shown(page, 'Close').click();
    await shown(page, 'Closed').waitFor();
    await button(page, 'Details: Missing deposit').click();
    await shown(page, 'receipt.pdf').waitFor();
    await page.getByLabel('Write Here...').waitFor({ state: 'hidden' });
    await button(page, 'Reopen Ticket').click();
    await page.getByLabel('Write Here...').waitFor();
    expect(await device(({ saved }) => saved.map(({ fileName }) => fileName))).toEqual([
      'receipt.pdf',
      'receipt.pdf',
    ]);
  },
);

journey(
  'a ticket is not sent while its attachments are too large, unreadable or on their way',
  { as: VERA },
  async ({ page, open, backend }) => {
    const limit = 20 * 1024 * 1024;
    const create = button(page, 'Create ticket');
    await open(MainStackScreens.AddTicket);
    await page.getByLabel('Title').fill('Statement');
    await page.getByLabel('Comment').fill('See the files.');
    await attach(page, 'File', { ...RECEIPT, size: limit - 5 });
    await attach(page, 'Photo', { ...PHOTO, size: 5 });
    await create.click();
    await page.getByText('The file is too large').waitFor();

    await button(page, 'Delete screen.png').click();
    await attach(page, 'File', { ...RECEIPT, name: 'lost.pdf', size: 0, unreadable: true });
    await create.click();
    await page.getByText('"lost.pdf"').waitFor();
    expect(backend.requests('user.ticket.create')).toEqual([]);

    await button(page, 'Delete lost.pdf').click();
    const picker = await openPicker(button(page, 'File'));
    await create.dispatchEvent('click');
    await picker.setFiles({ name: 'late.txt', mimeType: 'text/plain', buffer: Buffer.from('late') });
    await create.click();
    expect((await backend.received('user.ticket.create')).body).toMatchObject({
      subject: 'Statement',
      files: [{ fileName: 'receipt.pdf' }, { fileName: 'late.txt' }],
    });
  },
);

journey(
  'a ticket without a response can be looked up in the list, and is still there to be sent again',
  { as: VERA },
  async ({ page, open, backend, device }) => {
    await open(MainStackScreens.AddTicket);
    await page.getByLabel('Title').fill('Missing deposit');
    await page.getByLabel('Comment').fill('It left my bank on Monday.');
    await attach(page, 'File', RECEIPT);
    backend.fail('user.ticket.create', 'lostAnswer', { once: true });
    await button(page, 'Create ticket').click();
    await button(page, 'Tickets').click();
    await button(page, 'Details: Missing deposit').click();
    await shown(page, 'It left my bank on Monday.').waitFor();
    await device((phone) => phone.back());

    // Another ticket, written above the first one, neither sends nor clears it.
    await button(page, 'Add new ticket').click();
    await page.getByLabel('Title').last().fill('Lost card');
    await page.getByLabel('Comment').last().fill('Please block it.');
    await button(page, 'Create ticket').last().click();
    await button(page, 'Details: Lost card').waitFor();
    await device((phone) => phone.back());
    await button(page, 'Create ticket').click();
    await button(page, 'Create ticket').waitFor({ state: 'detached' });
    expect(
      backend.requests('user.ticket.create').map(({ body }) => [body.subject, body.files.length]),
    ).toEqual([
      ['Missing deposit', 1],
      ['Lost card', 0],
      ['Missing deposit', 1],
    ]);
  },
);

journey(
  'a comment without a response unlocks the form after two minutes, and a late response keeps the new text',
  { as: THEO },
  async ({ page, open, world, backend }) => {
    const CREATE = 'user.ticket.comment.create';
    const { id = 0 } = ticketsOf(world.person(THEO)).find(({ status }) => status === 'open') ?? {};
    await page.clock.install();
    const release = backend.hold(CREATE);
    await open(MainStackScreens.TicketDetails, { id });
    const text = page.getByLabel('Write Here...');
    await text.fill('Any news?');
    await button(page, 'Send').click();
    await backend.received(CREATE);
    expect(await text.isEditable()).toBe(false);

    await page.clock.runFor(125_000);
    await page.getByText(/see whether it has been done/).waitFor();
    await text.fill('And another question:');
    release();
    await shown(page, 'Any news?').waitFor();
    expect(await text.inputValue()).toBe('And another question:');
  },
);

journey(
  'a reply is kept when the support team closes the ticket, and can be sent after the ticket is reopened',
  { as: THEO },
  async ({ page, open, world, answered }) => {
    const ticket = ticketsOf(world.person(THEO)).find(({ status }) => status === 'open');
    if (!ticket) throw new Error('Theo has no open ticket');
    await open(MainStackScreens.TicketDetails, { id: ticket.id });
    const text = page.getByLabel('Write Here...');
    await text.fill('One more thing:');
    await button(page, 'Attach to comment').click();
    // The comment waits for a file that is on its way.
    const picker = await openPicker(button(page, 'File'));
    await button(page, 'Send').dispatchEvent('click');
    await picker.setFiles({ name: RECEIPT.name, mimeType: RECEIPT.type, buffer: Buffer.from('receipt') });
    await button(page, `Delete ${RECEIPT.name}`).waitFor();
    await answered();

    ticket.status = 'closed';
    await button(page, 'Send').click();
    await shown(page, 'The ticket is closed').waitFor();
    await text.waitFor({ state: 'hidden' });
    await button(page, 'Reopen Ticket').click();
    await button(page, 'Send').click();
    await button(page, 'attached file').nth(1).waitFor();
    expect(ticket.comments.at(-1)).toMatchObject({ body: 'One more thing:', files: [{}] });
  },
);

journey(
  'many tickets are paged, searched and filtered',
  {
    as: THEO,
    context: { viewport: { width: 393, height: 852 }, locale: 'en-GB', timezoneId: 'America/Lima' },
  },
  async ({ page, open, world, backend }) => {
    const tickets = ticketsOf(world.person(THEO));
    const titleOf = (index: number) => shown(page, `${tickets[index]?.id}.`);
    const lastAsked = () => backend.requests('user.ticket.getRange').at(-1);
    Object.assign(tickets[0] ?? {}, { createdAt: '2024-03-01T02:30:00Z' });

    backend.fail('user.ticket.getRange', 'refusal', { once: true });
    await open(MainStackScreens.Tickets);
    await button(page, 'Retry').click();
    await shown(page, '01.03.2024 02:30').waitFor();
    await button(page, '2').click();
    await titleOf(10).waitFor();

    // The third page no longer exists when the user opens it, so the list returns to its first page.
    tickets.length = 20;
    await button(page, '3').click();
    await titleOf(0).waitFor();

    await button(page, '2').click();
    await page.getByPlaceholder('Search').pressSequentially('leverage ');
    await button(page, 'Next page').waitFor({ state: 'hidden' });
    await titleOf(0).waitFor();
    await eventually(() => lastAsked()).toMatchObject({
      params: { skip: '0', take: '10' },
      body: { search: 'leverage', from: '1970-01-01T00:00:00.000Z' },
    });

    await button(page, 'All').click();
    await button(page, 'Closed').click();
    await titleOf(0).waitFor({ state: 'hidden' });
    await titleOf(4).waitFor();
    await page.getByRole('button', { name: /all period/i }).click();
    await page.getByText('Today', { exact: true }).click();
    await shown(page, 'No data').waitFor();
    await eventually(() => lastAsked()?.body).toMatchObject({
      search: 'leverage',
      status: 'closed',
      from: expect.stringMatching(/T00:00:00.000Z$/),
    });

    // A new ticket resets the search and the filters, which would hide it.
    await button(page, 'Add new ticket').click();
    await page.getByLabel('Title').fill('Lost card');
    await page.getByLabel('Comment').fill('Please block it.');
    await button(page, 'Create ticket').click();
    await button(page, 'Details: Lost card').waitFor();
    await eventually(() => page.getByPlaceholder('Search').inputValue()).toEqual('');
  },
);

const overlay = (page: Page) => page.getByRole('progressbar');

/**
 * Holds back the app's timeouts of ten seconds, so that the speed of the machine does not matter. The returned
 * function calls their callbacks and returns how many there were.
 */
async function holdTenSeconds(page: Page) {
  const held = await page.evaluateHandle(() => {
    const acts: (() => void)[] = [];
    window.setTimeout = new Proxy(setTimeout, {
      apply: (set, _, [act, ms, ...more]) => (ms === 10_000 ? -acts.push(act) : set(act, ms, ...more)),
    });
    return acts;
  });
  return () => held.evaluate((acts) => acts.splice(0).map((act) => act()).length);
}

journey(
  'the support chat hides its own bar, can be reloaded after a failure, and leaves no data after the session',
  { as: VERA },
  async ({ page, open, device, world, answered }) => {
    const chat = page.frameLocator('iframe');
    await holdTenSeconds(page);
    await open(MainStackScreens.Support);
    await chat.getByLabel('Message').waitFor();
    await overlay(page).waitFor({ state: 'hidden' });
    await eventually(() => chat.locator('#agent-bar').count()).toEqual(0);
    expect(await page.locator('iframe').getAttribute('src')).toMatch(
      /\/customer\/action\/open_chat\?license_id=10002000$/,
    );

    await device(({ page }) => page?.fail());
    await button(page, 'Retry').click();
    await chat.getByLabel('Message').waitFor();

    expect(await device(({ remembered }) => remembered)).toHaveLength(1);
    await answered();
    world.sessions.clear();
    await open(MainStackScreens.MyManager);
    await page.getByText('Login', { exact: true }).waitFor();
    expect(await device(({ remembered }) => remembered)).toEqual([]);
  },
);

journey(
  'a support chat page without a bar is shown after ten seconds',
  { as: VERA },
  async ({ page, open, device }) => {
    await page.route(/open_chat/, (route) =>
      route.fulfill({ contentType: 'text/html', body: '<p>Another page' }),
    );
    const passTenSeconds = await holdTenSeconds(page);
    await open(MainStackScreens.Support);
    await page.frameLocator('iframe').getByText('Another page').waitFor();
    await device(({ page }) => page?.message('elementFound!'));
    expect(await overlay(page).count()).toBe(1);
    await eventually(passTenSeconds).toEqual(1);
    await overlay(page).waitFor({ state: 'hidden' });
  },
);
