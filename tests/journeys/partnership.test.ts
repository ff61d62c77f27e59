/*
 * Drives the partner area: referral link, commission summary, withdrawal, wallet history, date
 * ranges, Telegram bots, widgets and the handover to the web version. Where a journey needs a
 * particular reply, it scripts the backend by endpoint name to fail, hold or answer, then compares
 * the screen with the recorded requests or with what the simulated device has collected. A reply
 * has to be scripted before the press that causes the request. Ordinals passed to the backend
 * count the requests for one endpoint from the start of the journey, so an added step can shift
 * them.
 */
import type { Page } from 'playwright-core';
import { MainStackScreens } from '@/core/navigation/routes';
import { BOT_TOKEN, botsOf, PETRA } from '../../preview/backend/areas/partnership';
import { walletOf } from '../../preview/backend/people';
import { DAY_MS } from '../../preview/backend/seeding';
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { readQrCode } from '../readQrCode';
import { button, closeToast, type Destination, eventually, gone, group, pressTwice, shown } from '../steps';

const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());
/**
 * Sets only the minimum of decimals: 1200 becomes 1,200.00 USD, while a third decimal would still
 * be printed.
 */
const inUsd = (amount: number) => `${amount.toLocaleString('en', { minimumFractionDigits: 2 })} USD`;

/**
 * Goes back once and then waits until no Close button is left, so that the next step does not act
 * on a sheet that is still closing.
 */
async function closeSheet(page: Page) {
  await page.evaluate('device.back()');
  await button(page, 'Close').first().waitFor({ state: 'detached' });
}

const WITH_CLIPBOARD = { permissions: ['clipboard-read', 'clipboard-write'] };
const SUMMARY = 'user.partner.report.summary.getSummary';
const TRANSFER = 'user.funds.fromWalletToWallet';
const REPORT = 'user.wallet.report.operations.getRange';
const LANGUAGES = 'def.user.language.getLanguages';
const CHECK = 'user.partner.telegram.bots.validateAccessToken';

journey(
  'the referral link can be copied, shared and read from both QR codes',
  { as: PETRA, context: WITH_CLIPBOARD },
  async ({ page, world, open, device }) => {
    // The expected code and link are derived from the seeded user's id, not read from the screen,
    // so a wrong id in the app is noticed.
    const code = `BR${world.person(PETRA).user.id}`;
    const link = `https://my.brimora.example/register?ib=${code}`;

    await open(MainStackScreens.ShareReferral);
    await button(page, 'Share').click();
    const withLogo = page.getByRole('img', { name: 'QR code' });
    // A screenshot taken before the inner image has loaded would contain no readable code.
    await page.waitForFunction(
      (image) => image?.querySelector('img')?.complete,
      await withLogo.elementHandle(),
    );
    await eventually(async () => readQrCode(await withLogo.screenshot())).toEqual(link);
    await button(page, 'Copy link').click();
    await shown(page, 'Successfully copied').waitFor();
    expect(await clipboard(page)).toBe(link);

    await open(MainStackScreens.Partnership);
    await button(page, /^Share your referral code/).click();
    await shown(page, 'Referral code copied successfully').waitFor();
    expect(await clipboard(page)).toBe(code);
    await button(page, 'Share QR').click();
    // The link was shared on the previous screen and the picture on this one. Both are in the same
    // list, in that order, so the journey waits for two entries before it takes them apart.
    await page.waitForFunction(() => globalThis.device.shared.length === 2);
    const [message, picture] = await device(({ shared }) => shared);
    expect(message).toEqual({ message: link, title: 'Share referral link' });
    expect(readQrCode(Buffer.from(picture?.data ?? '', 'base64'))).toBe(link);
  },
);

