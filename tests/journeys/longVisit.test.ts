/*
 * Takes one new user from registration to logout and then lets Vera sign in on the same phone. On
 * the way Ada deposits, transfers, invests, joins a contest and withdraws, and each amount feeds
 * the balances compared at the end. The helpers move through the screens and read the histories,
 * and `world` supplies the mailed codes and lets time pass. The steps build on each other, so a
 * changed amount or an added payment alters the later figures too.
 */
import Decimal from 'decimal.js';
import type { Page } from 'playwright-core';
import { MainStackScreens } from '@/core/navigation/routes';
import { STRATEGY_PASSWORD } from '../../preview/backend/areas/copy-trading';
import { walletOf } from '../../preview/backend/people';
import { VERA } from '../../preview/backend/startingPeople';
import type { World } from '../../preview/backend/world';
import { typeCaptcha } from '../captcha';
import { journey } from '../journey';
import { button, enterAmount, field, sees } from '../paymentSteps';
import { choosePin, enterPin, fillSignIn } from '../signIn';
import {
  contestConfirmation,
  eventually,
  group,
  mailedCode,
  openAccount,
  openConnectSheet,
  shown,
} from '../steps';
import { answerQuestions, fillPersonalSection, heading, proveAddress, scan } from '../verificationSteps';

const ADA = 'ada@brimora.example';
const ACCOUNT = 'Holidays';
const TICKET = 'Where is my withdrawal';
/**
 * Like the name of the account and the title of the ticket, this number is later searched for
 * among the things the next user could see.
 */
const PAYEE = '77110022';

const press = (page: Page, name: string | RegExp) => button(page, name).click();
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).last().click();

/**
 * Presses the phone's back button until the tabs are visible. Waiting for a frame after each press
 * lets the screen change before the next look; otherwise one press too many could follow.
 */
