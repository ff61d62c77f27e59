import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { eventBus } from '@/core/utils';
import type { MoneyRequest, SummaryProps } from './steps';

const CONTINUE = 'pspContinueClick';

/**
 * The `customContinueHandler` of a provider whose own component on the summary makes the request with `useOwnRequest`.
 */
export const announceContinue = () => eventBus.emit(CONTINUE);

/**
 * Sends `request` after each press on the summary's button, and at no other time. If the user has left and comes back
 * while the payment is in flight, `request` only receives the response. Only the focused screen listens, so a wizard
 * below another one ignores the press.
 */
export function useOwnRequest({ send, rejoin }: SummaryProps, request: MoneyRequest): void {
  const latest = useRef(() => {});
  latest.current = () => send(request);
  useFocusEffect(useCallback(() => eventBus.on(CONTINUE, () => latest.current()), []));

  const receive = useEffectEvent(() => rejoin(request));
  useEffect(() => receive(), []);
}
