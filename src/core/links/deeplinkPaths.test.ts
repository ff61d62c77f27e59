import { DeeplinkPaths, isDeeplinkPath } from './deeplinkPaths';

test.each([
  ['brimora://contests?from=mail', DeeplinkPaths.contests, true],
  ['brimora://contest/12', DeeplinkPaths.contestDetails, true],
  ['brimora://contest/', DeeplinkPaths.contestDetails, false],
  ['brimora://copytrading-terms', DeeplinkPaths.copytrading, false],
  ['brimora://promotions?next=/voice-messages', DeeplinkPaths.voiceMessages, false],
])('%s matches the path "%s": %s', (url, path, leadsThere) => {
  expect(isDeeplinkPath(url, path)).toBe(leadsThere);
});
