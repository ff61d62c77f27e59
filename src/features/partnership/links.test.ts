import { blockCode, handOffAddress, modalCode, onOwnDomain } from './links';

it.each([
  ['http://other.example:8080/r/7?ib=A#top', 'https://my.example/r/7?ib=A#top'],
  ['https://other.example?ib=A/B', 'https://my.example?ib=A/B'],
  ['https://other.example#ib=A', 'https://my.example#ib=A'],
  ['https://other.example/?next=http://x.example', 'https://my.example/?next=http://x.example'],
  ['HTTP://other.example/r', 'HTTP://other.example/r'],
  ['other.example/r', 'other.example/r'],
  [undefined, ''],
])("moves the referral link %s to the user's own domain", (link, moved) => {
  expect(onOwnDomain(link, 'my.example')).toBe(moved);
  expect(onOwnDomain(link, undefined)).toBe('');
});

it.each([
  ['my.brimora.example', 'a+b/c=', 'https://my.brimora.example/partnership/summary?token=a%2Bb%2Fc%3D'],
  ['my.brimora.example', '', undefined],
  [undefined, 'token', undefined],
  ['my.brimora.example@other.example', 'token', undefined],
  ['other.example/my.brimora.example', 'token', undefined],
  ['other.example\\.brimora.example', 'token', undefined],
  ['my.brimora.example:8080', 'token', undefined],
])('passes the token only to a plain host name: %s, %s', (domain, token, address) => {
  expect(handOffAddress(domain, token)).toBe(address);
});

const WIDGET = { domain: 'my.example', secret: 'a/b+c', language: 'zh-tw', background: 'no-background' };

it('generates the exact code of both widgets', () => {
  expect(blockCode(WIDGET)).toBe(
    '<iframe src="https://my.example/embed/register/block/a%2Fb%2Bc?lang=zh-tw&background=no-background" width="100%" height="490px" title="Brimora Registration"></iframe>',
  );
  expect(modalCode(WIDGET)).toBe(
    '<script src="https://my.example/embed/scripts/register.js?v=1" data-form-language="zh-tw" data-form-domain="https://my.example/" data-form-script="a%2Fb%2Bc"></script>',
  );
});

it.each([blockCode, modalCode])(
  'escapes values so that they cannot leave their attributes (%p)',
  (codeOf) => {
    const hostile = '" onload="steal()"><img src=x>';
    const page = document.createElement('template');
    page.innerHTML = codeOf({ ...WIDGET, domain: hostile, language: hostile, secret: hostile });
    expect(
      [...page.content.children].map(({ attributes, childNodes }) => [attributes.length, childNodes.length]),
    ).toEqual([[4, 0]]);
  },
);
