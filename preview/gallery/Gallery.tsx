import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { ThemeProvider } from '@shopify/restyle';
import { QueryClientProvider } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { queryClient } from '@/core/http/queryClient';
import { GlobalStorageInstance } from '@/core/storage/globalStorage';
import { isRTL } from '@/i18n';
import { direction } from '@/platform/direction';
import { fonts } from '@/platform/fonts';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/kit/Text';
import { toastConfig } from '@/ui/kit/Toast';
import { darkTheme, lightTheme } from '@/ui/theme';
import { sections } from './sections';

fonts.register();

/** The app sets its direction only when it starts, so a change of direction reloads the page. */
const turnRound = () => {
  GlobalStorageInstance.set('language', isRTL ? 'en' : 'ar');
  location.reload();
};

/**
 * Shows the components of the kit in their states, except for frames and for lists that load their own data. The hash
 * of the address selects a single section, as in `/gallery#Icons`.
 */
export function Gallery() {
  const [isDark, setIsDark] = useState(location.search.includes('dark'));
  const wanted = decodeURIComponent(location.hash.slice(1));
  const shown = sections.filter(({ title }) => !wanted || title === wanted);

  return (
    <direction.Root rightToLeft={isRTL}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <KeyboardProvider>
          <ThemeProvider theme={isDark ? darkTheme : lightTheme}>
            <QueryClientProvider client={queryClient}>
              <SafeAreaProvider>
                <NavigationContainer>
                  <BottomSheetModalProvider>
                    <Box flex={1} backgroundColor="bgPrimary">
                      <Box flexDirection="row" gap="s8" padding="s8" backgroundColor="surfacePrimary">
                        <Button variant="primary" size="sm" onPress={() => setIsDark(!isDark)}>
                          {isDark ? 'Light' : 'Dark'}
                        </Button>
                        <Button variant="primary" size="sm" onPress={turnRound}>
                          {isRTL ? 'Left to right' : 'Right to left'}
                        </Button>
                      </Box>
                      <ScrollView>
                        {shown.map(({ title, Content }) => (
                          <Box key={title} padding="s16" gap="s16">
                            <Text variant="primary20-600">{title}</Text>
                            <Content />
                          </Box>
                        ))}
                      </ScrollView>
                    </Box>
                  </BottomSheetModalProvider>
                </NavigationContainer>
              </SafeAreaProvider>
            </QueryClientProvider>
          </ThemeProvider>
        </KeyboardProvider>
      </GestureHandlerRootView>
      <Toast config={toastConfig} />
    </direction.Root>
  );
}
