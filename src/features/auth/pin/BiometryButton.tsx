import { useBiometrics } from '@/core/hooks';
import { useAuth } from '@/core/stores/auth';
import { useSettings } from '@/core/stores/settings';
import { Box, ButtonIcon } from '@/ui/kit';
import { keyLook } from './keyLook';

export function BiometryButton({ onBiometricPress }: { onBiometricPress: () => void }) {
  const { biometricType } = useBiometrics();
  const hasPin = useAuth(({ pin }) => Boolean(pin));
  const signInWithBiometry = useSettings.use.signInWithBiometry();

  if (!biometricType || !hasPin || !signInWithBiometry) return <Box style={keyLook} />;
  return (
    <ButtonIcon
      iconName={biometricType === 'FaceID' ? 'FaceId' : 'Fingerprint'}
      style={keyLook}
      onPress={onBiometricPress}
    />
  );
}
