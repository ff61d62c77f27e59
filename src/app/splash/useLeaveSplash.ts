import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { RootStackParams } from '@/core/navigation/params';
import { useAuth } from '@/core/stores/auth';
import { takePendingCall } from '@/features/calls';
import { useGetTranslations } from '@/i18n';
import { getUpdateState, useUpdateStore } from '../update/useUpdateStore';

/** Refreshes the texts, and leaves the splash screen when they and the search for a newer version are done. */
export function useLeaveSplash(): void {
  const { replace } = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const isSignedIn = useAuth((state) => Boolean(state.fxToken));
  const { settingTranslationFinished } = useGetTranslations();

  useEffect(() => {
    const leave = () => {
      // The phase is read here and not while rendering, because the first render still sees the phase in which the
      // last search ended.
      const { phase } = getUpdateState();
      const isReady = phase === 'up-to-date' && settingTranslationFinished;
      if (phase === 'update-required') replace('Update');
      // A user who is being called does not have to wait.
      else if (isSignedIn && (takePendingCall() || isReady)) replace('MainStack');
      else if (isReady) replace('AuthStack');
    };
    leave();
    return useUpdateStore.subscribe(leave);
  }, [settingTranslationFinished, isSignedIn, replace]);
}
