import { useAction } from '@/core/hooks';
import { showToastMessage, translate } from '@/core/utils';
import type { CallClient } from '@/platform/calls';
import { reportCallTimes } from './callEvents';
import { useUserWithToken } from './useStreamClient';

export function showCallFailed() {
  showToastMessage({ type: 'error', title: translate('common:calls.failedToCreateCall') });
  return true;
}

interface Starter {
  /** Names a failed call in error records. */
  name: string;
  /** Likewise for the report of its creation; without a name the backend is not told. */
  reportName?: string;
  onStarted?: () => void;
}

/** The one way to start a call. Once it rings, the call's layer takes over. */
export function useStartCall(client: CallClient, { name, reportName, onStarted }: Starter) {
  const ownId = useUserWithToken()?.id;
  return useAction({
    name,
    key: 'ring',
    takesItsTime: true,
    perform: async (calleeId: string) => {
      if (!ownId) throw new Error('There is no identity to call with');
      const call = client.newCall(`brimora-${Date.now()}`);
      // First, or the service would switch it on for a moment.
      await call.setCamera(false);
      await call.ring([ownId, calleeId]);
      return call.id;
    },
    onSuccess: (streamCallId, calleeId) => {
      const createdAt = new Date().toISOString();
      if (reportName) reportCallTimes({ streamCallId, toId: Number(calleeId), createdAt }, reportName);
      onStarted?.();
    },
    onFailure: showCallFailed,
  });
}
