import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { api } from '@/api';
import { resetToMainBottomTabs } from '@/core/navigation/routes';
import { logError, userOnesignalSubscribe } from '@/core/utils';
import { initCalls, requestMicrophonePermission } from '@/features/calls';
import { logLogin } from '../sign-in/handleSuccessfulSignIn';

/** The calls get ready meanwhile; who is slow to connect is let in without them. */
const CALLS_HAVE_MS = 3000;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Gives the two halves of letting a person in: noting how they showed who they are, and opening the app. */
export function usePassGate() {
  const navigation = useNavigation();
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();
  const { data: rights } = api.user.rights.useGet_Query();
  const isPassing = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  useEffect(() => {
    if (user) userOnesignalSubscribe(user);
  }, [user]);

  return {
    noteLogin: (method: 'pin' | 'biometry') => {
      if (user) logLogin(user, method);
    },

    pass: async () => {
      if (isPassing.current) return;
      isPassing.current = true;
      if (rights?.featureRights?.allowCalls) {
        await requestMicrophonePermission().catch((error) =>
          logError({ namespace: 'requestMicrophonePermission', errorObject: error }),
        );
      }
      await Promise.race([initCalls(), wait(CALLS_HAVE_MS)]);
      // Whoever has logged out meanwhile stays out.
      if (isOpen.current) resetToMainBottomTabs(navigation);
    },
  };
}
