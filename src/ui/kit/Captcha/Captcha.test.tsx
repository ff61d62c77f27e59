import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { navigationRef } from '@/core/navigation/navigationRef';
import { inApp } from '@/ui/inApp';
import { Captcha, type CaptchaProps } from './Captcha';

let asked = 0;
const onEnterCaptcha = jest.fn();
const onReloadCaptcha = jest.fn();

const { Navigator, Screen } = createNativeStackNavigator();

const captcha = (props: Partial<CaptchaProps> = {}, key = '') =>
  inApp(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        <Screen name="Form">
          {() => (
            <Captcha
              key={key}
              email=""
              onEnterCaptcha={onEnterCaptcha}
              onReloadCaptcha={onReloadCaptcha}
              {...props}
            />
          )}
        </Screen>
        <Screen name="Terms">{() => null}</Screen>
      </Navigator>
    </NavigationContainer>,
  );

const type = async (code: string) => {
  await waitFor(() => expect(screen.getByRole('textbox').hasAttribute('readonly')).toBe(false));
  fireEvent.change(screen.getByRole('textbox'), { target: { value: code } });
  return onEnterCaptcha.mock.lastCall?.[0];
};

beforeEach(() => {
  asked = 0;
  jest.clearAllMocks();
  scriptBackend(() => {
    asked += 1;
    return { body: { id: `captcha ${asked}`, imageBase64: '' } };
  });
});

test('returns the code with the id of the captcha on screen, and a new field requests its own captcha', async () => {
  const first = render(captcha({}, 'a@b.c'));
  expect(await type('123')).toEqual({ code: '123', id: 'captcha 1', filled: false });
  expect(await type('1234')).toEqual({ code: '1234', id: 'captcha 1', filled: true });

  // The old field is unmounted and the new one is mounted in the same render.
  first.rerender(captcha({}, 'd@e.f'));
  expect(await type('5678')).toEqual({ code: '5678', id: 'captcha 2', filled: true });
});

test('accepts no digits until a picture has loaded, and offers a retry after a failure', async () => {
  let answer = (_: { body: object }) => {};
  const requests = scriptBackend(() =>
    requests.length === 1 ? { status: 400 } : new Promise((resolve) => (answer = resolve)),
  );
  render(captcha());
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(screen.getByRole('textbox').hasAttribute('readonly')).toBe(true);
  fireEvent.click(screen.getByRole('button'));
  // The retry can be repeated while the backend does not respond.
  await screen.findByRole('progressbar');
  screen.getByText('Retry');
  answer({ body: { id: 'captcha 2', imageBase64: '' } });
  expect(await type('1234')).toMatchObject({ id: 'captcha 2' });
});

test('requests one new captcha when `refreshCount` increases', async () => {
  const { rerender } = render(captcha({ refreshCount: 3 }));
  await type('1');
  expect([asked, onReloadCaptcha.mock.calls.length]).toEqual([1, 0]);
  for (const refreshCount of [4, 4, 2]) rerender(captcha({ refreshCount }));
  await act(() => new Promise((answered) => setTimeout(answered, 50)));
  expect(await type('12')).toMatchObject({ id: 'captcha 2' });
  expect([asked, onReloadCaptcha.mock.calls.length]).toEqual([2, 1]);
});

test('requests a new captcha when the user returns from another screen', async () => {
  render(captcha());
  expect(await type('1234')).toMatchObject({ id: 'captcha 1' });
  act(() => navigationRef.dispatch(StackActions.push('Terms')));
  expect(asked).toBe(1);
  act(() => navigationRef.goBack());
  await waitFor(() => expect(asked).toBe(2));
  expect(onReloadCaptcha).toHaveBeenCalledTimes(1);
});
