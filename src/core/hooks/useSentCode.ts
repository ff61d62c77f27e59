import { useState } from 'react';
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import type { OneTimeCode } from '@/api';
import { encryptedPersistStorage, SENT_CODES } from '@/core/storage/persistStorage';
import { useAction } from './useAction';

export const CODE_WAIT_SECONDS = 60;
const WAIT_MS = CODE_WAIT_SECONDS * 1000;

export interface SentCode<To = unknown> extends OneTimeCode {
  to: To;
  /** Counts the requests. Their times do not show the order, because the phone's clock can be set back. */
  order: number;
  sentAt: number;
  isStored: boolean;
}

type SentCodes = Record<string, SentCode | undefined>;

const useSentCodes = create<SentCodes>()(
  persist((): SentCodes => ({}), {
    name: SENT_CODES,
    storage: createJSONStorage(() => encryptedPersistStorage),
    partialize: (codes) => Object.fromEntries(Object.entries(codes).filter(([, code]) => code?.isStored)),
  }),
);

/** Continues from the stored codes, because a new code must count as newer than those. */
let requests = Math.max(0, ...Object.values(useSentCodes.getState()).map((code) => code?.order ?? 0));

export const forgetCodes = () => useSentCodes.setState({}, true);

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
  /** Stores the code encrypted, because Android may end the app while the user reads the mail with the code. */
  isStored?: boolean;
}

/**
 * Requests a one-time code by mail or phone. Each new code invalidates the previous one. A user who reopens the
 * screen during the waiting time therefore continues with the code that was already requested, and with the rest of
 * the waiting time.
 */
export function useSentCode<To = void>({
  name,
  key,
  send,
  onSent,
  keptMs = WAIT_MS,
  isStored = false,
}: CodeRequest<To>) {
  // All requests with this key send codes to the same kind of address.
  const last = useSentCodes((codes) => codes[key]) as SentCode<To> | undefined;
  const findOutdated = () => (last && Math.abs(Date.now() - last.sentAt) >= keptMs ? last.order : undefined);
  /** The `order` of the code that was too old when the screen was shown. */
  const [outdated, setOutdated] = useState(findOutdated);
  const keep = (code?: SentCode<To>) => useSentCodes.setState({ [key]: code });
  /** A newer code stays as it is, because the response to the use of this one may arrive late. */
  const change = (used: SentCode<To>, changed?: SentCode<To>) => {
    if (useSentCodes.getState()[key]?.order === used.order) keep(changed);
  };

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
      keep({ ...code, to, sentAt: Date.now(), isStored });
      onSent?.();
    },
  });
  return {
    ...request,
    code: last && last.order !== outdated ? last : undefined,
    /** Called when a mounted screen is shown again. While the user sees the code, it does not become outdated. */
    checkAge: () => setOutdated(findOutdated()),
    /**
     * Sends the code with `use`, and forgets it afterwards unless the failure leaves it usable. Meanwhile the code is not
     * stored, because it may be used up if the app ends before the response arrives.
     */
    spend: async <Result>(
      code: SentCode<To>,
      use: () => Promise<Result>,
      staysUsable: (failure: unknown) => boolean,
    ) => {
      change(code, { ...code, isStored: false });
      try {
        const result = await use();
        change(code);
        return result;
      } catch (failure) {
        change(code, staysUsable(failure) ? { ...code, isStored } : undefined);
        throw failure;
      }
    },
    /** Called when the code may have been used, although `spend` still waits for the response. */
    forget: (used: SentCode<To>) => change(used),
  };
}
