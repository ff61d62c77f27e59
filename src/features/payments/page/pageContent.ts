import type { PaymentRedirect } from '@/core/navigation/params';
import { API_URL } from '@/core/utils';
import type { WebPage } from '@/platform/web-view';

const attribute = (value: unknown) =>
  String(value ?? '').replace(/[&"'<>\r\n]/g, (sign) => `&#${sign.charCodeAt(0)};`);

function formPage({ url, params, method = 'post' }: PaymentRedirect): string {
  const inputs = Object.entries(params ?? {}).map(
    ([name, value]) => `<input type="hidden" name="${attribute(name)}" value="${attribute(value)}">`,
  );
  // Calls the function of the prototype, because a field named "submit" would shadow the form's own function.
  return `<!doctype html><html><head><meta charset="utf-8"></head><body>
<form id="paymentForm" method="${attribute(method)}" action="${attribute(url)}">${inputs.join('')}</form>
<script>HTMLFormElement.prototype.submit.call(document.getElementById('paymentForm'));</script>
</body></html>`;
}

/** The word "redirect" in `baseUrl` prevents `isReturn` from treating the form's page as a return to our site. */
export const pageOf = (redirect: PaymentRedirect): WebPage =>
  redirect.redirectType === 'url'
    ? { uri: redirect.url }
    : { html: redirect.customFormHtml || formPage(redirect), baseUrl: `${API_URL}?redirect=${redirect.url}` };
