// The screen that `npm run bench` compares the app's start with: the same providers around a single word. This file
// is part of the app's bundle, so it comes with the same libraries. The benchmark removes the app's own modules from
// its copy of the bundle.
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createText, createTheme, ThemeProvider } from '@shopify/restyle';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import axios from 'axios';
import { registerRootComponent } from 'expo';
import { createInstance } from 'i18next';
// biome-ignore lint/style/noRestrictedImports: this screen must not load the app's own modules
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