journey(
  'the overview adds up decimals exactly and shows the period that was selected last',
  { as: PETRA },
  async ({ page, backend, open }) => {
    // Creates one security per amount, named Kind 1, Kind 2 and so on, and uses the amount both as
    // commission and as volume in lots.
    const earning = (...amounts: number[]) => ({
      securities: amounts.map((amount, index) => ({
        securityName: `Kind ${index + 1}`,
        commissionEarned: amount,
        totalVolumeInLotsUsd: amount,
      })),
      numberClientOfReferrals: 3,
      numberAccountOfReferrals: 4,
    });
    const earned = (amount: string) => group(page, 'Commissioned Earned').getByText(amount, { exact: true });
    const choose = async (chosen: string, period: string) => {
      await button(page, chosen).click();
      await shown(page, period).click();
      await shown(page, 'Date').waitFor({ state: 'detached' });
    };

    backend.fail(SUMMARY, 'refusal', { once: true });
    await open(MainStackScreens.Partnership);
    await button(page, 'Retry').waitFor();
    // In floating point, 0.7 + 0.1 is 0.7999999999999999. A plain sum cut to two decimals would
    // show 0.79.
    backend.answer(SUMMARY, earning(0.7, 0.1));
    await button(page, 'Retry').click();
    await earned('$ 0.80').waitFor();

    // Holds back the reply for "Yesterday" so that it arrives after the one for "Last month". The
    // dash shows that the old total is not left standing while the new one loads.
    const release = backend.hold(SUMMARY, { once: true });
    await choose('Today', 'Yesterday');
    await earned('–').waitFor();
    // Requests 1 and 2 were the refused load and its retry. Waiting for the third makes sure that
    // the single hold is used up by "Yesterday" before the next period is chosen.
    await backend.received(SUMMARY, 3);
    // Eleven times 0.12345 is 1.35795. The screen must show 1.35 and, in the details, 1.3579, so
    // surplus digits are cut off and not rounded to 1.36 or 1.3580.
    backend.answer(SUMMARY, earning(...Array<number>(11).fill(0.12345)));
    await choose('Yesterday', 'Last month');
    await earned('$ 1.35').waitFor();
    backend.answer(SUMMARY, earning(99));
    // The wait starts before the release, otherwise the response could pass unnoticed. If the late
    // reply were accepted, the total would no longer be 1.35, which the end of the journey checks.
    const late = page.waitForResponse((response) => response.url().endsWith(SUMMARY));
    release();
    await late;

    await button(page, '1.35 Lots').click();
    await shown(page, '1.3579').waitFor();
    // With 10 rows per page, the second page holds only the eleventh security, so its amount is
    // found once. Changing to 20 rows must lead back to a page with all eleven.
    await button(page, 'Next page').click();
    await shown(page, 'Kind 11:').waitFor();
    await eventually(() => shown(page, '0.12345').count()).toEqual(1);
    await button(page, 'Show 10').click();
    await button(page, 'Show 20').click();
    await shown(page, 'Kind 1:').waitFor();
    await eventually(() => shown(page, '0.12345').count()).toEqual(11);
    expect(await earned('$ 1.35').count()).toBe(1);
  },
);

