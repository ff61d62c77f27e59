import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { RootStackParams } from '@/core/navigation/params';
import { useAuth } from '@/core/stores/auth';
import { takePendingCall } from '@/features/calls';
import { useGetTranslations } from '@/i18n';
import { runUpdatePolicy } from '../update/runUpdatePolicy';
import { useUpdateStore } from '../update/useUpdateStore';

/** Looks for a newer version and newer texts, and goes on once both are settled. */
export function useLeaveSplash(): void {
  const { replace } = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const isSignedIn = useAuth((state) => Boolean(state.fxToken));
  const isUpToDate = useUpdateStore(({ phase }) => phase === 'up-to-date');
  const mustUpdate = useUpdateStore(({ phase }) => phase === 'update-required');
  const { settingTranslationFinished } = useGetTranslations();

  useEffect(() => {
    runUpdatePolicy();
  }, []);

  useEffect(() => {
    const isReady = isUpToDate && settingTranslationFinished;
    if (mustUpdate) replace('Update');
    // Who is being called does not wait.
    else if (isSignedIn && (takePendingCall() || isReady)) replace('MainStack');
    else if (isReady) replace('AuthStack');
  }, [mustUpdate, isUpToDate, settingTranslationFinished, isSignedIn, replace]);
}
