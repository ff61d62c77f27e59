it.each([
  ['https://a.example/Terms.PDF', 'https://viewer.example/?url=https%3A%2F%2Fa.example%2FTerms.PDF'],
  [
    'https://a.example/terms.pdf?v=2',
    'https://viewer.example/?url=https%3A%2F%2Fa.example%2Fterms.pdf%3Fv%3D2',
  ],
  ['https://a.example/terms.pdf#page2', 'https://a.example/terms.pdf#page2'],
  ['https://a.example/?token=theirs', 'https://a.example/?token=theirs'],
  // Neither the document viewer nor the browser may get the session token.
  [
    'https://backend.example/a.pdf?token=secret',
    'https://viewer.example/?url=https%3A%2F%2Fbackend.example%2Fa.pdf',
  ],
  ['https://backend.example/a?token=secret&b=1', 'https://backend.example/a?b=1'],
  ['https://backend.example/a?b=1&token=secret#c', 'https://backend.example/a?b=1#c'],
])('opens %s as %s', async (url, opened) => {
  globalThis.settings = {
    API_URL: 'https://backend.example',
    DOCUMENT_VIEWER_URL: 'https://viewer.example/',
  };
  jest.spyOn(window, 'open').mockImplementation();
  // The settings are read when the modules load.
  const { openInAppBrowser } = require('./openInAppBrowser') as typeof import('./openInAppBrowser');
  await openInAppBrowser(url);
  expect(globalThis.device.opened.at(-1)).toBe(opened);
});
