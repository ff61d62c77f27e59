import { env } from '@/core/env';
import { isForAnotherApp, isReturn, staysInPage } from './addresses';
import { pageOf } from './pageContent';
import { buildBlobDownloadScript, SAME_WINDOW_FORMS_SCRIPT } from './pageScripts';

Object.assign(env, { SUPPORT_HOST: 'help.broker.example' });

function fateOf(address: string) {
  if (isForAnotherApp(address)) return 'opens another app';
  if (!staysInPage(address)) return 'is refused';
  return isReturn(address, 'my.broker.example') ? 'returns to the app' : 'stays in the page';
}

test.each([
  ['ipn://S/name', 'opens another app'],
  ['https://play.google.com/store/apps', 'opens another app'],
  ['https://psp.example/?to=ipn://x&store=play.google.com', 'stays in the page'],
  ['https://play.google.com.evil.example/', 'stays in the page'],
  ['https://play.google.com@evil.example/', 'stays in the page'],
  ['upi://pay?pa=broker@bank', 'opens another app'],
  ['tel:*737%23', 'opens another app'],
  ['intent://pay?a=1#top#Intent;package=com.momo;scheme=momo;end', 'opens another app'],
  ['intent:momo://pay#Intent;end', 'opens another app'],
  ['intent://play.google.com/store/apps#Intent;scheme=https;end', 'opens another app'],
  ['intent://play.google.com/#Intent;end', 'is refused'],
  ['intent:#Intent;component=com.bank/.Transfer;end', 'is refused'],
  ['intent://payments/deposit/x#Intent;scheme=%42rimora;end', 'is refused'],
  ['intent:file:///data/app#Intent;end', 'is refused'],
  ['brimora://payments/deposit/x', 'is refused'],
  ['com.brimora.app://payments/deposit/x', 'is refused'],
  ['content://com.brimora.app/files', 'is refused'],
  ['javascript:pay()', 'is refused'],
  ['https://my.broker.example/history', 'returns to the app'],
  ['https://EU.my.broker.example/', 'returns to the app'],
  ['https://dummy.broker.example/', 'stays in the page'],
  ['https://psp.example/?back=https://my.broker.example', 'stays in the page'],
  ['https://my.broker.example/?redirect=1', 'stays in the page'],
  ['https://my.broker.example/payment-processing/more', 'stays in the page'],
  ['https://help.broker.example/redirect', 'returns to the app'],
])('%s %s', (address, fate) => expect(fateOf(address)).toBe(fate));

test('a form posts its fields in order, with all special characters', () => {
  const params = { b: `"'><script>x()</script>&amp;`, 'a"': 1.5, lines: 'one\r\ntwo' };
  const page = pageOf({ url: 'https://psp.example/?a=1&b="2"', params });
  const form = new DOMParser().parseFromString('html' in page ? page.html : '', 'text/html').forms[0];
  expect([form?.method, form?.getAttribute('action')]).toEqual(['post', 'https://psp.example/?a=1&b="2"']);
  expect([...new FormData(form)]).toEqual(
    Object.entries(params).map(([name, value]) => [name, String(value)]),
  );
});

test('an address cannot break out of the script that fetches it', () => {
  const address = `blob:x'"); stolen(); ("\\`;
  const fetch = jest.fn(() => new Promise(() => {}));
  new Function('fetch', buildBlobDownloadScript(address))(fetch);
  expect(fetch.mock.calls).toEqual([[address]]);
});

describe('the script that keeps forms in the page', () => {
  const targets: (string | null)[] = [];
  beforeAll(() => {
    HTMLFormElement.prototype.submit = function () {
      targets.push(this.getAttribute('target'));
    };
    new Function(SAME_WINDOW_FORMS_SCRIPT)();
  });

  test.each([
    ['<form target="_blank"><input name="target"></form>', '_self'],
    ['<form target="popup"></form>', '_self'],
    ['<base target="_blank"><form></form>', '_self'],
    ['<form target="check"></form><iframe name="check"></iframe>', 'check'],
    ['<form target="_top"></form>', '_top'],
  ])('submits %s to %s', (html, target) => {
    document.body.innerHTML = html;
    document.forms[0]?.submit();
    expect(targets.splice(0)).toEqual([target]);
  });

  test('redirects a button that would submit to a new window', () => {
    document.body.innerHTML = '<form><button formtarget="_blank"></button></form>';
    const button = document.querySelector('button');
    button?.form?.dispatchEvent(Object.assign(new Event('submit', { bubbles: true }), { submitter: button }));
    expect(button?.getAttribute('formtarget')).toBe('_self');
  });
});