async function backToTabs(page: Page) {
  while (!(await page.getByRole('tab', { name: 'Home' }).isVisible())) {
    await page.evaluate(() => device.back());
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
}

/**
 * `initials` is the text of the button that opens the menu, AM for Ada and VL for Vera.
 */
async function fromMenu(page: Page, initials: string, row: string) {
  await backToTabs(page);
  await tab(page, 'Home');
  await shown(page, initials).first().click();
  await press(page, row);
}

async function signUp(page: Page, world: World) {
  await press(page, 'Register');
  await sees(page, 'United Kingdom');
  await page.getByPlaceholder('Your email').fill(ADA);
  await page.getByPlaceholder('Password').fill('Fresh1234');
  await page.getByPlaceholder('Your full name').fill('Ada Mwangi');
  await page.getByPlaceholder('Your phone number').fill('7400654321');
  await typeCaptcha(page, world);
  await page.getByRole('checkbox').first().click();
  await press(page, 'Sign Up');
  await choosePin(page);
}

async function verify(page: Page, world: World) {
  await press(page, /^Complete Verification/);
  await page.getByRole('textbox', { name: 'Full Name' }).waitFor();
  await press(page, 'Next');
  await page.getByRole('textbox', { name: 'Phone Number' }).waitFor();
  await press(page, 'Next');
  // `mailedCode` is evaluated before `fill` starts waiting, so the field must be awaited first.
  // Without this line the mail could be read before the code of this step was sent. The same holds
  // for the other codes.
  await page.getByLabel('1/5').waitFor();
  await page.getByLabel('1/5').fill(mailedCode(world));
  await heading(page, 'Your Email');
  await press(page, 'Next');
  await page.getByLabel('1/6').waitFor();
  await page.getByLabel('1/6').fill(mailedCode(world));

  await press(page, /^Complete KYC/);
  await page.getByRole('radio', { name: 'Passport' }).click();
  await fillPersonalSection(page);
  await scan(page, 'photo page');
  await press(page, 'Submit');
  await heading(page, 'Prove your Address');
  await proveAddress(page);
  await heading(page, 'Questions');
  await answerQuestions(page);
  await press(page, 'Submit');
  await button(page, /^Questions: In review/).waitFor();
}

/** Waits until the history on screen has this many rows, and returns the sum of their amounts. */
async function sumOfHistory(page: Page, rows: number) {
  // Matches only texts that are an amount with a sign, such as "+ $984.90".
  const amounts = shown(page, /^[+-] \$\s?[\d,.]+$/);
  await amounts.nth(rows - 1).waitFor();
  const texts = await amounts.allTextContents();
  // Keeps digits, points and minus signs, so "- $400.10" becomes -400.10 and a plus sign is
  // dropped. Decimal adds the amounts without the rounding errors of binary fractions.
  return Decimal.sum(...texts.map((text) => text.replace(/[^\d.-]/g, '')));
}

/**
 * Watches the page from now on. The returned function returns the `words` that have appeared there, however briefly.
 */
async function watchFor(page: Page, words: string[]) {
  // The set stays in the page and the test holds only a handle to it, so it would be lost if the
  // page were reloaded before the result is read.
  const seen = await page.evaluateHandle((wanted) => {
    const found = new Set<string>();
    // Looks at the whole text after each change, so a word is recorded even if it is gone again
    // before the test could ask.
    new MutationObserver(() => {
      for (const word of wanted) if (document.body.textContent?.includes(word)) found.add(word);
    }).observe(document.body, { subtree: true, childList: true, characterData: true });
    return found;
  }, words);
  return () => seen.evaluate((found) => [...found]);
}

journey(
  'a new user goes through the whole app, her money adds up to the cent, and the next user sees none of her data',
  { limitMs: 600_000, settings: { ONESIGNAL_ID: 'preview' } },
  async ({ page, world, open, device, answered }) => {
    await signUp(page, world);
    await verify(page, world);
    await answered();
    // The answers are in review until time passes in the backend. Changing tabs then brings the
    // home screen up to date, and the offer of a first deposit shows that the verification is
    // over.
    world.passTime();
    await tab(page, 'Funds');
    await tab(page, 'Home');
    await button(page, /Make your first deposit/).waitFor();
    const ada = world.person(ADA);

    await openAccount(page, ACCOUNT);
    await sees(page, ACCOUNT);
    const account = ada.accounts.find(({ name }) => name === ACCOUNT);
    const login = String(account?.login);
    const overview = async () => {
      await backToTabs(page);
      await tab(page, 'Home');
      await shown(page, login).click();
    };

    // The card payment costs 1.5 % and 10 cents. The bonus is 30 % of the amount that arrives.
    await overview();
    await press(page, 'Deposit');
    await enterAmount(page, 'deposit', 'Bank card', '1000');
    await press(page, 'Summary');
    // The fee on 1,000 is 15.00 + 0.10, so 984.90 arrives, and 30 % of that is 295.47.
    await sees(page, 'Deposit bonus 30 % ($ 295.47)');
    await press(page, 'Complete');
    // The event is sent straight to the link, without the checks for visibility and position that
    // a normal click makes.
    await page.frameLocator('iframe').getByRole('link', { name: 'Pay' }).dispatchEvent('click');
    await sees(page, '+ $984.90');
    expect(account?.credit).toBe(295.47);

    await overview();
    await press(page, 'Transfer');
    await press(page, 'To, Select');
    await shown(page, 'Wallet').last().click();
    await field(page, 'Amount').fill('400.10');
    await press(page, 'Transfer');
    await press(page, 'Confirm withdrawal');
    await sees(page, 'Money transferred successfully');
    // The transfer leaves 984.90 - 400.10 = 584.80 in the account, and the bonus shrinks in
    // proportion: 30 % of 584.80 is 175.44.
    expect(account?.credit).toBe(175.44);

    // The entry fee is 2 %, and the first subscription costs 10 dollars.
    await backToTabs(page);
    await tab(page, 'CopyTrade');
    await press(page, /Gold Vault/);
    await openConnectSheet(page);
    await field(page, 'Strategy Password').fill(STRATEGY_PASSWORD);
    await press(page, 'Connect');
    await enterAmount(page, 'deposit', 'Wallet', '300.50');
    await press(page, 'Summary');
    await press(page, 'Complete');
    await press(page, 'Return to investments');
    // Of the 300.50, the entry fee takes 6.01 and the subscription 10.00, which leaves 284.49.
    await sees(page, '$ 284.49');

    // Joining this contest costs 25 dollars.
    await fromMenu(page, 'AM', 'Contests');
    await group(page, 'Gold Rush').getByRole('button', { name: 'Open Details' }).click();
    await press(page, 'Join Contest');
    await group(page, login).getByRole('button', { name: 'Join' }).click();
    await contestConfirmation(page).click();
    await sees(page, 'Your account has been successfully joined to the contest.');

    await overview();
    await tab(page, /^Wallet/);
    await press(page, 'Withdrawal');
    await enterAmount(page, 'withdrawal', 'EzyWay', '60.35');
    await field(page, 'Bank account number').fill(PAYEE);
    await press(page, 'Summary');
    await press(page, 'Complete');
    await press(page, 'Request code');
    await field(page, 'Enter Code, 1/6').waitFor();
    await field(page, 'Enter Code, 1/6').fill(mailedCode(world));
    await press(page, 'Verify');
    await sees(page, 'You have successfully withdrawn money from your account!');
    world.passTime();

    await fromMenu(page, 'AM', 'Tickets');
    await press(page, 'Add New Ticket');
    await page.getByLabel('Title').fill(TICKET);
    await page.getByLabel('Comment').fill('It has not reached my bank.');
    await press(page, 'Create ticket');
    await button(page, `Details: ${TICKET}`).waitFor();

    // The payment history does not list payments into a strategy, so their amount is added here as `invested`.
    const investment = ada.accounts.find(({ investor }) => investor);
    // The account's three rows are 984.90 - 400.10 - 25.00 = 559.80. The investment lists only its
    // costs, -16.01, and 300.50 - 16.01 = 284.49. The wallet lists 400.10 - 60.35 = 339.75, from
    // which the 300.50 invested is taken, leaving 39.25.
    for (const [unit, name, rows, invested, balance] of [
      [account, login, 3, 0, '559.80'],
      [investment, investment?.login, 2, 300.5, '284.49'],
      [walletOf(ada), 'Wallet', 2, -300.5, '39.25'],
    ] as const) {
      await overview();
      await page.getByRole('tab', { name: new RegExp(`${name} \\$\\s${balance}$`) }).waitFor();
      await open(MainStackScreens.PaymentHistory, { unit });
      await heading(page, 'Payment History');
      const listed = async () => (await sumOfHistory(page, rows)).plus(invested).toFixed(2);
      // The name is compared along with the sum, so that a failure tells which of the three did
      // not add up.
      await eventually(async () => [name, await listed()]).toEqual([name, balance]);
    }
    await backToTabs(page);
    // The total of the three balances: 559.80 + 284.49 + 39.25 = 883.54.
    await page.getByText('883.54').filter({ visible: true }).waitFor();

    await fromMenu(page, 'AM', 'Log Out');
    await sees(page, 'Login');
    const hers = [
      ADA,
      'Mwangi',
      ACCOUNT,
      login,
      TICKET,
      PAYEE,
      '984.90',
      '559.80',
      '284.49',
      '39.25',
      '883.54',
    ];
    // The watch starts after the logout and before the next sign-in, so it also catches Ada's data
    // flashing up while Vera's is loading.
    const seen = await watchFor(page, hers);
    await shown(page, 'Login').click();
    expect(await page.getByLabel('Email address').inputValue()).toBe('');
    await fillSignIn(page, VERA);
    // The PIN belongs to the phone and outlasts a session, so Vera enters Ada's PIN.
    await enterPin(page);

    // Vera's own figures have to appear on the screens Ada used, which gives leftovers of hers a
    // chance to show before the record is read.
    await sees(page, '5100101');
    await tab(page, 'Funds');
    await sees(page, '$ 340.20');
    await tab(page, 'CopyTrade');
    await tab(page, 'Investment results');
    await page.getByText(/^Discover available strategies/).waitFor();
    await fromMenu(page, 'VL', 'Contests');
    await button(page, 'Open Details').waitFor();
    await fromMenu(page, 'VL', 'Tickets');
    await sees(page, 'You have no tickets yet');
    expect(await seen()).toEqual([]);

    // Collects what outlasts the screens: the browser's storage and the simulated phone's picked
    // files, saved files and push state. Ada's words and two file names are then searched for in
    // this text.
    const kept = await device(({ picked, files, push }) =>
      JSON.stringify([localStorage, sessionStorage, picked, files, push]),
    );
    expect([...hers, 'May.pdf', 'page.png'].filter((word) => kept.includes(word))).toEqual([]);
    expect(await device(({ errors }) => errors)).toEqual([]);
  },
);
