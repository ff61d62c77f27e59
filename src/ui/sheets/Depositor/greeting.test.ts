import { readGreeting } from './greeting';

const link = (text: string, href: string) => ({
  type: 'text',
  text,
  marks: [{ type: 'link', attrs: { href } }],
});
const item = (...content: object[]) => ({ type: 'listItem', content: [{ type: 'paragraph', content }] });

test('numbers a list, and links only web addresses', () => {
  const list = {
    type: 'orderedList',
    content: [item(link('a', 'https://a.example')), item(link('b', 'tel:1'))],
  };
  const lines = readGreeting(JSON.stringify({ type: 'doc', content: [list] }));
  expect(lines.map(({ marker, spans }) => [marker, spans[0]?.text, spans[0]?.href])).toEqual([
    ['1.', 'a', 'https://a.example'],
    ['2.', 'b', undefined],
  ]);
});

test.each([
  ['{', '<b>plain</b>', '<b>plain</b>'],
  ['{"root":{}}', 'plain', 'plain'],
  ['null', undefined, 'Invalid message'],
])('falls back to the plain text for %s', (formatted, plain, shown) => {
  expect(readGreeting(formatted, plain)[0]?.spans[0]?.text).toBe(shown);
});
