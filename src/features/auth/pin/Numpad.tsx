import { useWindowDimensions, type ViewStyle } from 'react-native';
import { useBiometrics } from '@/core/hooks';
import { useAuth } from '@/core/stores/auth';
import { useSettings } from '@/core/stores/settings';
import { useTranslation } from '@/i18n';
import { Box, ButtonIcon, Pressable, Text, triggerHapticFeedback } from '@/ui/kit';

/** Smaller keys would be hard to press. */
const SMALLEST_KEY = 48;

const DIGITS = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
];

interface NumpadProps {
  onChangePin: (digit: string) => void;
  onClearPin: () => void;
  /** Without this callback the keypad has no key for biometrics. */
  onBiometricPress?: () => void;
}

export function Numpad({ onChangePin, onClearPin, onBiometricPress }: NumpadProps) {
  const { t } = useTranslation('pin');
  const { width, height } = useWindowDimensions();
  // In a wide or short window, keys of the usual width would leave no room above the keypad.
  const size = Math.max(Math.min(width * (75 / 393), height * 0.113), SMALLEST_KEY);
  /** The style of every cell of the keypad, including the empty one. */
  const look: ViewStyle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  };
  const press = (digit: string) => {
    onChangePin(digit);
    triggerHapticFeedback('impactMedium');
  };
  const row = { flexDirection: 'row', style: { gap: size * 0.4 } } as const;

  return (
    <Box alignItems="center" style={{ gap: height * (30 / 852) }}>
      {DIGITS.map((digits) => (
        <Box key={digits[0]} {...row}>
          {digits.map((digit) => (
            <NumpadButton key={digit} num={digit} look={look} onPress={press} />
          ))}
        </Box>
      ))}
      <Box {...row}>
        {onBiometricPress ? <BiometryButton look={look} onPress={onBiometricPress} /> : <Box style={look} />}
        <NumpadButton num="0" look={look} onPress={press} />
        <ButtonIcon
          iconName="NumpadClear"
          style={look}
          justifyContent="center"
          accessibilityLabel={t('common:delete')}
          onPress={onClearPin}
        />
      </Box>
    </Box>
  );
}

interface NumpadButtonProps {
  num: string;
  look: ViewStyle;
  onPress: (num: string) => void;
}

function NumpadButton({ num, look, onPress }: NumpadButtonProps) {
  return (
    <Pressable style={look} backgroundColor="bgSecondary" onPress={() => onPress(num)}>
      <Text variant="primary24-400">{num}</Text>
    </Pressable>
  );
}

function BiometryButton({ look, onPress }: { look: ViewStyle; onPress: () => void }) {
  const { t } = useTranslation('pin');
  const { biometricType } = useBiometrics();
  const hasPin = useAuth(({ pin }) => Boolean(pin));
  const signInWithBiometry = useSettings.use.signInWithBiometry();

  if (!biometricType || !hasPin || !signInWithBiometry) return <Box style={look} />;
  return (
    <ButtonIcon
      iconName={biometricType === 'FaceID' ? 'FaceId' : 'Fingerprint'}
      style={look}
      accessibilityLabel={t('use_biometrics_title')}
      onPress={onPress}
    />
  );
}
