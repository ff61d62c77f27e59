import { createContext, type ReactNode, useContext } from 'react';
import { api } from '@/api';
import { env } from '@/core/env';
import { type CallClient, callService } from '@/platform/calls';
import { useStreamClient } from '../service/useStreamClient';
import { MissedCallOverlay } from './MissedCallOverlay';
import { RingingCallHandler } from './RingingCallHandler';

const StreamClientContext = createContext<CallClient | null>(null);

/** Returns the connected client, or `null` if there is none or the user has no access to calls. */
export const useStreamClientContext = () => useContext(StreamClientContext);

/** Provides the call client to the screens, and shows calls above the current screen. */
export function StreamVideoProvider({ children }: { children: ReactNode }) {
  const { data: rights } = api.user.rights.useGet_Query();
  const enabled = Boolean(env.CALL_SERVICE_KEY && rights?.featureRights?.allowCalls);
  const client = useStreamClient({ enabled });

  return (
    <StreamClientContext value={client}>
      {children}
      {client && (
        <callService.ClientScope client={client}>
          <RingingCallHandler client={client} />
        </callService.ClientScope>
      )}
      {enabled && <MissedCallOverlay client={client} />}
    </StreamClientContext>
  );
}
