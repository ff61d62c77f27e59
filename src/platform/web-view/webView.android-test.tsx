import { act, render, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import { webView } from '.';

const mockGoBack = jest.fn();
const mockRunInFrames = jest.fn(async () => {});
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({ runInFrames: (...given: []) => mockRunInFrames(...given) }),
}));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-webview', () => ({
  WebView: ({ ref }: { ref: { current: unknown } }) => {
    ref.current = { goBack: mockGoBack };
    return null;
  },
}));

const STORE = 'https://store.example/app';

// The events that Android reports for a refused URL, in its order.
it.each([
  ['in time', 'ipn://pay', ['asks', 'ends'], 0],
  ['in time during a redirect', STORE, ['asks', 'ends'], 0],
  ['too late and fails to load', STORE, ['asks', 'ends', 'fails', 'enters'], 1],
  ['too late and loads', STORE, ['asks', 'enters', 'ends'], 1],
  ['after a form was posted to it', STORE, ['enters', 'ends'], 1],
] as const)('an address that is refused %s leaves the page unchanged', (_, url, events, stepsBack) => {
  mockGoBack.mockClear();
  const heard = { shouldLoad: jest.fn(() => false), onAddress: jest.fn(), onError: jest.fn() };
  render(<webView.View page={{ uri: 'https://psp.example' }} {...heard} />);
  const library = screen.UNSAFE_getByType(WebView).props;
  const event = { nativeEvent: { url, loading: true }, preventDefault: jest.fn() };
  const report = {
    asks: () => library.onShouldStartLoadWithRequest(event.nativeEvent),
    enters: () => [library.onLoadStart(event), library.onNavigationStateChange(event.nativeEvent)],
    ends: () => library.onNavigationStateChange(event.nativeEvent),
    fails: () => library.onError(event),
  };
  for (const name of events) act(() => void report[name]());

  expect(mockGoBack).toHaveBeenCalledTimes(stepsBack);
  expect(Object.values(heard).map(({ mock }) => mock.calls.length)).toEqual([1, 0, 0]);
  expect(event.preventDefault).toHaveBeenCalledTimes(events.filter((name) => name === 'fails').length);
});

it.each([
  ['a page', ['https://psp.example/terms'], 0],
  ['a file', [], 1],
  ['another app, after a late refusal', [STORE], 1],
])(
  'runs its script, and reports a blank view only if the address has led to no page: %s',
  (_, entered, timesBlank) => {
    mockRunInFrames.mockClear();
    const onBlank = jest.fn();
    render(
      <webView.View
        page={{ uri: 'https://psp.example/go' }}
        scriptInFrames="work()"
        shouldLoad={(url) => url !== STORE}
        onBlank={onBlank}
      />,
    );
    const library = screen.UNSAFE_getByType(WebView).props;
    const reach = (progress: number) => library.onLoadProgress({ nativeEvent: { progress, target: 7 } });
    reach(0.1);
    for (const url of entered) library.onLoadStart({ nativeEvent: { url } });
    reach(1);
    expect(onBlank).toHaveBeenCalledTimes(timesBlank);
    expect(mockRunInFrames.mock.calls).toEqual([[7, 'work()']]);
  },
);

describe('a page whose process Android ends', () => {
  const CHECKOUT = 'https://psp.example/order/7';
  let time = 0;
  beforeEach(() => jest.spyOn(Date, 'now').mockImplementation(() => time));
  afterEach(() => jest.restoreAllMocks());

  const library = () => screen.UNSAFE_getByType(WebView).props;
  const follow = (url: string) => library().onShouldStartLoadWithRequest({ url });
  const enter = (url: string) => library().onLoadStart({ nativeEvent: { url } });
  const lose = (afterMs: number) => {
    time += afterMs;
    act(() => library().onRenderProcessGone({ nativeEvent: { didCrash: false } }));
  };

  it('loads again from its last link, and from its start if there was none', () => {
    const page = { html: '<form method="post">', baseUrl: 'https://backend.example' };
    const view = <webView.View page={page} shouldLoad={() => true} />;
    render(view);
    enter('https://psp.example/start');
    lose(0);
    expect(library().source).toEqual(page);

    follow(CHECKOUT);
    enter(CHECKOUT);
    enter('https://psp.example/order/7/pay');
    const first = screen.UNSAFE_getByType(WebView);
    lose(60_000);
    expect(library().source).toEqual({ uri: CHECKOUT });
    expect(screen.UNSAFE_getByType(WebView)).not.toBe(first);

    // A later link must not make the new view load anything again.
    follow('https://psp.example/help');
    enter('https://psp.example/help');
    screen.rerender(view);
    expect(library().source).toEqual({ uri: CHECKOUT });
  });

  it('is given up only if it is lost again and again', () => {
    const onError = jest.fn();
    render(<webView.View page={{ uri: CHECKOUT }} onError={onError} />);
    for (const wait of [0, 20_000, 20_000, 20_000, 1000]) lose(wait);
    expect(onError).not.toHaveBeenCalled();
    lose(1000);
    expect(onError).toHaveBeenCalledTimes(1);
  });
});

it('passes on files that exist only in the page, apart from its messages', () => {
  const heard = { onDownload: jest.fn(), onMessage: jest.fn() };
  render(<webView.View page={{ uri: 'https://psp.example' }} {...heard} />);
  for (const data of ['blob:https://psp.example/1', 'paid'])
    screen.UNSAFE_getByType(WebView).props.onMessage({ nativeEvent: { data } });
  expect([heard.onDownload.mock.calls, heard.onMessage.mock.calls]).toEqual([
    [['blob:https://psp.example/1']],
    [['paid']],
  ]);
});
