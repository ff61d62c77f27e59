import type { Psp, PspDepositAnswer } from '@/api';
import type { PaymentRedirect } from '@/core/navigation/params';
import type { Declaration } from './createPaymentSystem';
import type { Redirect } from './steps';

type From<Value> = (response: PspDepositAnswer, psp: Psp) => Value;

/** The field of the response that contains the value, or a function that returns it. */
type Source = From<string | undefined> | keyof PickTexts<PspDepositAnswer>;

type PickTexts<Of> = { [Key in keyof Of as Of[Key] extends string | undefined ? Key : never]: Of[Key] };

type PageSettings = Pick<PaymentRedirect, 'method' | 'webviewOptions' | 'allowFileDownloadInterception'>;

const read = (source: Source, response: PspDepositAnswer, psp: Psp) =>
  (typeof source === 'function' ? source(response, psp) : response[source]) ?? '';

/** Opens the address as a page. */
export const opens =
  (address: Source, settings?: PageSettings): Redirect =>
  (response, psp) => ({ url: read(address, response, psp), redirectType: 'url', ...settings });

/** Submits a form to the address. Default: an empty form. */
export const posts =
  (address: Source, params?: From<Record<string, unknown>>, settings?: PageSettings): Redirect =>
  (response, psp) => ({
    url: read(address, response, psp),
    params: params?.(response, psp) ?? {},
    ...settings,
  });

export const wholeResponse = (response: PspDepositAnswer) => ({ ...response });

/**
 * Submits the whole response of each deposit to one address, which comes from a setting or from the method's
 * parameters.
 */
export const postsTo = (address: (psp: Psp) => string | undefined): Declaration => ({
  isPageKnown: (psp) => !!address(psp),
  redirect: posts((_, psp) => address(psp), wholeResponse),
});

/** Shows the HTML page that the response contains. */
export const showsHtml =
  (html: Source): Redirect =>
  (response, psp) => ({ url: '', customFormHtml: read(html, response, psp) });

/** Opens the page, unless the response contains `shown`, which the result step then shows. */
export const unless =
  (shown: Source, page: Redirect): Redirect =>
  (response, psp) =>
    read(shown, response, psp) ? undefined : page(response, psp);

/** Opens the page if the response contains its address. Otherwise the result step follows. */
export const ifAddressed =
  (page: Redirect): Redirect =>
  (response, psp) => {
    const redirect = page(response, psp);
    return redirect?.url ? redirect : undefined;
  };
