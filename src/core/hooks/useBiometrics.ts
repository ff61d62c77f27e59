import { useCallback, useEffect, useState } from 'react';
import { logError } from '@/core/errors/logError';
import { translate } from '@/i18n/translate';
import { biometrics } from '@/platform/biometrics';

export type BiometricType = 'FaceID' | 'TouchID' | 'Biometrics';

type BiometricResult = { success: true } | { success: false; error: string };

const TYPES = { face: 'FaceID', fingerprint: 'TouchID', other: 'Biometrics' } as const;

const DESCRIPTIONS = {
  FaceID: 'common:biometrics.confirm_face_id',
  TouchID: 'common:biometrics.confirm_fingerprint',
  Biometrics: 'common:biometrics.confirm_biometrics',
} as const;

export function useBiometrics() {
  /** `null` until the device has reported its sensor, and if the user cannot confirm with biometrics. */
  const [biometricType, setBiometricType] = useState<BiometricType | null>(null);

  useEffect(() => {
    biometrics.kind().then(
      (kind) => setBiometricType(kind && TYPES[kind]),
      () => setBiometricType(null),
    );
  }, []);

  const promptBiometric = useCallback(async (): Promise<BiometricResult> => {
    if (!biometricType) return { success: false, error: translate('common:biometrics.auth_failed') };
    try {
      await biometrics.confirm({
        title: translate('common:biometrics.prompt_title'),
        description: translate(DESCRIPTIONS[biometricType]),
      });
      return { success: true };
    } catch (error) {
      logError({ namespace: 'useBiometrics', errorObject: error });
      return { success: false, error: translate('common:biometrics.auth_canceled') };
    }
  }, [biometricType]);

  return { biometricType, promptBiometric };
}
