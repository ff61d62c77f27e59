import { parseBracketLinks } from './parseBracketLinks';

const text = (value: string) => ({ type: 'text', text: value });
const link = (title: string, url: string, isInternal = false) => ({ type: 'link', title, url, isInternal });

it.each([
  ['', []],
  ['See [it](https://a.b/c_(d)).', [text('See '), link('it', 'https://a.b/c_(d)'), text('.')]],
  ['[a](/funds)[b](https://b)', [link('a', '/funds', true), link('b', 'https://b')]],
  ['[1] [a](https://a)', [text('[1] '), link('a', 'https://a')]],
  ['[a] (b) [](c) [d]() [e](f g) [h](i', [text('[a] (b) [](c) [d]() [e](f g) [h](i')]],
])('splits %j into texts and links', (body, segments) => {
  expect(parseBracketLinks(body, { internalRoutePattern: /^\// }).segments).toEqual(segments);
});
