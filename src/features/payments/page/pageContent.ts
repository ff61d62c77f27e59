import type { PaymentRedirect } from '@/core/navigation/params';
import { API_URL } from '@/core/utils';
import type { WebPage } from '@/platform/web-view';

const attribute = (value: unknown) =>
  String(value ?? '').replace(/[&"'<>\r\n]/g, (sign) => `&#${sign.charCodeAt(0)};`);

function formPage({ url, params, method = 'post' }: PaymentRedirect): string {
  const inputs = Object.entries(params ?? {}).map(
    ([name, value]) => `<input type="hidden" name="${attribute(name)}" value="${attribute(value)}">`,
  );
  // A field named "submit" would hide the form's own function.
  return `<!doctype html><html><head><meta charset="utf-8"></head><body>
<form id="paymentForm" method="${attribute(method)}" action="${attribute(url)}">${inputs.join('')}</form>
<script>HTMLFormElement.prototype.submit.call(document.getElementById('paymentForm'));</script>
</body></html>`;
}

/** The word "redirect" in the base address keeps the form's page from counting as a return to our site. */
export const pageOf = (redirect: PaymentRedirect): WebPage =>
  redirect.redirectType === 'url'
    ? { uri: redirect.url }
    : { html: redirect.customFormHtml || formPage(redirect), baseUrl: `${API_URL}?redirect=${redirect.url}` };

/** Reports each address under which the page offers a file. It is run twice in a page and takes hold once. */
export const FILE_INTERCEPTION_SCRIPT = `(function () {
  if (window.reportsFiles) return;
  window.reportsFiles = true;
  function report(url, source) {
    if (typeof url !== 'string' || !url) return;
    try {
      window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'SAVE_FILE_URL', payload: { url: url, source: source } }));
    } catch (error) {}
  }
  function reportResult(owner, name, source) {
    var make = owner[name];
    owner[name] = function () {
      var url = make.apply(this, arguments);
      report(url, source);
      return url;
    };
  }
  var open = window.open;
  window.open = function (url) {
    report(url, 'window.open');
    return open ? open.apply(window, arguments) : null;
  };
  reportResult(URL, 'createObjectURL', 'URL.createObjectURL');
  reportResult(HTMLCanvasElement.prototype, 'toDataURL', 'canvas.toDataURL');
  document.addEventListener('click', function (event) {
    var link = event.target.closest && event.target.closest('a');
    if (!link) return;
    report(link.href, 'anchor-click');
    if (/^(blob|data):/.test(link.href)) event.preventDefault();
  }, true);
})(); true;`;

/**
 * Android tells the address that a new window should show, but not a form that is posted into it. Such a form is
 * sent from the page itself instead. One that aims at a frame, as a bank's card check does, is left alone.
 */
export const SAME_WINDOW_FORMS_SCRIPT = `(function () {
  if (window.keepsForms) return;
  window.keepsForms = true;
  function holdsFrame(view, name) {
    try {
      if (view[name] && view[name].window === view[name]) return true;
    } catch (error) {}
    for (var index = 0; index < view.length; index++) if (holdsFrame(view[index], name)) return true;
    return false;
  }
  function keep(form, button) {
    var base = document.querySelector('base[target]');
    var ofButton = button && button.getAttribute('formtarget');
    var name = ofButton || form.getAttribute('target') || (base && base.target);
    if (!name || /^_(self|parent|top)$/i.test(name) || holdsFrame(window, name)) return;
    var frames = form.getRootNode().querySelectorAll('iframe');
    for (var index = 0; index < frames.length; index++) if (frames[index].name === name) return;
    if (ofButton) button.setAttribute('formtarget', '_self');
    else form.setAttribute('target', '_self');
  }
  var submit = HTMLFormElement.prototype.submit;
  HTMLFormElement.prototype.submit = function () {
    keep(this);
    return submit.call(this);
  };
  window.addEventListener('submit', function (event) { keep(event.target, event.submitter); });
})(); true;`;

/** A blob can be read only inside the page that made it. */
export const buildBlobDownloadScript = (url: string) => `(function (url) {
  fetch(url).then(function (answer) { return answer.blob(); }).then(function (blob) {
    var reader = new FileReader();
    reader.onload = function () {
      var data = reader.result.slice(reader.result.indexOf(',') + 1);
      window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'SAVE_FILE', payload: { data: data, mimeType: blob.type, downloadUrl: url } }));
    };
    reader.readAsDataURL(blob);
  }).catch(function () {});
})(${JSON.stringify(url)}); true;`;

export const buildGoToScript = (url: string) => `location.assign(${JSON.stringify(url)}); true;`;
