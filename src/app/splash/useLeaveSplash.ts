import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { RootStackParams } from '@/core/navigation/params';
import { useAuth } from '@/core/stores/auth';
import { takePendingCall } from '@/features/calls';
import { useGetTranslations } from '@/i18n';
import { getUpdateState, useUpdateStore } from '../update/useUpdateStore';

/** Looks for newer texts, and goes on once they and the search for a newer version are settled. */
export function useLeaveSplash(): void {
  const { replace } = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const isSignedIn = useAuth((state) => Boolean(state.fxToken));
  const { settingTranslationFinished } = useGetTranslations();

  useEffect(() => {
    const leave = () => {
      // Asked for here: what was drawn first is still how the last splash ended.
      const { phase } = getUpdateState();
      const isReady = phase === 'up-to-date' && settingTranslationFinished;
      if (phase === 'update-required') replace('Update');
      // Who is being called does not wait.
      else if (isSignedIn && (takePendingCall() || isReady)) replace('MainStack');
      else if (isReady) replace('AuthStack');
    };
    leave();
    return useUpdateStore.subscribe(leave);
  }, [settingTranslationFinished, isSignedIn, replace]);
}