journey(
  'a refused withdrawal of commission can be sent again and is booked once',
  { as: PETRA },
  async ({ page, world, backend, open, device }) => {
    const petra = world.person(PETRA);
    const amount = page.getByLabel('Amount in USD');

    // Petra leaves the screen while the wallets are still loading. The withdrawal must go on.
    await open(MainStackScreens.Partnership);
    await button(page, 'Withdraw to Wallet').click();
    // Submitting loads the wallets before the transfer is sent. Holding this one reply keeps the
    // withdrawal pending while the sheet and the screen are closed.
    const release = backend.hold('user.wallet.getAll', { once: true });
    // Commission has cents, which a keypad without a decimal point could not enter.
    expect(await amount.getAttribute('inputmode')).toBe('decimal');
    await amount.fill('100');
    await button(page, 'Submit').click();
    await closeSheet(page);
    await device(({ back }) => back());
    await button(page, 'Withdraw to Wallet').waitFor({ state: 'detached' });
    release();
    await shown(page, 'Withdrawal successful').waitFor();
    await closeToast(page);

    // Both balances are read after the first withdrawal has been booked, so the 100 is already
    // accounted for in the sums below.
    const commission = walletOf(petra, 'commission').balance;
    const primary = walletOf(petra).balance;
    await open(MainStackScreens.Partnership);
    await button(page, inUsd(commission)).waitFor();
    await button(page, 'Withdraw to Wallet').click();
    // One cent above the balance is enough to be refused. The text 1.200 is rejected like 1,200
    // instead of being taken for 1.2. Each entry must also disable the Submit button.
    for (const [typed, message] of [
      [`${commission + 0.01}`, 'Amount cannot exceed earned commission'],
      ['-5', 'Amount should be greater than 0'],
      ['1,200', 'Invalid number format'],
      ['1.200', 'Invalid number format'],
      ['', 'Amount in USD field is required'],
      ['0', 'Amount should be greater than 0'],
    ] as const) {
      await amount.fill(typed);
      await shown(page, message).waitFor();
      await eventually(() => button(page, 'Submit').isDisabled()).toEqual(true);
    }

    await amount.fill(`${commission}`);
    // The wallets cannot be loaded, so no transfer is sent. The error message must not advise the user to look for
    // one in the payment history.
    backend.fail('user.wallet.getAll', 502, { once: true });
    await button(page, 'Submit').click();
    await shown(page, 'Unexpected error. Check your internet connection.').waitFor();
    backend.fail(TRANSFER, 'refusal', { once: true });
    await button(page, 'Submit').click();
    await shown(page, 'The backend says no').waitFor();
    await pressTwice(button(page, 'Submit'));
    await shown(page, 'Withdrawal successful').waitFor();
    // Three transfers are expected: the 100 from the start, the refused one and the successful
    // one. The attempt that failed while loading the wallets adds none, and neither does the
    // second of the two quick presses.
    expect(backend.requests(TRANSFER).map(({ body }) => body)).toEqual(
      [100, commission, commission].map((amountInUsd) => ({ amountInUsd })),
    );

    // The form has kept the amount, which is now more than the remaining commission.
    await amount.waitFor({ state: 'detached' });
    await button(page, 'Withdraw to Wallet').click();
    await shown(page, 'Amount cannot exceed earned commission').waitFor();
    await closeSheet(page);

    // The whole commission has been withdrawn, so the button with the balance now reads 0.00 USD.
    // The first row behind it must be a debit, recognisable by the minus before the dollar sign.
    await button(page, '0.00 USD').click();
    await page.getByRole('row').first().getByText(/^- \$/).waitFor();
    await device(({ back }) => back());
    await button(page, 'CSV').waitFor({ state: 'detached' });
    await device(({ back }) => back());
    await page.getByRole('tab', { name: 'Funds' }).click();
    // This screen puts the currency sign in front, so the suffix of the helper is removed: 1200 is
    // looked for as $ 1,200.00.
    await shown(page, `$ ${inUsd(primary + commission).replace(' USD', '')}`)
      .first()
      .waitFor();
  },
);

journey(
  'the wallet history returns to its first page for a new filter, and exports the rows on the screen',
  { as: PETRA },
  async ({ page, backend, open, device }) => {
    // Sums up a request as filter, skip and take. For example, "all 20+20" is the second page of
    // 20 rows without a filter.
    const asked = async (ordinal: number) => {
      const { params, body } = await backend.received(REPORT, ordinal);
      return `${body.filter} ${params.skip}+${params.take}`;
    };
    await open(MainStackScreens.WalletHistory);
    const first = await backend.received(REPORT);
    // The first seven characters of the ISO string are the year and month in UTC, so the default
    // range has to begin at midnight UTC on the first of the current month.
    expect(first.body.from).toBe(`${new Date().toISOString().slice(0, 7)}-01T00:00:00.000Z`);

    await button(page, 'This month').click();
    await shown(page, 'Last month').click();
    // Keeps the ordinals below predictable: 1 is the first load, 2 the new period, 3 the larger
    // page, 4 the next page and 5 the filter.
    await backend.received(REPORT, 2);
    await button(page, 'Show 10').click();
    await button(page, 'Show 20').click();
    // A twentieth row exists only once the larger page has been drawn, so the step to the next
    // page skips 20 rows and not 10.
    await page.getByRole('row').nth(19).waitFor();
    await button(page, 'Next page').click();
    expect(await asked(4)).toBe('all 20+20');

    await button(page, 'All Commissions').click();
    await button(page, 'Withdrawal to wallet').click();
    expect(await asked(5)).toBe('withdrawal 0+20');
    await closeSheet(page);
    // Waiting fails if several elements match, so this also checks that the filter leaves a single
    // row dated the first of a month.
    await page
      .getByRole('row')
      .getByText(/^\d{4}-\d\d-01$/)
      .waitFor();
    await pressTwice(button(page, 'CSV'));
    await shown(page, 'File downloaded successfully').waitFor();
    // The comparison includes the length of the list, so two quick presses must save one file. The
    // pattern spans the whole content: the heading and the one row that is left on the screen.
    expect(await device(({ saved }) => saved)).toMatchObject([
      {
        fileName: 'wallet-history.csv',
        mimeType: 'text/csv',
        content: expect.stringMatching(/^ID,Date,Rebate,Cashback,[\w ,]+\n\d+,\d{4}-\d\d-01,0,0,0,-\d+00$/),
      },
    ]);

    // The chosen page size is kept although a failed request has unmounted the pagination.
    backend.fail(REPORT, 'refusal', { once: true });
    await button(page, 'Last month').click();
    await shown(page, 'This month').click();
    await button(page, 'Retry').click();
    await button(page, 'Show 20').waitFor();
  },
);

