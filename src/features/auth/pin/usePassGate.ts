import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { api } from '@/api';
import { useIsMounted } from '@/core/hooks';
import { resetToMainBottomTabs } from '@/core/navigation/routes';
import { logError, userOnesignalSubscribe } from '@/core/utils';
import { initCalls, requestMicrophoneEarly } from '@/features/calls';
import { withTimeout } from '@/platform/withTimeout';
import { logLogin } from '../sign-in/handleSuccessfulSignIn';

const CALL_SETUP_TIMEOUT_MS = 3000;

/**
 * Waits for a step of the call setup, but not for long. A slow step, or a permission request that never settles, must
 * not keep the user out.
 */
const giveTime = (step: Promise<unknown>) => withTimeout(CALL_SETUP_TIMEOUT_MS, step).catch(() => {});

/** Returns two functions: `noteLogin` reports how the user has signed in, and `pass` opens the app. */
export function usePassGate() {
  const navigation = useNavigation();
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();
  const { data: rights } = api.user.rights.useGet_Query();
  const isPassing = useRef(false);
  const isMounted = useIsMounted();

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
        const asked = requestMicrophoneEarly().catch((error) =>
          logError({ namespace: 'requestMicrophonePermission', errorObject: error }),
        );
        // On Android, timers pause while the permission dialog is shown, so the time that the user needs does not
        // count.
        await giveTime(asked);
      }
      await giveTime(initCalls());
      // The app must not open if the user has logged out in the meantime.
      if (isMounted.current) resetToMainBottomTabs(navigation);
    },
  };
}
