import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { getContrastingBarStyle, useStatusBar } from './useStatusBar';

it.each([
  ['#FFF', 'dark-content'],
  ['#000', 'light-content'],
  ['#111315', 'light-content'],
  ['#00000000', 'dark-content'],
  [' RGBA(0, 0, 0, 0) ', 'dark-content'],
  ['rgb(187,187,187)', 'light-content'],
  ['rgb(188,188,188)', 'dark-content'],
  ['navy', 'dark-content'],
])('puts readable icons on %s', (color, style) => {
  expect(getContrastingBarStyle(color)).toBe(style);
});

function Screen({ background }: { background: string }) {
  useStatusBar({ background });
  return null;
}

it('uses the colours of the topmost screen, and the default colours if no screen sets any', () => {
  const look = () => globalThis.device.statusBar;
  const lower = render(<Screen background="mainBackground" />);
  const upper = render(<Screen background="#000" />);
  expect(look()).toEqual({ background: '#000', barStyle: 'light-content' });
  lower.rerender(<Screen background="#EEE" />);
  expect(look()?.background).toBe('#000');
  upper.unmount();
  expect(look()).toEqual({ background: '#EEE', barStyle: 'dark-content' });
  lower.unmount();
  expect(look()).toEqual({ background: '#FFFFFF', barStyle: 'dark-content' });
});

it('resets the status bar while another screen covers the one that has set it', () => {
  const { Navigator, Screen: Route } = createNativeStackNavigator();
  render(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        <Route name="SplashScreen">{() => <Screen background="#000" />}</Route>
        <Route name="Welcome">{() => null}</Route>
      </Navigator>
    </NavigationContainer>,
  );
  const looks = [() => {}, () => navigationRef.navigate('Welcome'), () => navigationRef.goBack()].map(
    (go) => {
      act(go);
      return globalThis.device.statusBar?.background;
    },
  );
  expect(looks).toEqual(['#000', '#FFFFFF', '#000']);
});
