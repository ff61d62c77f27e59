import { useState } from 'react';
import { create } from 'zustand';
import type { OneTimeCode } from '@/api';
import { onSessionEnd } from '@/core/stores/auth';
import { useAction } from './useAction';

export const CODE_WAIT_SECONDS = 60;
const WAIT_MS = CODE_WAIT_SECONDS * 1000;

export interface SentCode<To = unknown> extends OneTimeCode {
  to: To;
  /** Counts the requests. Their times do not show the order, because the phone's clock can be set back. */
  order: number;
  sentAt: number;
}

let requests = 0;

const useSentCodes = create<Record<string, SentCode | undefined>>(() => ({}));
onSessionEnd(() => useSentCodes.setState({}, true));

export const forgetCode = (key: string) => useSentCodes.setState({ [key]: undefined });

/** Returns the seconds until the user can request another code. */
export const waitAfter = ({ sentAt }: SentCode) =>
  Math.min(Math.max(Math.ceil((sentAt + WAIT_MS - Date.now()) / 1000), 0), CODE_WAIT_SECONDS);

interface CodeRequest<To> {
  /** The namespace of the request in error records. */
  name: string;
  /** Identifies what the code confirms. */
  key: string;
  send: (to: To) => Promise<Partial<OneTimeCode> | null>;
  onSent?: () => void;
  /** How old a code may be when the user reopens the screen and continues with it. Default: the waiting time. */
  keptMs?: number;
}

/**
 * Requests a one-time code by mail or phone. Each new code invalidates the previous one. A user who reopens the
 * screen during the waiting time therefore continues with the code that was already requested, and with the rest of
 * the waiting time.
 */
export function useSentCode<To = void>({ name, key, send, onSent, keptMs = WAIT_MS }: CodeRequest<To>) {
  // All requests with this key send codes to the same kind of address.
  const last = useSentCodes((codes) => codes[key]) as SentCode<To> | undefined;
  const [outdated] = useState(() => last && Math.abs(Date.now() - last.sentAt) >= keptMs && last);
  const keep = (code?: SentCode<To>) => useSentCodes.setState({ [key]: code });

  const request = useAction({
    name,
    key,
    perform: async (to: To) => {
      const order = ++requests;
      const { id, secret } = (await send(to)) ?? {};
      if (id == null || !secret) throw new Error('The code has no id or secret to check it with');
      return { id, secret, order };
    },
    onSuccess: (code, to) => {
      const known = useSentCodes.getState()[key];
      // This response arrived so late that another code has been requested since.
      if (known && known.order > code.order) return;
      keep({ ...code, to, sentAt: Date.now() });
      onSent?.();
    },
  });
  return {
    ...request,
    code: last === outdated ? undefined : last,
    /** Called when the code has been used. A newer code stays, because the response may have arrived late. */
    forget: (used: SentCode<To>) => {
      if (useSentCodes.getState()[key] === used) keep();
    },
  };
}
