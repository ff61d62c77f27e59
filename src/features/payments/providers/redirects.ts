import type { Psp, PspDepositAnswer } from '@/api';
import type { PaymentRedirect } from '@/core/navigation/params';
import type { Declaration } from './createPaymentSystem';
import type { Redirect } from './steps';

type From<Value> = (answer: PspDepositAnswer, psp: Psp) => Value;

/** The field of the response that contains the value, or a function that returns it. */
type Source = From<string | undefined> | keyof PickTexts<PspDepositAnswer>;

type PickTexts<Of> = { [Key in keyof Of as Of[Key] extends string | undefined ? Key : never]: Of[Key] };

type PageSettings = Pick<PaymentRedirect, 'method' | 'webviewOptions' | 'allowFileDownloadInterception'>;

const read = (source: Source, answer: PspDepositAnswer, psp: Psp) =>
  (typeof source === 'function' ? source(answer, psp) : answer[source]) ?? '';

/** Opens the address as a page. */
export const opens =
  (address: Source, settings?: PageSettings): Redirect =>
  (answer, psp) => ({ url: read(address, answer, psp), redirectType: 'url', ...settings });

/** Submits a form to the address. Default: an empty form. */
export const posts =
  (address: Source, params?: From<Record<string, unknown>>, settings?: PageSettings): Redirect =>
  (answer, psp) => ({ url: read(address, answer, psp), params: params?.(answer, psp) ?? {}, ...settings });

export const wholeAnswer = (answer: PspDepositAnswer) => ({ ...answer });

/**
 * Submits the whole response of each deposit to one address, which comes from a setting or from the method's
 * parameters.
 */
export const postsTo = (address: (psp: Psp) => string | undefined): Declaration => ({
  isPageKnown: (psp) => !!address(psp),
  redirect: posts((_, psp) => address(psp), wholeAnswer),
});

/** Shows the HTML page that the response contains. */
export const showsHtml =
  (html: Source): Redirect =>
  (answer, psp) => ({ url: '', customFormHtml: read(html, answer, psp) });

/** Opens the page, unless the response contains `shown`, which the result step then shows. */
export const unless =
  (shown: Source, page: Redirect): Redirect =>
  (answer, psp) =>
    read(shown, answer, psp) ? undefined : page(answer, psp);

/** Opens the page if the response contains its address. Otherwise the result step follows. */
export const ifAddressed =
  (page: Redirect): Redirect =>
  (answer, psp) => {
    const redirect = page(answer, psp);
    return redirect?.url ? redirect : undefined;
  };
