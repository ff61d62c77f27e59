/*
 * Plays contest screens against a simulated backend: joining and leaving, paging, filters, promo
 * codes, profile edits and certificates. A journey prepares the backend through "given", "fail",
 * "answer" or "hold", acts through buttons and links, and then checks the screen together with the
 * recorded requests. Some read or change the world directly, either to learn values created during
 * the run or to let something happen behind the user's back. Ordinals passed to "received" count
 * requests of one operation from the start of the journey, so an added step that sends a request
 * shifts them.
 */
import type { Page } from 'playwright-core';
import { MainStackScreens } from '@/core/navigation/routes';
import { CLEO } from '../../preview/backend/areas/contests';
import {
  entriesBy,
  findContest,
  plannedOf,
  userContestOf,
} from '../../preview/backend/areas/contests/entries';
import { accountOf } from '../../preview/backend/people';
import { NICO, VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { button, contestConfirmation, DOT, eventually, group, openPicker, pressTwice, shown } from '../steps';

const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

const JOIN = 'user.contest.participant.join';
const UPDATE = 'user.contest.participant.updateInfo';
const DELETE = 'user.contest.participant.deleteImage';

journey(
  'a link opens a contest, which the user joins with one account and leaves again',
  { as: VERA },
  async ({ page, world, backend, device }) => {
    await device((phone) => phone.link('brimora://contest/1'));
    await button(page, 'more').click();
    await button(page, 'show less').waitFor();
    await button(page, 'Join Contest').click();
    await group(page, '4100102').getByText('Needs a balance of $325').waitFor();

    // Only the next join is refused. The attempt after it reaches the backend normally, which is
    // why no undo is needed.
    backend.fail(JOIN, 'refusal', { once: true });
    await group(page, '5100101').getByRole('button', { name: 'Join' }).click();
    await contestConfirmation(page).click();
    await shown(page, 'Error').waitFor();

    // The second attempt is sent only once, and its success is reported although the user has left the screen.
    const release = backend.hold(JOIN);
    await pressTwice(contestConfirmation(page));
    // Request one was the refused attempt, so two is the first of the double press. A third would
    // show up in the list of parameters compared below.
    await backend.received(JOIN, 2);
    // The first step back closes the confirmation and the second leaves the list of accounts.
    // Waiting between them keeps both from hitting the confirmation.
    await device((phone) => phone.back());
    await contestConfirmation(page).waitFor({ state: 'hidden' });
    await device((phone) => phone.back());
    await group(page, '5100101').waitFor({ state: 'detached' });
    release();
    await shown(page, 'Your account has been successfully joined to the contest.').waitFor();
    await button(page, '5100101').waitFor();
    expect(backend.requests(JOIN).map(({ params }) => params)).toEqual(
      Array(2).fill({ contestId: '1', metaAccountId: '101' }),
    );
    // The balance is read from the backend's world, so it shows what the two attempts did to the
    // account and not what a screen has cached.
    expect(accountOf(world.person(VERA), 101).balance).toBe(12_455.37);

    await button(page, '101').click();
    await shown(page, 'Vera L.').waitFor();

    // Without Vera the last page of the leaderboard is empty, so the page before it is shown.
    await button(page, 'Leave Contest').click();
    await contestConfirmation(page).click();
    await shown(page, 'You have successfully left the contest.').waitFor();
    await shown(page, 'PipHunter991').waitFor();
    await button(page, 'Join Contest').click();
    await shown(page, '1/2 connection used').waitFor();
  },
);

journey(
  'joining a demo contest creates an account, which the lists of contests show',
  { as: NICO },
  async ({ page, world, backend, open }) => {
    await open(MainStackScreens.Contests);
    await tab(page, 'My Contests');
    await shown(page, 'No contests to display').waitFor();
    await tab(page, 'Available Contests');
    await group(page, 'Demo Derby').getByRole('button', { name: 'Open Details' }).click();
    await button(page, 'Join Contest').click();
    await shown(page, 'New Demo account will be created automatically').waitFor();
    await contestConfirmation(page).click();
    await button(page, 'Leave Contest').waitFor();
    // No account id is sent, unlike the join with an existing account above, because the account
    // does not exist yet.
    expect((await backend.received(JOIN)).params).toEqual({ contestId: '2' });

    await button(page, 'Back').click();
    // The login is only known after the join has created the account, so it is read here and not
    // written down as a constant.
    const login = world.person(NICO).accounts[0]?.login;
    await shown(page, `Joined: ${login}`).waitFor();
    await tab(page, 'My Contests');
    await shown(page, `${login} (Standard)`).waitFor();

    await open(MainStackScreens.ContestDetails, { id: 1 });
    await shown(page, 'To join contest, complete KYC verification').waitFor();
    await eventually(() => button(page, 'Join Contest').isDisabled()).toEqual(true);
  },
);

journey(
  "the leaderboard keeps its rows until the next page has loaded, and the contest's card keeps its first prize",
  { as: VERA },
  async ({ page, backend, open }) => {
    await open(MainStackScreens.Contests);
    await group(page, 'Gold Rush').getByRole('button', { name: 'Open Details' }).click();
    await shown(page, 'PipHunter1').waitFor();
    // A nickname that is in review is not shown.
    expect(await shown(page, 'PipHunter2').count()).toBe(0);

    const release = backend.hold('user.contest.participant.getLeaders');
    // Two lists on this screen have a "Next page" button. The last one belongs to the leaderboard,
    // as the request shows, and the first one, used further down, leads to the place 11.
    await button(page, 'Next page').last().click();
    await backend.received('user.contest.participant.getLeaders', 2);
    // A count does not wait, so it looks at the rows at this very moment, while the second page is
    // still held.
    expect(await shown(page, 'PipHunter1').count()).toBe(1);
    release();
    await shown(page, 'PipHunter13').waitFor();

    await button(page, 'Next page').first().click();
    await shown(page, '11 Place').waitFor();
    await button(page, 'Back').click();
    // The prizes were left on a later page. The card must still show 5,000, so paging in the
    // details must not change what the list displays.
    await group(page, 'Gold Rush').getByText(/5,000/).waitFor();

    // The prize pool is 12,999.99. Its cents are cut off, not rounded.
    await button(page, 'Volume Marathon').click();
    await shown(page, '$12,999').waitFor();
  },
);

journey(
  "a full contest says so, and the user's own place stays the same as in the leaderboard",
  {
    as: CLEO,
    given: (world) => {
      // The conditions are replaced by a changed copy, so an object that others may refer to keeps
      // its old limit.
      findContest(world, 1).conditions = { ...findContest(world, 1).conditions, maxParticipants: 1000 };
    },
  },
  async ({ page, world, open, answered }) => {
    await open(MainStackScreens.ContestDetails, { id: 1 });
    await shown(page, /^You cannot join because the contest already has/).waitFor();
    expect(await button(page, 'Join Contest').isDisabled()).toBe(true);
    // The contest has become full while the user selects an account.
    await open(MainStackScreens.JoinContest, { id: 1 });
    await shown(page, /^You cannot join because the contest already has/).waitFor();
    // The absence of buttons proves something only after the screen has settled, since a count of
    // zero would also be true while it is loading.
    await answered();
    // Nobody is led to pay in or to open an account for nothing.
    expect(await page.getByRole('button', { name: /^(Deposit|Open Account)$/ }).count()).toBe(0);

    // The page's clock has to be under control before the screen starts its timers, or fastForward
    // could not move them.
    await page.clock.install();
    await open(MainStackScreens.ContestDetails, { id: 3 });
    // Reads the user's place twice: from the text with the total, such as "4 / 1001", and from the
    // leading digits of the leaderboard row, found two elements above the nickname. Both are read
    // in one go so that they can be compared as a pair.
    const places = async () => {
      const row = shown(page, 'Cleo M.').locator('xpath=../..');
      return [await shown(page, /^\d+ \/ 1001$/).innerText(), /^\d+/.exec(await row.innerText())?.[0]];
    };
    await eventually(places).toEqual(['4 / 1001', '4']);
    await answered();
    const [entry] = entriesBy(world.person(CLEO), findContest(world, 3));
    // The place changes only in the backend, without any action on the screen. If there were no
    // entry, the assignment would go to a throwaway object and the last expectation would fail.
    Object.assign(entry ?? {}, { place: 2 });
    // 61 seconds are enough for a timer of one minute to fire, after which both places must have
    // moved from 4 to 2.
    await page.clock.fastForward(61_000);
    await eventually(places).toEqual(['2 / 1001', '2']);
  },
);

journey(
  'available contests are paged without another request, and a new filter starts at the first page',
  {
    as: VERA,
    given: (world) => {
      // Four more contests, 21 to 24, push the list just over one page, so that Cup 24 stands
      // alone on the second.
      for (let id = 21; id <= 24; id++)
        plannedOf(world).push({
          id,
          name: `Cup ${id}`,
          status: 'new',
          startsIn: 9,
          rivals: 0,
          firstPrize: 100,
        });
    },
  },
  async ({ page, backend, open }) => {
    await open(MainStackScreens.Contests);
    await button(page, 'Next page').click();
    await group(page, 'Cup 24').waitFor();
    await eventually(() => button(page, 'Open Details').count()).toEqual(1);

    await button(page, 'Active').click();
    await shown(page, 'Past').click();
    // The filter is changed on the second page. The past contests fit on one page, so keeping the
    // old page number would show an empty list.
    await group(page, 'Night Sprint').waitFor();
    await eventually(() => button(page, 'Next page').count()).toEqual(0);
    // Paging and filtering both work on the list that was loaded once.
    expect(backend.requests('user.contest.getAll')).toHaveLength(1);
  },
);

journey(
  "a promo code reveals its contest, and the contest's link contains the referral code",
  {
    as: VERA,
    context: { permissions: ['clipboard-read', 'clipboard-write'] },
    // The code set here is the one expected at the end of the copied link, as "ib=R7".
    given: (_, backend) => backend.answer('user.partner.getInfo', { isMain: false, referralCode: 'R7' }),
  },
  async ({ page, open }) => {
    await open(MainStackScreens.Contests);
    await group(page, 'Gold Rush').waitFor();
    // Waiting for the message of each attempt keeps the next code from being entered before the
    // previous one has been answered.
    const apply = async (code: string, told: string) => {
      await page.getByPlaceholder('Enter Code').fill(code);
      await button(page, 'Appy').click();
      await page.getByText(told).waitFor();
    };
    // Nothing, a wrong code and the right one, in this order, so the last also shows that earlier
    // errors do not block the form.
    await apply('', 'promocode field is required');
    await apply('guess', 'available with the entered code');
    await apply('invited', 'Successfully applied promocode');

    await button(page, 'Invitational').click();
    await button(page, 'Share Contest').click();
    await button(page, 'copy').click();
    await shown(page, 'Contest link copied successfully').waitFor();
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(
      'https://my.brimora.example/contest/10?ib=R7',
    );
  },
);

journey(
  'failed requests show an error, and the terms are linked only if they are a web page',
  { as: CLEO },
  async ({ page, world, backend, open }) => {
    backend.fail('user.contest.getSingle', 'refusal', { once: true });
    await open(MainStackScreens.JoinContest, { id: 1 });
    await page.getByRole('button', { name: /retry|try again/i }).click();
    await page.getByRole('link', { name: 'Terms and Conditions' }).waitFor();
    // Without "once" the failure lasts until mend is called, so the screen must offer the deposit
    // again after an error and succeed on the second press.
    const mend = backend.fail('user.meta.account.getSingle', 'refusal');
    await group(page, '5101404').getByRole('button', { name: 'Deposit' }).click();
    await shown(page, 'Error').waitFor();
    mend();
    await group(page, '5101404').getByRole('button', { name: 'Deposit' }).click();
    await shown(page, 'Bank cards').waitFor();

    // An address with a scheme other than that of a web page. It is set before the contest is
    // opened, so that the screen loads it.
    world.address = 'intent://pay';
    await open(MainStackScreens.ContestDetails, { id: 7 });
    // The contest must be on the screen before the links are counted, or zero would prove nothing.
    await shown(page, 'Registration coming soon').waitFor();
    expect(await page.getByRole('link', { name: 'Terms and Conditions' }).count()).toBe(0);
  },
);

journey(
  'a nickname and an avatar are set, replaced and removed',
  { as: CLEO },
  async ({ page, world, backend, open, device }) => {
    await open(MainStackScreens.Contests);
    await tab(page, 'My Contests');
    const card = group(page, 'Volume Marathon');
    const edit = () => card.getByRole('button', { name: 'Edit' }).click();
    // The form is gone only after a successful save, so waiting for its button to disappear also
    // waits for the request.
    const save = async () => {
      await button(page, 'Save').click();
      await button(page, 'Save').waitFor({ state: 'hidden' });
    };
    const pick = async (name: string) => {
      // The file is laid ready on the device first, and the button press then picks it up.
      await device((phone, file) => phone.pick(file), { name, type: 'image/png', data: DOT });
      await button(page, '+ Add Image').click();
      await shown(page, name).waitFor();
    };
    // The file id is looked up at each call, so after a replacement the new avatar is expected.
    // The closing "&" keeps an id such as 1 from matching 12.
    const shownAvatar = () =>
      card.locator(`img[src*="version=${entriesBy(world.person(CLEO))[0]?.info.fileId}&"]`).waitFor();

    // The form forgets what was typed before "Cancel", so the next "Save" sends nothing.
    await edit();
    await page.getByLabel('Nickname').fill('Slow');
    await button(page, 'Cancel').click();
    await button(page, 'Cancel').waitFor({ state: 'hidden' });
    await edit();
    await save();

    await edit();
    await page.getByLabel('Nickname').fill('Swift');
    await pick('first.png');
    await save();
    await card.getByText('Swift').waitFor();
    await shownAvatar();

    // The old avatar is already deleted when the update fails, and the refetch of the list fails too. The next "Save"
    // must not delete the avatar again.
    await edit();
    await shown(page, 'In Review').waitFor();
    await button(page, 'Delete').click();
    // Nothing is saved while a new avatar is on its way.
    const picker = await openPicker(button(page, '+ Add Image'));
    await button(page, 'Save').dispatchEvent('click');
    // An empty selection ends the picking without a file, so the form is free again for the real
    // one.
    await picker.setFiles([]);
    await pick('second.png');
    backend.fail(UPDATE, 'refusal', { once: true });
    backend.fail('user.contest.getUserContestsRange', 'refusal', { once: true });
    await button(page, 'Save').click();
    await shown(page, 'Error').waitFor();
    // Request one loaded the list and two followed the first save. The third is the refetch after
    // the refused update, and it has to be over before the form is saved again.
    await backend.received('user.contest.getUserContestsRange', 3);
    await save();
    await shownAvatar();
    expect(backend.requests(DELETE)).toHaveLength(1);

    await edit();
    // An emptied nickname is sent as an empty string, which removes it. Leaving it out would not
    // tell the backend of a change.
    await page.getByLabel('Nickname').fill('');
    await save();
    await card.getByText('Swift').waitFor({ state: 'hidden' });

    await edit();
    await button(page, 'Delete').click();
    await save();
    await card.locator('img').waitFor({ state: 'detached' });

    const second = { nickname: 'Swift', image: { data: DOT, fileName: 'second.png' } };
    // Five updates in order: the first avatar, the second one refused, the same one repeated, the
    // removal of the nickname, and the save that removes the avatar. The cancelled edit adds none.
    expect(backend.requests(UPDATE).map(({ body }) => body)).toEqual([
      { nickname: 'Swift', image: { data: DOT, fileName: 'first.png' } },
      second,
      second,
      { nickname: '' },
      { nickname: '' },
    ]);
    // One deletion for the replaced avatar and one for the final removal. The repeated save adds
    // none.
    expect(backend.requests(DELETE)).toHaveLength(2);
  },
);

journey(
  'a certificate is saved as a file, and an error response is not',
  { as: CLEO },
  async ({ page, world, backend, open, device }) => {
    // The contest pays in euros here, but the bonus of its series is always in US dollars.
    const rewards = entriesBy(world.person(CLEO))
      .map(userContestOf)
      .flatMap((row) =>
        row.participant?.winnerInfo ? { ...row, winnerInfo: row.participant.winnerInfo } : [],
      );
    // The rewards are the backend's own rows with only the currency and the bonus overridden, so
    // the two amounts can be told apart by their signs.
    backend.answer('user.contest.getUserRewardsRange', {
      skip: 0,
      count: 1,
      items: rewards.map((row) => ({
        ...row,
        currencies: [{ currencyName: 'EUR' }],
        groupReward: { status: 'paid' as const, amountInUsd: 250 },
      })),
    });
    await open(MainStackScreens.Contests);
    await tab(page, 'My Rewards');
    await shown(page, '€ 500.00').waitFor();
    await shown(page, '$ 250.00').waitFor();

    const CERTIFICATE = 'user.contest.participant.downloadCertificate';
    // Three ways to fail: a refusal, a page in place of a file, and an empty answer. Each function
    // spoils just the next download, so it must be called right before its press, and the fourth
    // press succeeds.
    for (const spoil of [
      () => backend.fail(CERTIFICATE, 'refusal', { once: true }),
      () => backend.fail(CERTIFICATE, 'page', { once: true }),
      () => backend.answer(CERTIFICATE, null, { once: true }),
    ]) {
      spoil();
      await button(page, 'Certificate').click();
      await shown(page, 'Error').waitFor();
    }
    await button(page, 'Certificate').click();
    await shown(page, 'File downloaded successfully').waitFor();

    const saved = await device((phone) => phone.saved);
    // The array must match in length too, so this also proves that none of the three failed
    // downloads has saved a file.
    expect(saved).toMatchObject([
      { fileName: 'Grand Prix_ Qualifier certificate.pdf', mimeType: 'application/pdf' },
    ]);
    // The content is saved as base64. After decoding it must begin like a PDF and contain the
    // user's name, and the "s" flag lets the pattern run across line breaks.
    expect(atob(saved[0]?.content ?? '')).toMatch(/^%PDF.*Cleo Marchetti/s);
    // Failed downloads leave error records, and these may name the parameter but must not contain
    // a value after "token=".
    expect(JSON.stringify(await device((phone) => phone.errors))).not.toMatch(/token=\w/);
  },
);
