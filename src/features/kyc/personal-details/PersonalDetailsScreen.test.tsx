import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ProfileUpdate, UserInfo } from '@/api';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { setUser } from '@/core/stores/userInfo';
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

test('who goes back, or leaves and returns, finds the name and the number that they have entered', async () => {
  setUser(user);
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
      answers['user.confirmation.profile.getSingle'] = { localName: (body as ProfileUpdate).localName };
    }
    return { body: answers[path.replace('/api.', '')] };
  });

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
