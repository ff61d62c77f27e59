import type { MetaAccountDeal } from '@/api';
import { HOUR_MS } from './seeding';

const COUNT = 56;
const EVERY_HOURS = 19;

const SYMBOLS = ['EURUSD', 'XAUUSD', 'GBPUSD', 'USDJPY'];
/** The results repeat in this order. They include gains, losses and zero, which look different in the app. */
const RESULTS = [42.15, -18.4, 7.02, 0, 126.9, -63.75, 15.5];

/** Returns the closed trades of the last weeks, the newest first. The last entry is the deposit at the beginning. */
export function recentDeals(accountId: number, now = Date.now()): MetaAccountDeal[] {
  const moment = (hoursAgo: number) => new Date(now - hoursAgo * HOUR_MS).toISOString().slice(0, 19);
  return Array.from({ length: COUNT }, (_, place): MetaAccountDeal => {
    const isPayment = place === COUNT - 1;
    const closedHoursAgo = 1 + place * EVERY_HOURS;
    return {
      id: accountId * 1000 + COUNT - place,
      params: {
        type: isPayment ? 'balance' : 'trade',
        symbol: isPayment ? '' : (SYMBOLS[place % SYMBOLS.length] ?? ''),
        direction: isPayment ? 'none' : place % 2 ? 'sell' : 'buy',
        volume: isPayment ? 0 : (1 + (place % 5)) / 10,
        openTime: moment(closedHoursAgo + (isPayment ? 0 : 3)),
        closeTime: moment(closedHoursAgo),
        totalProfit: isPayment ? 5000 : (RESULTS[place % RESULTS.length] ?? 0),
        reasonEnum: place % 3 ? 'mobile' : 'expert',
        comment: isPayment ? 'Deposit' : '',
      },
    };
  });
}
