import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import type { ProfileUpdate, UserInfo } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { clearUserInfo, setUser } from '@/core/stores/userInfo';
import { inApp } from '@/ui/inApp';
import { PersonalDetailsScreen } from './PersonalDetailsScreen';

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));

const { Navigator, Screen } = createNativeStackNavigator();
const open = () =>
  render(
    inApp(
      <NavigationContainer>
        <Navigator screenOptions={{ headerShown: false }}>
          <Screen name="PersonalDetails" component={PersonalDetailsScreen} />
        </Navigator>
      </NavigationContainer>,
    ),
  );

const user = {
  firstName: 'Ann',
  lastName: 'Lee',
  phone: '+447400111111',
  countryId: 1,
  confirmation: { profile: false, phone: false, email: false },
} as UserInfo;

const shows = (label: string, value: string) =>
  waitFor(() => expect(screen.getByLabelText<HTMLInputElement>(label).value).toBe(value));
const enter = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const goOn = async () => {
  const next = await screen.findByText('Next');
  await waitFor(() => expect(next.closest('[aria-disabled="true"]')).toBeNull());
  fireEvent.click(next);
};

const RECORD = 'user.confirmation.profile.getSingle';

afterEach(() => {
  clearUserInfo();
  queryClient.clear();
});

/**
 * Stores the user and replaces the backend, which stores the name. Returns its answers and the names that were sent to it.
 * With `confirmsLater`, it does not return the stored name.
 */
function prepare({ confirmsLater = false } = {}) {
  setUser(user);
  const sent: string[] = [];
  const answers: Record<string, unknown> = {
    'def.user.user.getCurrentUserInfo': user,
    'guest.country.getSnapshot': {
      countries: [{ id: 1, name: 'United Kingdom', alfa2: 'GB', phoneCode: '44' }],
    },
    'user.confirmation.phone.isVerificationRequired': true,
    'user.confirmation.phone.generatePin': { id: 1, secret: 's' },
  };
  scriptBackend(({ path, body }) => {
    if (path.endsWith('profile.update')) {
      const { localName } = body as ProfileUpdate;
      sent.push(localName);
      if (!confirmsLater) answers[RECORD] = { localName: localName.trim() };
    }
    const answer = answers[path.replace('/api.', '')];
    return answer === 'refused' ? { status: 400 } : { body: answer };
  });
  return { answers, sent };
}

test('who goes back, or leaves and returns, finds the name and the number that they have entered', async () => {
  prepare();
  const first = open();
  await shows('Full Name', 'Ann Lee');
  enter('Full Name', 'Anna Leigh');
  await goOn();
  await shows('Phone Number', '7400111111');
  enter('Phone Number', '7400222222');
  await goOn();
  await screen.findByText(/7400 222222/);
  fireEvent.click(screen.getByLabelText('Back'));
  await shows('Full Name', 'Anna Leigh');

  first.unmount();
  open();
  await shows('Full Name', 'Anna Leigh');
  await goOn();
  await shows('Phone Number', '7400222222');
});

test('an invalid number shows its message when the field is left, but not after a change of the country', async () => {
  const { answers } = prepare();
  answers['guest.country.getSnapshot'] = {
    countries: [
      { id: 1, name: 'United Kingdom', alfa2: 'GB', phoneCode: '44' },
      { id: 2, name: 'Kenya', alfa2: 'KE', phoneCode: '254' },
    ],
  };
  open();
  await shows('Full Name', 'Ann Lee');
  await goOn();
  await shows('Phone Number', '7400111111');
  const field = screen.getByLabelText('Phone Number');
  const message = () => screen.queryByText('Phone number is invalid.');
  fireEvent.focus(field);
  enter('Phone Number', '7400');
  expect(message()).toBeNull();
  fireEvent.blur(field);
  expect(message()).not.toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'GB +44' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Kenya 254' }));
  expect(message()).toBeNull();
});

test('a closed keyboard lets an incomplete name and number show their messages, although the field keeps the focus', async () => {
  // react-native-web has no keyboard.
  jest
    .spyOn(Keyboard, 'addListener')
    .mockImplementation((event, listener) => DeviceEventEmitter.addListener(event, listener));
  const type = (label: string, value: string) => {
    fireEvent.focus(screen.getByLabelText(label));
    act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
    enter(label, value);
  };
  const closeKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidHide'));
  prepare();
  open();
  await shows('Full Name', 'Ann Lee');
  type('Full Name', 'Anna');
  closeKeyboard();
  await screen.findByText('Please enter your first and last name');
  type('Full Name', 'Anna Leigh');
  await waitFor(() => expect(screen.queryByText('Please enter your first and last name')).toBeNull());
  await goOn();
  await shows('Phone Number', '7400111111');
  type('Phone Number', '7400');
  expect(screen.queryByText('Phone number is invalid.')).toBeNull();
  closeKeyboard();
  await screen.findByText('Phone number is invalid.');
});

test('only a name that was typed here replaces one that was corrected on the web', async () => {
  const { answers, sent } = prepare();
  open();
  await shows('Full Name', 'Ann Lee');
  const goOnAndBack = async () => {
    await goOn();
    await screen.findByLabelText('Phone Number');
    fireEvent.click(screen.getByLabelText('Back'));
    await shows('Full Name', sent.at(-1)?.trim() ?? '');
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  };

  answers[RECORD] = { localName: 'Web One' };
  await goOnAndBack();
  // Keyboards add a space after a suggested word.
  enter('Full Name', 'Typed Here ');
  await goOnAndBack();
  answers[RECORD] = { localName: 'Web One' };
  await goOnAndBack();
  answers[RECORD] = 'refused';
  await goOnAndBack();
  expect(sent).toEqual(['Web One', 'Typed Here ', 'Web One', 'Web One']);
});

test.each([undefined, 'Old Name'])(
  'a saved name stays while the backend still returns %s, but not for the next user',
  async (localName) => {
    const { answers, sent } = prepare({ confirmsLater: true });
    const first = open();
    await shows('Full Name', 'Ann Lee');
    answers[RECORD] = { localName };
    enter('Full Name', 'Anna Leigh');
    await goOn();
    await screen.findByLabelText('Phone Number');
    fireEvent.click(screen.getByLabelText('Back'));
    await shows('Full Name', 'Anna Leigh');
    await goOn();
    await screen.findByLabelText('Phone Number');
    first.unmount();
    const second = open();
    await shows('Full Name', 'Anna Leigh');
    await goOn();
    await screen.findByLabelText('Phone Number');
    expect(sent).toEqual(['Anna Leigh', 'Anna Leigh', 'Anna Leigh']);

    second.unmount();
    clearUserInfo();
    queryClient.clear();
    open();
    await shows('Full Name', localName ?? 'Ann Lee');
  },
);
