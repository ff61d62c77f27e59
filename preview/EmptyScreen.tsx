// What the start is measured against: the frame that the app stands in, with one word on its one screen.
// It lies in the app's bundle so as to come with the same libraries; the bench takes the app's own code out of it.
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createText, createTheme, ThemeProvider } from '@shopify/restyle';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import axios from 'axios';
import { registerRootComponent } from 'expo';
import { createInstance } from 'i18next';
// biome-ignore lint/style/noRestrictedImports: nothing of the app may be in here
import { initReactI18next, useTranslation } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg from 'react-native-svg';
import Toast from 'react-native-toast-message';
import { create } from 'zustand';

createInstance()
  .use(initReactI18next)
  .init({ lng: 'en', initAsync: false, resources: { en: { translation: { word: 'Login' } } } });
axios.create();

const theme = createTheme({ colors: {}, spacing: {}, textVariants: { defaults: {} } });
const Text = createText<typeof theme>();
const queryClient = new QueryClient();
const useKey = create(() => 'word');
const Stack = createNativeStackNavigator();

function Empty() {
  const { t } = useTranslation();
  return (
    <Animated.View>
      <Svg />
      <Text>{t(useKey())}</Text>
    </Animated.View>
  );
}

registerRootComponent(() => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <KeyboardProvider>
      <ThemeProvider theme={theme}>
        <QueryClientProvider client={queryClient}>
          <SafeAreaProvider>
            <NavigationContainer>
              <BottomSheetModalProvider>
                <Stack.Navigator screenOptions={{ headerShown: false }}>
                  <Stack.Screen name="Empty" component={Empty} />
                </Stack.Navigator>
              </BottomSheetModalProvider>
            </NavigationContainer>
          </SafeAreaProvider>
        </QueryClientProvider>
      </ThemeProvider>
    </KeyboardProvider>
    <Toast />
  </GestureHandlerRootView>
));
