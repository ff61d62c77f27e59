import { BottomSheetModalProvider, BottomSheetView } from '@gorhom/bottom-sheet';
import { ThemeProvider } from '@shopify/restyle';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { DeviceEventEmitter, Dimensions, Keyboard, TextInput } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { makeMutable } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { type BottomSheetRef, Sheet } from '@/ui/kit/BottomSheetCustom/Sheet';
import { lightTheme } from '@/ui/theme';

jest.setTimeout(120_000);

const SOON = { timeout: 20_000 };
const SCREEN = Dimensions.get('screen').height;
const BARS = { top: 24, bottom: 48, left: 0, right: 0 };
const CONTENT = 200;
const KEYBOARD = 300;

const layOut = (view: typeof screen.root | undefined, height: number) =>
  act(() => view?.props.onLayout({ nativeEvent: { layout: { height } } }));

function drawSheet() {
  const sheet = createRef<BottomSheetRef>();
  const position = makeMutable(0);
  const onDismiss = jest.fn();
  const app = (hasOwner: boolean) => (
    <GestureHandlerRootView>
      <ThemeProvider theme={lightTheme}>
        <SafeAreaInsetsContext value={BARS}>
          <BottomSheetModalProvider>
            {hasOwner && (
              <Sheet ref={sheet} handleComponent={null} animatedPosition={position} onDismiss={onDismiss}>
                <BottomSheetView testID="content">
                  <TextInput />
                </BottomSheetView>
              </Sheet>
            )}
          </BottomSheetModalProvider>
        </SafeAreaInsetsContext>
      </ThemeProvider>
    </GestureHandlerRootView>
  );
  render(app(true));
  layOut(screen.root.findAll(({ props }) => props.onLayout)[0], SCREEN);
  return {
    onDismiss,
    removeOwner: () => screen.rerender(app(false)),
    present: () => act(() => sheet.current?.present()),
    dismiss: () => act(() => sheet.current?.dismiss()),
    /** Reports the height of the content, which the sheet needs before it moves. */
    measure: async () => layOut(await screen.findByTestId('content', {}, SOON), CONTENT),
    /** Waits until the lower edge of the content is this far above that of the screen. */
    standsAbove: (height: number) =>
      waitFor(() => expect(SCREEN - position.get() - CONTENT).toBe(height), SOON),
  };
}

test('closes the keyboard when it opens, and stays above the navigation bar and the keyboard', async () => {
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  const sheet = drawSheet();
  sheet.present();
  expect(closeKeyboard).toHaveBeenCalled();
  await sheet.measure();
  await sheet.standsAbove(BARS.bottom);

  // Android reports the height of the keyboard without the navigation bar.
  const endCoordinates = { height: KEYBOARD - BARS.bottom, screenY: SCREEN - KEYBOARD };
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
  await sheet.standsAbove(KEYBOARD);
  act(() => DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates: { height: 0, screenY: SCREEN } }));
  await sheet.standsAbove(BARS.bottom);
});

test('closes with the back button before it has moved, and can be opened again while it is closing', async () => {
  const sheet = drawSheet();
  sheet.present();
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await sheet.measure();
  await waitFor(() => expect(sheet.onDismiss).toHaveBeenCalledTimes(1), SOON);

  sheet.dismiss();
  sheet.present();
  await sheet.measure();
  await sheet.standsAbove(BARS.bottom);

  sheet.dismiss();
  sheet.present();
  await waitFor(() => expect(sheet.onDismiss).toHaveBeenCalledTimes(2), SOON);
  await sheet.measure();
  await sheet.standsAbove(BARS.bottom);
});

test('is unmounted with its owner even if it has not moved yet', async () => {
  const sheet = drawSheet();
  sheet.present();
  await screen.findByTestId('content', {}, SOON);
  sheet.removeOwner();
  await waitFor(() => expect(screen.queryByTestId('content')).toBeNull(), SOON);
});
