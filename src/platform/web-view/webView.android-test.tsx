import { act, render, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import { webView } from '.';

const mockGoBack = jest.fn();
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-webview', () => ({
  WebView: ({ ref }: { ref: { current: unknown } }) => {
    ref.current = { goBack: mockGoBack };
    return null;
  },
}));

const STORE = 'https://store.example/app';

// What Android reports, in its order, of an address that is refused.
it.each([
  ['in time', 'ipn://pay', ['asks', 'ends'], 0],
  ['in time, amid a redirect', STORE, ['asks', 'ends'], 0],
  ['too late, and it fails', 'ipn://pay', ['asks', 'ends', 'fails', 'enters'], 1],
  ['too late, and it loads', STORE, ['asks', 'enters', 'ends'], 1],
  ['after a form was posted to it', STORE, ['enters', 'ends'], 1],
] as const)('an address refused %s leaves the page as it was', (_, url, events, stepsBack) => {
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
