import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { api } from '@/api';
import { resetToMainBottomTabs } from '@/core/navigation/routes';
import { logError, userOnesignalSubscribe } from '@/core/utils';
import { initCalls, requestMicrophonePermission } from '@/features/calls';
import { inTime } from '@/platform/inTime';
import { logLogin } from '../sign-in/handleSuccessfulSignIn';

const PATIENCE_MS = 3000;

/** The calls get ready meanwhile; whoever waits for them, or for an answer that the phone has lost, is let in. */
const giveTime = (step: Promise<unknown>) => inTime(PATIENCE_MS, step).catch(() => {});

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
        const asked = requestMicrophonePermission().catch((error) =>
          logError({ namespace: 'requestMicrophonePermission', errorObject: error }),
        );
        // On the phone timers stand still while its question is shown.
        await giveTime(asked);
      }
      await giveTime(initCalls());
      // Whoever has logged out meanwhile stays out.
      if (isOpen.current) resetToMainBottomTabs(navigation);
    },
  };
}
