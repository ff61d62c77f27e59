import { useEffect } from 'react';
import type { CallableUser } from '@/api';
import { useAction } from '@/core/hooks';
import { showToastMessage, translate, warn } from '@/core/utils';
import type { CallClient } from '@/platform/calls';
import { dialogs } from '@/platform/dialogs';
import { microphone } from '@/platform/microphone';
import { requestMicrophonePermission } from '../service/initCalls';
import { showCallFailed, useStartCall } from '../service/useStartCall';

const ask = (title: string, message: string, text: string, onPress: () => void) =>
  dialogs.alert(title, message, [
    { text: translate('common:alerts.cancel'), style: 'cancel' },
    { text, onPress },
  ]);

const offerSettings = () =>
  ask(
    translate('common:calls.permissionsRequired'),
    translate('common:calls.permissionsMessage', {
      permissions: translate('common:calls.microphone'),
      enableWord: translate('common:calls.permissionsEnableSingle'),
    }),
    translate('common:calls.openSettings'),
    () => microphone.openSettings().catch((error) => warn('The settings did not open:', error)),
  );

/**
 * Requests the microphone permission on mount. If the permission can only be granted in the system settings, the user
 * is offered to open them.
 */
export function useMicrophonePermission(): void {
  useEffect(() => {
    requestMicrophonePermission().then(
      (answer) => answer === 'blocked' && offerSettings(),
      (error) => warn('The microphone was not asked for:', error),
    );
  }, []);
}

function showUnable(user: CallableUser | undefined) {
  const reason = user?.isAppInstalled ? 'userNotAllowedCalls' : 'userNotInstalledApp';
  showToastMessage({
    type: 'error',
    title: translate('common:calls.unableToCall'),
    subtitle: user && translate(`common:calls.${reason}`),
  });
}

/**
 * Returns the handler for a press on a person. It finds the user, checks whether they can be called, requests the
 * microphone permission, and starts the call after a confirmation.
 */
export function useOfferCall(client: CallClient, names: { name: string; reportName: string }) {
  const start = useStartCall(client, names);
  const offer = useAction({
    name: names.name,
    key: 'offer',
    takesItsTime: true,
    perform: async (_calledName: string, find: () => Promise<CallableUser | undefined>) => {
      const user = await find();
      const isCallable = user?.isAppInstalled && user.isCallsAllowed;
      return { user, permission: isCallable ? await requestMicrophonePermission() : undefined };
    },
    onward: ({ user, permission }, calledName) => {
      if (!user || !permission) return showUnable(user);
      if (permission !== 'granted') return offerSettings();
      ask(
        translate('common:calls.confirmCallTitle'),
        translate('common:calls.confirmCallMessage', { email: calledName }),
        translate('common:calls.call'),
        () => start.run(String(user.userId)),
      );
    },
    onFailure: showCallFailed,
  });
  return { run: offer.run, isBusy: offer.isBusy || start.isBusy };
}