journey(
  '"Today" is the new day after a night in the background, in every history and report',
  { as: PETRA, context: { timezoneId: 'America/Lima' } },
  async ({ page, world, backend, open, device }) => {
    const [unit] = world.person(PETRA).accounts;
    if (!unit) throw new Error('Petra has no account');
    // Each entry starts with the label of the period button. The rest are the arguments for
    // opening the screen, which the loop separates again.
    const lists: [period: string, ...Destination][] = [
      ['This month', MainStackScreens.WalletHistory],
      ['This month', MainStackScreens.TradesHistory, { unit }],
      ['All Period', MainStackScreens.PaymentHistory],
    ];
    // The clock is installed before the first screen opens, so that the app takes its dates from
    // the clock that is moved forward later.
    await page.clock.install();
    await open(MainStackScreens.Partnership);
    await button(page, 'Today').waitFor();
    for (const [period, ...list] of lists) {
      await open(...list);
      await button(page, period).click();
      await page.getByLabel('Today', { exact: true }).click();
      await gone(button(page, 'Close'));
    }
    const reads = [SUMMARY, REPORT, 'user.meta.account.deal.getRange', 'user.funds.trans.getRange'] as const;
    // Takes the day from the latest request to each endpoint. An endpoint that has not been asked
    // yet gives undefined, which lets the comparison be repeated instead of throwing.
    const firstDays = () => reads.map((name) => backend.requests(name).at(-1)?.body.from?.slice(0, 10));
    // Uses the clock of the test process, which the page's clock does not affect, and counts days
    // in UTC. Lima is five hours behind, so its local date can still be the previous day when the
    // expected one has changed.
    const dayIn = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString().slice(0, 10);
    // Confirms that all four reads use the current day first. Without this, the later check could
    // not tell a changed day from a filter that was not set.
    await eventually(firstDays).toEqual(reads.map(() => dayIn(0)));

    // The day passes while the app is in the background. Nothing is pressed after the return, so
    // the new requests must come from the app itself.
    await device(({ background }) => background());
    await page.clock.fastForward(DAY_MS);
    await device(({ foreground }) => foreground());
    await eventually(firstDays).toEqual(reads.map(() => dayIn(1)));
  },
);

journey(
  'a Telegram bot needs a checked token, and can be deactivated',
  { as: PETRA },
  async ({ page, world, backend, open }) => {
    const bots = botsOf(world.person(PETRA));
    // Puts an existing bot into the backend's list, so that its token can be recognised as a
    // duplicate below.
    bots.push({ id: 1, token: '1:old', shareLinkUrl: 'https://bots.brimora.example/old_bot' });
    await open(MainStackScreens.Partnership);
    await button(page, 'Create Telegram Bot').click();
    const token = page.getByPlaceholder('Enter bot token');
    // Typing has to disable Save even after a successful check, so that the earlier result does
    // not count for a different token.
    const check = async (typed: string, message: string) => {
      await token.fill(typed);
      await eventually(() => button(page, 'Save').isDisabled()).toEqual(true);
      await button(page, 'Check').click();
      await shown(page, message).waitFor();
    };

    // The token cannot be edited while it is being checked.
    const release = backend.hold(CHECK);
    await token.fill(BOT_TOKEN);
    await button(page, 'Check').click();
    await eventually(() => token.isEditable()).toEqual(false);
    release();
    await shown(page, 'Token is valid').waitFor();
    // Each message differs from the one before, so a message left over from the previous check
    // cannot end the wait. The last check leaves the token in the field that is then saved.
    await check('nonsense', 'Token is invalid');
    await check('2:other', 'Token is valid');
    await check('1:old', 'You have already created a bot with this token');
    await check(BOT_TOKEN, 'Token is valid');

    await pressTwice(button(page, 'Save'));
    await shown(page, 'Telegram Bot has been successfully created').waitFor();
    // Index 1 is the second configuration button, so both bots are listed. With two bots the
    // button for creating one disappears, and it must return once one of them is deactivated.
    await button(page, 'Bot configuration').nth(1).waitFor();
    expect(backend.requests('user.partner.telegram.bots.create')).toHaveLength(1);
    await eventually(() => button(page, 'Create Telegram Bot').count()).toEqual(0);

    await button(page, 'Deactivate bot').first().click();
    await button(page, 'Deactivate').click();
    await shown(page, 'Telegram Bot has been deactivated').waitFor();
    await button(page, 'Create Telegram Bot').waitFor();
    // The older bot comes first in the list, so the first Deactivate button removes it and the
    // newly created one remains.
    expect(bots.map((bot) => bot.token)).toEqual([BOT_TOKEN]);
  },
);

