import { useAction } from '@/core/hooks';
import { showToastMessage, translate } from '@/core/utils';
import type { CallClient } from '@/platform/calls';
import { reportCallTimes } from './callEvents';
import { requestMicrophonePermission } from './initCalls';
import { hasCall } from './useIsInCall';
import { useUserWithToken } from './useStreamClient';

export function showCallFailed() {
  showToastMessage({ type: 'error', title: translate('common:calls.failedToCreateCall') });
  return true;
}

interface Starter {
  /** The name of a failed call in error records. */
  name: string;
  /**
   * The name in error records if the creation of the call cannot be reported to the backend. Without this name, the
   * creation is not reported.
   */
  reportName?: string;
  onStarted?: () => void;
}

/** The only way to start a call. Once the call rings, `RingingCallHandler` shows it. */
export function useStartCall(client: CallClient, { name, reportName, onStarted }: Starter) {
  const ownId = useUserWithToken()?.id;
  return useAction({
    name,
    key: 'ring',
    takesItsTime: true,
    perform: async (calleeId: string) => {
      if (!ownId) throw new Error('There is no identity to call with');
      // Otherwise the other side could answer while this user is still being asked.
      await requestMicrophonePermission();
      // Another call may have come in meanwhile, or while the user was asked whether to call.
      if (hasCall()) return undefined;
      const call = client.newCall(`brimora-${Date.now()}`);
      // The camera is turned off before the call rings. Otherwise video-react-native-sdk 1.31 would turn it on for a
      // moment.
      await call.setCamera(false);
      await call.ring([ownId, calleeId]);
      return call.id;
    },
    onSuccess: (streamCallId, calleeId) => {
      if (!streamCallId) return;
      const createdAt = new Date().toISOString();
      if (reportName) reportCallTimes({ streamCallId, toId: Number(calleeId), createdAt }, reportName);
      onStarted?.();
    },
    onFailure: showCallFailed,
  });
}
