import { useState } from 'react';
import { create } from 'zustand';
import type { OneTimeCode } from '@/api';
import { onSessionEnd } from '@/core/stores/auth';
import { useAction } from './useAction';

export const CODE_WAIT_SECONDS = 60;
const WAIT_MS = CODE_WAIT_SECONDS * 1000;

export interface SentCode<To = unknown> extends OneTimeCode {
  to: To;
  askedAt: number;
  sentAt: number;
}

const useSentCodes = create<Record<string, SentCode | undefined>>(() => ({}));
onSessionEnd(() => useSentCodes.setState({}, true));

/** The seconds until another code may be asked for. */
export const waitAfter = ({ sentAt }: SentCode) =>
  Math.max(Math.ceil((sentAt + WAIT_MS - Date.now()) / 1000), 0);

interface CodeRequest<To> {
  /** Names the place in error records. */
  name: string;
  /** What the code confirms. */
  key: string;
  send: (to: To) => Promise<Partial<OneTimeCode> | null>;
  onSent?: () => void;
}

/**
 * Has a code sent by mail or phone. Each makes the one before it invalid, so a screen that is opened again during the
 * wait takes the code that is on its way or there already, with what is left of its wait.
 */
export function useSentCode<To = void>({ name, key, send, onSent }: CodeRequest<To>) {
  const [openedAt] = useState(Date.now);
  // Whatever has this key is sent to the same kind of address.
  const last = useSentCodes((codes) => codes[key]) as SentCode<To> | undefined;
  const keep = (code?: SentCode<To>) => useSentCodes.setState({ [key]: code });

  const request = useAction({
    name,
    key,
    perform: async (to: To) => {
      const askedAt = Date.now();
      const { id, secret } = (await send(to)) ?? {};
      if (id == null || !secret) throw new Error('The code has no id or secret to check it with');
      return { id, secret, askedAt };
    },
    onSuccess: (code, to) => {
      const known = useSentCodes.getState()[key];
      // Its answer came so late that another code has been asked for.
      if (known && known.askedAt > code.askedAt) return;
      keep({ ...code, to, sentAt: Date.now() });
      onSent?.();
    },
  });
  return {
    ...request,
    code: last && last.sentAt > openedAt - WAIT_MS ? last : undefined,
    /** Once it is used up, or the person wants to begin anew. */
    forget: () => keep(),
  };
}