journey(
  "a widget's code appears once the languages have loaded, and contains the selected language and background",
  { as: PETRA, context: WITH_CLIPBOARD, given: (_, backend) => backend.fail(LANGUAGES, 'refusal') },
  async ({ page, world, backend, open }) => {
    await open(MainStackScreens.Partnership);
    await group(page, 'Invitation Block').getByRole('button', { name: 'Get script' }).click();
    // A trial click waits until the button could be pressed but does not press it, so the failed
    // state is still there for the next check.
    await button(page, 'Retry').click({ trial: true });
    expect(await group(page, 'Registration script').count()).toBe(0);
    backend.answer(LANGUAGES, [
      { id: 1, shortName: 'en', fullName: 'English' },
      { id: 2, shortName: 'es', fullName: 'Español' },
    ]);
    await button(page, 'Retry').click();
    await page.getByText('?lang=en&background=default"').waitFor();
    await page.getByRole('radio', { name: 'Dark' }).click();
    await button(page, 'Language, English').click();
    await button(page, /Español/).click();
    await group(page, 'Registration script').getByRole('button', { name: 'Copy' }).click();
    await shown(page, 'Successfully copied').waitFor();
    // The id is part of a single encoded path segment, in which %2F is a slash, %2B a plus and %3D
    // an equals sign. Unencoded, the slash would split the segment in two.
    expect(await clipboard(page)).toContain(
      `"https://my.brimora.example/embed/register/block/block%2F${world.person(PETRA).user.id}%2Ba%3D?lang=es&background=dark"`,
    );
    // The inner text contains line breaks as they are rendered, so this also requires a new line
    // after the first sentence.
    expect(await page.getByText('Add the copied script').innerText()).toContain('website.\nA registration');
  },
);

journey(
  'a user without partner tools is sent to the web area, and the token for it is neither stored nor recorded',
  { as: VERA },
  async ({ page, backend, open, device }) => {
    const PROLONG = 'def.user.user.prolongToken';
    // A browser returns null from this call when it blocks a new window, so the page gets no
    // window that it could direct to the address.
    await page.evaluate('window.open = () => null');
    await open(MainStackScreens.Partnership);
    await button(page, '0.00 USD').waitFor();
    await eventually(() => button(page, 'How it works?').count()).toEqual(1);

    backend.fail(PROLONG, 'refusal', { once: true });
    await button(page, 'Go to web version').click();
    await shown(page, 'Error').waitFor();

    // The plus and the equals sign must arrive as %2B and %3D. A plus left as it is in a query
    // would usually be read as a space.
    backend.answer(PROLONG, 'handed+over=');
    // Makes opening an https link fail while a token is already at hand. This is the case in which
    // the address could end up in the recorded errors.
    await device((phone) => phone.missingApps.push('https:'));
    await button(page, 'Go to web version').click();
    await shown(page, 'The link could not be opened').waitFor();

    await device((phone) => phone.missingApps.pop());
    await pressTwice(button(page, 'Go to web version'));
    await page.waitForFunction(() => globalThis.device.opened.length > 0);
    // Two quick presses must open the address once, and the failed attempts before must not have
    // added an entry.
    expect(await device(({ opened }) => opened)).toEqual([
      'https://my.brimora.example/partnership/summary?token=handed%2Bover%3D',
    ]);
    // Joins errors, analytics and both web storages into one text. The part "handed" has no
    // characters that need encoding, so the search finds the token in its raw and its encoded
    // form.
    const kept = await page.evaluate(() => {
      const { errors, analytics } = globalThis.device;
      return JSON.stringify([errors, analytics, { ...localStorage }, { ...sessionStorage }]);
    });
    expect(kept).not.toContain('handed');
  },
);
