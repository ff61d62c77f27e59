import { init } from '@sentry/react-native';
import { identityService } from '../identity-service';
import { liveness } from '../liveness';
import { crashReporter } from '.';

const mockReplay = jest.fn();

/** Closes the library's own screen that is open, with this result. */
let mockFinish = (_answer: unknown) => {};
jest.mock('@regulaforensics/react-native-face-api', () => ({
  default: { startLiveness: (_: object, done: typeof mockFinish) => (mockFinish = done) },
  LivenessType: {},
}));
jest.mock('@sumsub/react-native-mobilesdk-module', () => {
  const builder = new Proxy({}, { get: (_, name) => (name === 'launch' ? launch : () => builder) });
  const launch = () => new Promise((resolve) => (mockFinish = resolve));
  return builder;
});

jest.mock('@sentry/react-native', () => ({
  init: jest.fn(),
  wrap: jest.fn(),
  mobileReplayIntegration: (options: object) => options,
  getReplay: () => ({ pause: () => mockReplay('held'), resume: () => mockReplay('goes on') }),
}));

const clean = (text: string) => text.replace('secret', '');

it('removes secrets from breadcrumbs and events', () => {
  crashReporter.start({ dsn: 'https://key@ingest.example/1', clean });
  const options = jest.mocked(init).mock.calls[0]?.[0];
  const crumb = (breadcrumb: object) => options?.beforeBreadcrumb?.(breadcrumb);

  expect(options?.integrations).toEqual([expect.objectContaining({ screenshotStrategy: 'canvas' })]);
  expect(crumb({ category: 'xhr', data: { url: '/api.x?secret', status_code: 200 } })).toEqual({
    category: 'xhr',
    data: { url: '/api.x?', status_code: 200 },
  });
  expect(crumb({ category: 'console', message: 'a secret', data: { arguments: ['secret'] } })).toEqual({
    category: 'console',
    message: 'a ',
  });
  const event = {
    type: undefined,
    exception: { values: [{ value: 'at secret' }] },
    request: { url: '/api.x?secret' },
    extra: { answer: 'secret' },
  };
  expect(JSON.stringify(options?.beforeSend?.(event, {}))).toBe('{"exception":{"values":[{"value":"at "}]}}');

  expect(crumb({ category: 'touch', message: 'Touch event within element: Balance 1 250 USD' })).toBeNull();
  expect(crumb({ category: 'ui.multiClick', message: '7' })).toBeNull();
});

it.each([
  ['selfie', () => liveness.check(), '{}'],
  ['external verification', () => identityService.launch({} as never), {}],
])('pauses the session replay during the %s', async (_, open, answer) => {
  crashReporter.start({ dsn: 'https://key@ingest.example/1', clean });
  const closed = open();
  expect(mockReplay).toHaveBeenLastCalledWith('held');
  mockFinish(answer);
  await closed;
  expect(mockReplay).toHaveBeenLastCalledWith('goes on');
});
