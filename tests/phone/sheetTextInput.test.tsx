import { BottomSheetModalProvider, BottomSheetView } from '@gorhom/bottom-sheet';
import { ThemeProvider } from '@shopify/restyle';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef, type Ref, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SheetTextInput } from '@/platform/sheet-text-input';
import { type BottomSheetRef, Sheet } from '@/ui/kit/BottomSheetCustom/Sheet';
import { Input } from '@/ui/kit/Input';
import { OTPField } from '@/ui/kit/OTPField';
import { lightTheme } from '@/ui/theme';

jest.setTimeout(120_000);

// Jest's preset of React Native replaces the text input, but this test is about what it sends to the native side.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () =>
  jest.requireActual('react-native/Libraries/Components/TextInput/TextInput'),
);
// biome-ignore lint/suspicious/noReactNativeDeepImports: React Native does not export the commands of its views
const { Commands } = require('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent');

const setText = jest.spyOn(Commands, 'setTextAndSelection').mockImplementation(() => {});
const sentTexts = () => setText.mock.calls.map(([, , text]) => text);
beforeEach(() => setText.mockClear());

function EmailField() {
  const [email, setEmail] = useState('');
  return <Input testID="field" inputMode="email" value={email} onChangeText={setEmail} />;
}

test('the blank that a keyboard adds to an email address disappears from the field too', () => {
  render(
    <ThemeProvider theme={lightTheme}>
      <EmailField />
    </ThemeProvider>,
  );
  for (const [eventCount, text] of ['ann@x.test', 'ann@x.test '].entries())
    fireEvent(screen.getByTestId('field'), 'change', { nativeEvent: { text, eventCount } });
  expect(sentTexts()).toEqual(['ann@x.test']);
});

test('digits of a code that reach a busy app together all count', () => {
  const onChange = jest.fn();
  render(
    <ThemeProvider theme={lightTheme}>
      <OTPField onChange={onChange} />
    </ThemeProvider>,
  );
  // React Native 0.86 reports them without a render in between, so that the handler is the same for each of them.
  act(() => {
    for (const [eventCount, text] of ['1', '12', '123'].entries())
      fireEvent(screen.getByLabelText(/1\/5/), 'change', { nativeEvent: { text, eventCount } });
  });
  expect(onChange).toHaveBeenLastCalledWith('123__', 'incomplete');
});

function DigitsSheet({ ref }: { ref: Ref<BottomSheetRef> }) {
  const [digits, setDigits] = useState('');
  return (
    <Sheet ref={ref} handleComponent={null}>
      <BottomSheetView>
        <SheetTextInput
          testID="field"
          value={digits}
          onChangeText={(text) => setDigits(text.replace(/\D/g, ''))}
        />
      </BottomSheetView>
    </Sheet>
  );
}

test('a field in a sheet keeps what is typed, except for what its owner refuses', async () => {
  const sheet = createRef<BottomSheetRef>();
  render(
    <GestureHandlerRootView>
      <ThemeProvider theme={lightTheme}>
        <BottomSheetModalProvider>
          <DigitsSheet ref={sheet} />
        </BottomSheetModalProvider>
      </ThemeProvider>
    </GestureHandlerRootView>,
  );
  const size = { nativeEvent: { layout: { height: 800 } } };
  act(() => screen.root.findAll(({ props }) => props.onLayout)[0]?.props.onLayout(size));
  act(() => sheet.current?.present());
  const field = await screen.findByTestId('field', { includeHiddenElements: true }, { timeout: 20_000 });
  const type = (text: string, eventCount: number) =>
    fireEvent(field, 'change', { nativeEvent: { text, eventCount } });

  type('1', 1);
  type('12', 2);
  expect(sentTexts()).toEqual([]);
  type('12a', 3);
  await waitFor(() => expect(sentTexts()).toEqual(['12']));
});
