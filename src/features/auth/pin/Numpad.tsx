import type { ViewStyle } from 'react-native';
import { useBiometrics } from '@/core/hooks';
import { useAuth } from '@/core/stores/auth';
import { useSettings } from '@/core/stores/settings';
import { useTranslation } from '@/i18n';
import { Box, ButtonIcon, Pressable, Text, triggerHapticFeedback } from '@/ui/kit';
import { scaleHeightSize, scaleWidthSize } from '@/ui/theme';

const SIZE = scaleWidthSize(75);

/** The style of every cell of the keypad, including the empty one. */
const keyLook: ViewStyle = {
  width: SIZE,
  height: SIZE,
  borderRadius: SIZE / 2,
  alignItems: 'center',
  justifyContent: 'center',
};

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
  const press = (digit: string) => {
    onChangePin(digit);
    triggerHapticFeedback('impactMedium');
  };
  const row = { flexDirection: 'row', style: { gap: scaleWidthSize(30) } } as const;

  return (
    <Box alignItems="center" style={{ gap: scaleHeightSize(30) }}>
      {DIGITS.map((digits) => (
        <Box key={digits[0]} {...row}>
          {digits.map((digit) => (
            <NumpadButton key={digit} num={digit} onPress={press} />
          ))}
        </Box>
      ))}
      <Box {...row}>
        {onBiometricPress ? <BiometryButton onBiometricPress={onBiometricPress} /> : <Box style={keyLook} />}
        <NumpadButton num="0" onPress={press} />
        <ButtonIcon
          iconName="NumpadClear"
          style={keyLook}
          justifyContent="center"
          accessibilityLabel={t('common:delete')}
          onPress={onClearPin}
        />
      </Box>
    </Box>
  );
}

function NumpadButton({ num, onPress }: { num: string; onPress: (num: string) => void }) {
  return (
    <Pressable style={keyLook} backgroundColor="bgSecondary" onPress={() => onPress(num)}>
      <Text variant="primary24-400">{num}</Text>
    </Pressable>
  );
}

function BiometryButton({ onBiometricPress }: { onBiometricPress: () => void }) {
  const { t } = useTranslation('pin');
  const { biometricType } = useBiometrics();
  const hasPin = useAuth(({ pin }) => Boolean(pin));
  const signInWithBiometry = useSettings.use.signInWithBiometry();

  if (!biometricType || !hasPin || !signInWithBiometry) return <Box style={keyLook} />;
  return (
    <ButtonIcon
      iconName={biometricType === 'FaceID' ? 'FaceId' : 'Fingerprint'}
      style={keyLook}
      accessibilityLabel={t('use_biometrics_title')}
      onPress={onBiometricPress}
    />
  );
}
