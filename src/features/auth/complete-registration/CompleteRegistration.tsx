/*
 * Lays a dimmed cover with a centred card over its parent and hides the tab bar for as long as it
 * is mounted. The card holds the sign-up form in a scroll view that follows the keyboard. There is
 * no close handler here: the cover goes away when the parent stops rendering it.
 */
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BottomTabsParams } from '@/core/navigation/params';
import { useTranslation } from '@/i18n';
import { Box, Text } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { CompleteSignUpForm } from './CompleteSignUpForm';

const GAP = RV(16);

/** Covers the home screen until a user who signed up elsewhere has completed the registration. */
export function CompleteRegistration() {
  const { t } = useTranslation('signUp');
  const { top, bottom } = useSafeAreaInsets();
  // `useNavigation` returns the object of the nearest navigator, and `tabBarStyle` is an option of
  // bottom tabs, so this component has to be rendered directly in a tab screen.
  const navigation = useNavigation<BottomTabNavigationProp<BottomTabsParams>>();

  // A layout effect runs before the screen is painted, so the tab bar does not flash up beside the
  // cover. The cleanup clears the hiding style; without it the bar would stay hidden after the
  // registration.
  useLayoutEffect(() => {
    navigation.setOptions({ tabBarStyle: { display: 'none' } });
    return () => navigation.setOptions({ tabBarStyle: undefined });
  }, [navigation]);

  return (
    <Box
      style={[StyleSheet.absoluteFill, { paddingTop: top + GAP, paddingBottom: bottom + GAP }]}
      zIndex={1000}
      justifyContent="center"
      paddingHorizontal="s16"
      backgroundColor="overlayBackground"
    >
      <Box backgroundColor="bgPrimary" borderRadius={16} overflow="hidden" flexShrink={1}>
        <KeyboardAwareScrollView
          bottomOffset={RV(20)}
          bounces={false}
          keyboardShouldPersistTaps="handled"
          style={styles.scroll}
          contentContainerStyle={styles.content}
        >
          <Text variant="primary22-700" textAlign="center" accessibilityRole="header">
            {t('completeRegistration.title')}
          </Text>
          <Text variant="secondary15-400" textAlign="center" marginTop="s8" marginBottom="s20">
            {t('completeRegistration.subtitle')}
          </Text>
          <CompleteSignUpForm />
        </KeyboardAwareScrollView>
      </Box>
    </Box>
  );
}

/**
 * `flexGrow: 0` stops the scroll view from filling the height, so a short form gets a short card.
 * A form that is too tall shrinks the card to the space left and scrolls.
 */
const styles = StyleSheet.create({ scroll: { flexGrow: 0 }, content: { padding: GAP } });
