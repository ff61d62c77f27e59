import type { Page } from 'playwright-core';
import type { LpService } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { findContest } from '../../preview/backend/areas/contests/entries';
import { STRATEGY_PASSWORD, strategyOf } from '../../preview/backend/areas/copy-trading';
import { bonusesOf, handOver } from '../../preview/backend/areas/rewards/bonuses';
import { book, coinsOf } from '../../preview/backend/areas/rewards/loyalty';
import { goodsOf } from '../../preview/backend/areas/rewards/market';
import { NO_DEPOSIT } from '../../preview/backend/areas/rewards/programmes';
import { accountOf, walletOf } from '../../preview/backend/people';
import { english } from '../../preview/backend/seeding';
import { VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { enterAmount } from '../paymentSteps';
import {
  button,
  closeToast,
  contestConfirmation,
  eventually,
  group,
  openConnectSheet,
  pressTwice,
  shown,
} from '../steps';

/** The screen below the sheet names the same amount. */
const isInSheet = (page: Page, amount: string) => eventually(() => shown(page, amount).count()).toEqual(2);

journey(
  'terms that have changed since they were loaded are seen before the user agrees to them',
  {
    as: VERA,
    given: (world) => {
      handOver(world.person(VERA), { ...NO_DEPOSIT });
      book(world.person(VERA), { type: 'received', amount: 2000 });
    },
  },
  async ({ page, world, backend, open, answered, device }) => {
    const vera = world.person(VERA);
    const account = accountOf(vera, 101);

    await page.getByRole('tab', { name: 'Promotions' }).click();
    const card = page.getByTestId('bonus').filter({ hasText: 'No-deposit bonus' });
    await card.waitFor();
    await answered();
    Object.assign(bonusesOf(vera)[0]?.bonusProgram ?? {}, { value: 3, amountInUsd: 3 });
    await card.getByText('Get bonus').click();
    // The button stays busy until the terms are up to date.
    await button(page, 'Get bonus').click({ trial: true });
    expect(await shown(page, '$ 30.00').count()).toBe(0);
    await button(page, 'Get bonus').click();
    await shown(page, 'Bonus successfully applied').waitFor();
    expect(vera.accounts.at(-1)?.credit).toBe(3);
    await device((phone) => phone.back());

    // The list still shows the strategy without an entry fee and without a password.
    await page.getByRole('tab', { name: 'CopyTrade' }).click();
    await button(page, /Steady Harbour/).waitFor();
    await answered();
    const strategy = strategyOf(world, 'Steady Harbour');
    strategy.calc.entryFee = { type: 'amountInUsd', amount: 300, partnerShareInPercentage: 10 };
    Object.assign(strategy, { access: 'protected', passwordDescription: 'Ask me' });
    await button(page, /Steady Harbour/).click();
    await openConnectSheet(page);
    await shown(page, '$ 300 / 10%').last().waitFor();
    await page.getByLabel('Strategy Password').fill(STRATEGY_PASSWORD);
    await device((phone) => phone.back());

    await open(MainStackScreens.JoinContest, { id: 1 });
    const join = group(page, String(account.login)).getByRole('button', { name: 'Join' });
    await join.waitFor();
    await answered();
    Object.assign(findContest(world, 1).conditions ?? {}, { entryFee: 2000 });
    const { balance } = account;
    await join.click();
    await contestConfirmation(page).waitFor();
    await isInSheet(page, '$ 2,000.00');
    await answered();
    // The fee rises again during a night with the sheet open.
    Object.assign(findContest(world, 1).conditions ?? {}, { entryFee: 2100 });
    const mend = backend.fail('user.contest.getSingle', 'lost');
    await page.clock.setSystemTime(Date.now() + 601_000);
    await device((phone) => [phone.background(), phone.foreground()]);
    await contestConfirmation(page).and(page.locator('[aria-busy=true]')).dispatchEvent('click');
    await button(page, 'Retry').waitFor();
    mend();
    await button(page, 'Retry').click();
    await isInSheet(page, '$ 2,100.00');
    await contestConfirmation(page).click();
    await shown(page, 'Your account has been successfully joined to the contest.').waitFor();
    expect(account.balance).toBe(balance - 2100);

    await open(MainStackScreens.LoyaltyProgram, { mainActiveTab: 'market', marketActiveTabNumber: 1 });
    await page.getByTestId('product').filter({ hasText: 'mug' }).getByText('Details').click();
    await page.getByLabel('City').fill('Leeds');
    await page.getByLabel('Address').fill('14 Kirkgate Market');
    await page.getByLabel('Postal Code').fill('LS2 7HY');
    await answered();
    const coins = coinsOf(vera);
    Object.assign(goodsOf(world)[1] ?? {}, { priceInPoints: 1500 });
    await button(page, 'Buy').click();
    await button(page, 'Confirm').waitFor();
    await isInSheet(page, '1,500 Coins');
    await answered();
    // The price rises again during a night with the sheet open.
    Object.assign(goodsOf(world)[1] ?? {}, { priceInPoints: 1600 });
    const release = backend.hold('user.lp.goods.getSingle');
    await page.clock.setSystemTime(Date.now() + 1_202_000);
    await device((phone) => [phone.background(), phone.foreground()]);
    await button(page, 'Confirm').and(page.locator('[aria-busy=true]')).waitFor();
    release();
    await isInSheet(page, '1,600 Coins');
    await button(page, 'Confirm').click();
    await shown(page, 'Order was created').waitFor();
    expect(coinsOf(vera)).toBe(coins - 1600);

    const service: LpService = {
      id: 2,
      displayName: english('Deposit boost'),
      priceInPoints: 100,
      canBuy: true,
      buyAvailability: 'available',
    };
    backend.answer('user.lp.services.getSingle', service);
    await open(MainStackScreens.LoyaltyProgram, { mainActiveTab: 'market', marketActiveTabNumber: 0 });
    await page.getByTestId('product').filter({ hasText: 'boost' }).getByText('Details').click();
    await shown(page, '100 Coins').waitFor();
    await answered();
    backend.answer('user.lp.services.getSingle', { ...service, priceInPoints: 150 });
    await button(page, 'Buy').click();
    await button(page, 'Confirm').waitFor();
    await isInSheet(page, '150 Coins');
  },
);

journey(
  'an investment from the wallet needs no payment methods, and the user sees its fees before it is made',
  { as: VERA },
  async ({ page, world, backend, answered, device }) => {
    backend.fail('user.psp.getAll', 'lost');
    await page.getByRole('tab', { name: 'CopyTrade' }).click();
    await button(page, /Steady Harbour/).click();
    const toAmount = async () => {
      await openConnectSheet(page);
      await button(page, 'Connect').click();
      // The whole balance, so that the wallet is empty afterwards.
      await enterAmount(page, 'deposit', 'Wallet', '1840.55');
    };
    const toSummary = async () => {
      await toAmount();
      await button(page, 'Summary').click();
    };
    await toSummary();
    await button(page, 'Complete').click({ trial: true });

    await answered();
    const { calc } = strategyOf(world, 'Steady Harbour');
    calc.entryFee = { type: 'amountInUsd', amount: 50, partnerShareInPercentage: 10 };
    await page.clock.setSystemTime(Date.now() + 180_000);
    await device((phone) => [phone.background(), phone.foreground()]);
    await button(page, 'Complete').click();
    await shown(page, '1,790.55 USD').first().waitFor();
    await closeToast(page);
    await button(page, 'Summary').click();
    await button(page, 'Complete').click({ trial: true });

    await answered();
    calc.performanceFee.percentage = 50;
    await page.clock.setSystemTime(Date.now() + 360_000);
    await device((phone) => [phone.background(), phone.foreground()]);
    await pressTwice(button(page, 'Complete'));
    await shown(page, /^Fees, rates or other details/).waitFor();
    await openConnectSheet(page);
    await shown(page, /^50% /).last().waitFor();
    await device((phone) => phone.back());
    await toSummary();
    await button(page, 'Complete').click();
    await button(page, 'Return to investments').waitFor();
    expect(backend.requests('user.funds.fromWalletToInvestor')).toHaveLength(1);
    expect(walletOf(world.person(VERA)).balance).toBe(0);

    await device((phone) => phone.back());
    await toAmount();
    await shown(page, /exceeds the required limit \(0\.00 USD\)/).waitFor();
  },
);
