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
  return Array.from({ length: COUNT }, (_, index): MetaAccountDeal => {
    const isPayment = index === COUNT - 1;
    const closedHoursAgo = 1 + index * EVERY_HOURS;
    return {
      id: accountId * 1000 + COUNT - index,
      params: {
        type: isPayment ? 'balance' : 'trade',
        symbol: isPayment ? '' : (SYMBOLS[index % SYMBOLS.length] ?? ''),
        direction: isPayment ? 'none' : index % 2 ? 'sell' : 'buy',
        volume: isPayment ? 0 : (1 + (index % 5)) / 10,
        openTime: moment(closedHoursAgo + (isPayment ? 0 : 3)),
        closeTime: moment(closedHoursAgo),
        totalProfit: isPayment ? 5000 : (RESULTS[index % RESULTS.length] ?? 0),
        reasonEnum: index % 3 ? 'mobile' : 'expert',
        comment: isPayment ? 'Deposit' : '',
      },
    };
  });
}
