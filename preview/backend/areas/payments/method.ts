import { toDataURL } from 'qrcode';
import type { FundsTransaction, Psp, PspCommission, PspDepositAnswer, PspParams } from '@/api';
import { rate } from '../../money';

/** A deposit that was just created and is not paid yet. */
interface Made {
  transaction: FundsTransaction;
  /** The address of the stand-in for the provider's page, where this deposit is paid or cancelled. */
  page: string;
  /** The address of a QR picture for this deposit. */
  picture: string;
  /** The content of the QR code. */
  code: string;
}

type Respond = (made: Made) => PspDepositAnswer | Promise<PspDepositAnswer>;

/** The response to a deposit, without its id, and whether the deposit stays open until something ends it. */
interface DepositWay {
  respond: Respond;
  waits: boolean;
}

/** The deposit is ended on the stand-in page, or by a handler of the provider that calls `endPayment`. */
export const waiting = (respond: Respond = () => ({})): DepositWay => ({ respond, waits: true });

/** The deposit counts as paid after a short while, as if the user had scanned a code. */
export const paidSoon = (respond: Respond = () => ({})): DepositWay => ({ respond, waits: false });

type TextField = {
  [Name in keyof PspDepositAnswer]-?: string extends PspDepositAnswer[Name] ? Name : never;
}[keyof PspDepositAnswer];

/** The deposit is paid on the stand-in page. This field of the response contains its address. */
export const pageIn = (field: TextField) => waiting(({ page }) => ({ [field]: page }));

/**
 * The app opens this page with a GET form, whose fields replace the query of the address. So the path contains the
 * id.
 */
export const invoicePage = waiting(({ page, code }) => ({
  url: page.replace('checkout?id=', 'invoice/'),
  reference: code,
}));

/** The deposit is paid by scanning a QR picture. This field of the response contains it in base64. */
export const pictureIn = (field: TextField) =>
  paidSoon(async ({ code }) => ({
    [field]: (await toDataURL(code, { width: 400 })).replace(/^.*,/, ''),
  }));

/** The deposit is paid with a code that the user scans or copies. */
export const codeToCopy = paidSoon(({ code, page }) => ({ code, redirectUrl: page }));

/** The response is an HTML page, which leads to the stand-in page. */
export const ownPage = waiting(({ page }) => ({
  html: `<form method="post" action="${page}"></form><script>document.forms[0].submit()</script>`,
}));

/** The address expects a form with the deposit's `id`. */
export const checkoutAt = (address: string) => `${address}/outside/payment-processing/checkout`;

const CATEGORIES = {
  'Bank cards': '#2f6fed',
  'Local banks': '#22c38a',
  'E-wallets': '#f08c2e',
  'Mobile money': '#d6457f',
  Crypto: '#8a56e2',
  'Local depositors': '#1aa3b8',
};

export type CategoryName = keyof typeof CATEGORIES;

export const CATEGORY_NAMES = Object.keys(CATEGORIES);

/** A payment method of the preview. The other fields of a `Psp` have defaults, which a method can replace. */
export interface Method extends Partial<Omit<Psp, 'id' | 'category' | 'params'>> {
  type: string;
  displayName: string;
  category: CategoryName;
  currency: string | string[];
  /** The fee for both directions, in the method's currency. */
  fee?: Partial<PspCommission>;
  /** Without it, the method takes no deposits. */
  deposit?: DepositWay;
  /** Returns the method's parameters. `address` is that of the preview. */
  params?: (address: string) => PspParams;
}

export type MethodRow = [
  type: string,
  displayName: string,
  currency: Method['currency'],
  /** Without it, the method takes no deposits. */
  deposit?: Method['deposit'],
  own?: Partial<Method>,
];

const UNIT_CURRENCIES = ['USD', 'EUR', 'GBP'];

/** The limits are rounded amounts worth 10 to 50,000 US dollars. */
export function pspOf(
  { category, currency, fee, deposit, params, ...own }: Method,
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
