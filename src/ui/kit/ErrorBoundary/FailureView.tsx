import { Pressable, StyleSheet, Text, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS, FONT_FAMILIES } from '@/ui/theme';

interface FailureViewProps {
  title?: string;
  text?: string;
  button?: string;
  /** Without it, there is no button. */
  onPress?(): void;
}

/** Rendered outside all providers, so it only uses React Native's own components. */
export function FailureView({
  title = translate('common:commonToastsErrors.errorTitle'),
  text = translate('common:commonToastsErrors.defaultErrorText'),
  button = translate('kyc:sumsub.errorRetry'),
  onPress,
}: FailureViewProps) {
  return (
    <View style={styles.screen}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
      {onPress && (
        <Pressable accessibilityRole="button" style={styles.button} onPress={onPress}>
          <Text style={styles.buttonText}>{button}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: COLORS.white,
  },
  title: { fontFamily: FONT_FAMILIES.primary, fontSize: 21, fontWeight: '600', color: COLORS.primaryText },
  text: {
    marginTop: 8,
    fontFamily: FONT_FAMILIES.secondary,
    fontSize: 15,
    color: COLORS.grayTitles,
    textAlign: 'center',
  },
  button: {
    marginTop: 24,
    paddingHorizontal: 60,
    paddingVertical: 15,
    borderRadius: 12,
    backgroundColor: COLORS.primaryText,
  },
  buttonText: { fontFamily: FONT_FAMILIES.secondary, fontSize: 16, fontWeight: '500', color: COLORS.white },
});
