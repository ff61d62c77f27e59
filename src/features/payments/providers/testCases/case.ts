import type { Psp, PspDepositAnswer } from '@/api';
import type { PaymentRedirect } from '@/core/navigation/params';
import type { PaymentType } from '../../payment';
import type { Extra } from '../fields';

/**
 * One run through the wizard with one method. All texts are those on the screen.
 * There is one file of cases for each category of payment methods, and one with the same name for the preview's
 * methods in `preview/backend/areas/payments/methods`.
 */
export interface Case {
  /** The keys of `paymentSystems` that behave like this. */
  keys: string[];
  type: PaymentType;
  /** Distinguishes the case from other cases of the same keys. */
  about?: string;
  psp?: Partial<Psp>;
  /** The phone number in the user's profile. */
  phone?: string;
  /** Responses by operation, for example `{ 'user.psp.nexa.getDepositBanks': […] }`. */
  backend?: Record<string, unknown>;
  /** The details of earlier withdrawals. */
  saved?: Extra[];
  /** The entries to make, in this order. */
  fill?: Entry[];
  /** The provider's rows on the summary by their labels, in this order. */
  rows?: Record<string, string>;
  /** The exact texts below the summary's total. */
  underTotal?: string[];
  /** The summary requires a photo before it sends the deposit, and the request contains the photo. */
  proof?: true;
  /** The operation that receives a withdrawal without the mailed code. */
  ownRequest?: string;
  /** The exact `extra` of the request. `null` if the request must have none. */
  extra?: Extra | null;
  response?: PspDepositAnswer;
  /** The exact page that opens after the response. Without it, the result step must follow. */
  page?: PaymentRedirect;
  /** Texts on the result step. */
  shows?: string[];
  /** Texts on the result step that the user may need in another app, and can therefore select. */
  selectable?: string[];
  /** The address of the QR picture, or `true` for a code that the app draws itself. */
  qr?: string | true;
}

/** A text to type into a field, or an option to choose from its list. */
export interface Entry {
  label: string;
  text?: string;
  option?: string;
  /** The message that must appear, while the step does not let the user continue. */
  refused?: string;
}

export const enter = (label: string, text: string, refused?: string): Entry => ({ label, text, refused });
export const pick = (label: string, option: string, refused?: string): Entry => ({ label, option, refused });
export const enterAll = (texts: Record<string, string>) =>
  Object.entries(texts).map(([label, text]) => enter(label, text));

export const SAVED = 'Select from saved ones';
export const BANK = 'Bank name';
export const BANK_ACCOUNT = 'Bank account number';
export const PHONE = 'Phone number';

export const required = (label: string) => `${label} field is required`;
export const format = (label: string, picture: string) =>
  `Please enter a valid ${label} in format ${picture}`;

export const PAGE = 'https://provider.example/pay?a=1&b=2';
export const loaded: PaymentRedirect = { url: PAGE, redirectType: 'url' };
export const uncached: PaymentRedirect = {
  ...loaded,
  webviewOptions: { sharedCookiesEnabled: true, cacheEnabled: false },
};
export const plainPage: PaymentRedirect = { ...loaded, method: 'get', webviewOptions: {} };

/** The address of a QR picture whose base64 data is "AAAA". */
export const PICTURE = 'data:image/png;base64,AAAA';

/** A withdrawal to a payee who is identified by one typed field. */
export const paidTo = (keys: string[], label: string, name: string, value = '0012345'): Case => ({
  keys,
  type: 'withdrawal',
  fill: [enter(label, value), enter(label, '', required(label)), enter(label, value)],
  rows: { [label]: value },
  extra: { [name]: value },
});

/**
 * The deposit exists, but its response lacks what the user needs to pay. The result must neither claim success nor
 * show how to pay.
 */
export const NOTHING_TO_PAY_BY = {
  about: 'with a response that lacks what the user needs to pay',
  response: {},
  shows: ['Error', 'Please look at your payment history before you try again.'],
};
