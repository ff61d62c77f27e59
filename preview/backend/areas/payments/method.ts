import { toDataURL } from 'qrcode';
import type { FundsTransaction, Psp, PspCommission, PspDepositAnswer, PspParams } from '@/api';
import { rate } from '../../money';

/** A deposit that has just been made and is not yet paid. */
interface Made {
  transaction: FundsTransaction;
  /** Of the stand-in for the provider's page, where this deposit is paid or cancelled. */
  page: string;
  /** Of a QR picture for it. */
  picture: string;
  /** What its QR code says. */
  code: string;
}

type Answering = (made: Made) => PspDepositAnswer | Promise<PspDepositAnswer>;

/** What a deposit is answered, beside its id, and whether it waits for somebody to end it. */
export interface DepositWay {
  answer: Answering;
  waits: boolean;
}

/** Ended on the stand-in page, or by a handler of the provider's own with `endPayment`. */
export const waiting = (answer: Answering = () => ({})): DepositWay => ({ answer, waits: true });

/** Counts as paid after a short while, as when a code was scanned. */
export const paidSoon = (answer: Answering = () => ({})): DepositWay => ({ answer, waits: false });

export const qrBase64 = async (code: string) => (await toDataURL(code, { width: 400 })).replace(/^.*,/, '');

/** Takes a form that has the deposit's `id` among its fields. */
export const checkoutAt = (address: string) => `${address}/outside/payment-processing/checkout`;

/** For a form sent by GET, whose fields take the place of the address's query: the `id` is in the path. */
export const invoiceAt = (page: string) => page.replace('checkout?id=', 'invoice/');

const CATEGORIES = {
  'Bank cards': '#2f6fed',
  'Local banks': '#22c38a',
  'E-wallets': '#f08c2e',
  'Mobile money': '#d6457f',
  Crypto: '#8a56e2',
  'Local depositors': '#1aa3b8',
};

export const CATEGORY_NAMES = Object.keys(CATEGORIES);

/** A payment method of the preview. Whatever else it has of a method's record takes the place of the usual. */
export interface MethodRow extends Partial<Omit<Psp, 'id' | 'category' | 'params'>> {
  type: string;
  displayName: string;
  category: keyof typeof CATEGORIES;
  /** US dollars unless given. */
  currency?: string | string[];
  /** In both directions, in the method's currency. */
  fee?: Partial<PspCommission>;
  /** Without it the method takes no deposits. */
  deposit?: DepositWay;
  /** From the preview's address. */
  params?: (address: string) => PspParams;
}

const UNIT_CURRENCIES = ['USD', 'EUR', 'GBP'];

/** From 10 to 50,000 US dollars' worth, in round figures. */
export function pspOf(
  { category, currency = 'USD', fee, deposit, params, ...own }: MethodRow,
  id: number,
  address: string,
): Psp {
  const commission = { percentage: 0, percentageMinimum: 0, fixed: 0, ...fee };
  const terms = (pspCurrency: string) => {
    const worth = (dollars: number) =>
      rate('USD', pspCurrency).times(dollars).toSignificantDigits(2).toNumber();
    const limits = { minimum: worth(10), maximum: worth(50_000) };
    const commissions = UNIT_CURRENCIES.map((userCurrency) => [
      userCurrency,
      { userCurrency, depositCommission: commission, withdrawalCommission: commission },
    ]);
    return {
      pspCurrency,
      depositLimits: limits,
      withdrawalLimits: limits,
      commissions: Object.fromEntries(commissions),
      minWithdrawalWithBankApproval: worth(1000),
    };
  };
  return {
    id,
    name: own.type,
    category: {
      displayName: category,
      color: CATEGORIES[category],
      order: CATEGORY_NAMES.indexOf(category),
      showNotification: false,
    },
    currencies: Object.fromEntries([currency].flat().map((code) => [code, terms(code)])),
    params: params?.(address) ?? {},
    isDepositAllowed: !!deposit,
    isWithdrawalAllowed: true,
    needWithdrawalBankApproval: false,
    ...own,
  };
}
