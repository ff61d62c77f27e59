import type { Psp, PspDepositAnswer } from '@/api';
import type { PaymentRedirect } from '@/core/navigation/params';
import type { Declaration } from './createPaymentSystem';
import type { Redirect } from './strategies';

type From<Value> = (answer: PspDepositAnswer, psp: Psp) => Value;

/** The field of the answer that holds it, or a function. */
type Source = From<string | undefined> | keyof PickTexts<PspDepositAnswer>;

type PickTexts<Of> = { [Key in keyof Of as Of[Key] extends string | undefined ? Key : never]: Of[Key] };

type PageSettings = Pick<PaymentRedirect, 'method' | 'webviewOptions' | 'allowFileDownloadInterception'>;

const read = (source: Source, answer: PspDepositAnswer, psp: Psp) =>
  (typeof source === 'function' ? source(answer, psp) : answer[source]) ?? '';

/** The address is loaded as it is. */
export const opens =
  (address: Source, settings?: PageSettings): Redirect =>
  (answer, psp) => ({ url: read(address, answer, psp), redirectType: 'url', ...settings });

/** A form is sent to the address: an empty one unless it is given its fields. */
export const posts =
  (address: Source, params?: From<Record<string, unknown>>, settings?: PageSettings): Redirect =>
  (answer, psp) => ({ url: read(address, answer, psp), params: params?.(answer, psp) ?? {}, ...settings });

export const wholeAnswer = (answer: PspDepositAnswer) => ({ ...answer });

/** Every deposit is posted, with its whole answer, to one address that a setting or the method's parameters hold. */
export const postsTo = (address: (psp: Psp) => string | undefined): Declaration => ({
  isPageKnown: (psp) => !!address(psp),
  redirect: posts((_, psp) => address(psp), wholeAnswer),
});

/** The answer brings the page itself. */
export const showsHtml =
  (html: Source): Redirect =>
  (answer, psp) => ({ url: '', customFormHtml: read(html, answer, psp) });

/** The page, unless the answer holds this: then the result step shows it. */
export const unless =
  (shown: Source, page: Redirect): Redirect =>
  (answer, psp) =>
    read(shown, answer, psp) ? undefined : page(answer, psp);

/** The page when the answer has its address, and the result step when it has none. */
export const ifAddressed =
  (page: Redirect): Redirect =>
  (answer, psp) => {
    const redirect = page(answer, psp);
    return redirect?.url ? redirect : undefined;
  };
