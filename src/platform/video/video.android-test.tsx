import { act, render, screen } from '@testing-library/react-native';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { video } from '.';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('expo-screen-orientation', () => ({
  OrientationLock: { PORTRAIT_UP: 'portrait', LANDSCAPE: 'landscape' },
  lockAsync: jest.fn(async () => {}),
  unlockAsync: async () => {},
}));

it('rotates the phone only during full screen, and back even if the player unmounts', async () => {
  render(<video.Player videoId="aB3_-xYz901" height={200} />);
  const { source, injectedJavaScript, onMessage } = screen.UNSAFE_root.find(
    ({ type }) => String(type) === 'WebView',
  ).props;
  expect(source.html).toContain("videoId: 'aB3_-xYz901'");

  const page = Object.assign(new EventTarget(), { fullscreenElement: false });
  const postMessage = (data: string) => onMessage({ nativeEvent: { data } });
  new Function('document', 'window', injectedJavaScript)(page, { ReactNativeWebView: { postMessage } });
  for (const fullscreenElement of [true, false, true]) {
    await act(async () =>
      Object.assign(page, { fullscreenElement }).dispatchEvent(new Event('fullscreenchange')),
    );
    await act(async () => postMessage('{"type":"stateChange","state":1}'));
  }
  screen.unmount();

  const { LANDSCAPE, PORTRAIT_UP } = OrientationLock;
  expect(jest.mocked(lockAsync).mock.calls.flat()).toEqual([LANDSCAPE, PORTRAIT_UP, LANDSCAPE, PORTRAIT_UP]);
});
