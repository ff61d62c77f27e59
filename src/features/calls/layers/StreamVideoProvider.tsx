import { createContext, type ReactNode, useContext } from 'react';
import { api } from '@/api';
import { env } from '@/core/env';
import { type CallClient, callService } from '@/platform/calls';
import { useStreamClient } from '../service/useStreamClient';
import { MissedCallOverlay } from './MissedCallOverlay';
import { RingingCallHandler } from './RingingCallHandler';

const StreamClientContext = createContext<CallClient | null>(null);

/** The connected client; null while there is none or calls are not for this person. */
export const useStreamClientContext = () => useContext(StreamClientContext);

/** Shares the call client with the screens, and lays calls over whichever of them is shown. */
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
