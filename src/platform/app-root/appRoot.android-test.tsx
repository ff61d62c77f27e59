import '.';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, TextInput, View } from 'react-native';

// Jest's preset of React Native replaces the text input, but this test is about what it sends to the native side.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () =>
  jest.requireActual('react-native/Libraries/Components/TextInput/TextInput'),
);
// biome-ignore lint/suspicious/noReactNativeDeepImports: React Native does not export the commands of its views
const { Commands } = require('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent');

it('closes the keyboard of a field that disappears, but not that of another field', () => {
  const blur = jest.spyOn(Commands, 'blur').mockImplementation(() => {});
  const fields = (...names: string[]) => (
    <View>
      {names.map((name) => (
        <TextInput key={name} testID={name} />
      ))}
    </View>
  );
  render(fields('amount', 'code'));
  fireEvent(screen.getByTestId('amount'), 'focus');
  screen.rerender(fields('amount'));
  expect(blur).not.toHaveBeenCalled();
  screen.rerender(fields());
  expect(blur).toHaveBeenCalledTimes(1);
});

it('keeps the rows of lists attached', () => {
  render(<FlatList testID="list" data={[]} renderItem={null} />);
  expect(screen.getByTestId('list').props.removeClippedSubviews).toBe(false);
});
