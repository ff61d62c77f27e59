import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { inApp } from '@/ui/inApp';
import { SignUpForm } from './SignUpForm';

const { Navigator, Screen } = createNativeStackNavigator();

const MISSING = 'Country / Region of residence field is required';
const USA = { id: 20, name: 'United States', alfa2: 'US', phoneCode: '1' };

test('who accepts the terms without a country learns that it is missing', async () => {
  let answerCountries = () => {};
  const held = new Promise<void>((resolve) => {
    answerCountries = resolve;
  });
  scriptBackend(async ({ path }) => {
    if (!path.endsWith('guest.country.getSnapshot')) return {};
    await held;
    return { body: { countries: [USA] } };
  });
  render(
    inApp(
      <NavigationContainer>
        <Navigator screenOptions={{ headerShown: false }}>
          <Screen name="SignUp" component={SignUpForm} />
        </Navigator>
      </NavigationContainer>,
    ),
  );
  const [terms] = await screen.findAllByRole('checkbox');
  expect(screen.queryByText(MISSING)).toBeNull();
  if (terms) fireEvent.click(terms);
  await screen.findByText(MISSING);

  // The country of the phone, en-US, is selected as soon as it is known.
  answerCountries();
  await screen.findByRole('button', { name: 'Country / Region of residence, United States' });
  await waitFor(() => expect(screen.queryByText(MISSING)).toBeNull());
});
