import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { api } from '@/api';
import { useAuth } from '@/core/stores/auth';
import { useUserInfo } from '@/core/stores/userInfo';

export interface CopyTradingVisibilityState {
  /** `true` once the backend has returned the visibility or the request has failed. */
  isResolved: boolean;
  isVisible: boolean;
}

const UNKNOWN: CopyTradingVisibilityState = { isResolved: false, isVisible: false };

const Visibility = createContext(UNKNOWN);

/** Copy trading is visible only to the users to whom the backend grants it. */
export function CopyTradingVisibilityProvider({ children }: { children: ReactNode }) {
  const fxToken = useAuth.use.fxToken();
  const user = useUserInfo.use.user();
  const enabled = Boolean(fxToken) && user !== null && !user.preRegistration;
  const { data, isPending } = api.user.ct.useIsVisible({ query: { enabled } });

  const isResolved = enabled && !isPending;
  const isVisible = enabled && data === true;
  const state = useMemo(() => ({ isResolved, isVisible }), [isResolved, isVisible]);
  return <Visibility value={state}>{children}</Visibility>;
}

export const useCopyTradingVisibilityState = () => useContext(Visibility);
export const useCopyTradingVisibility = () => useContext(Visibility).isVisible;
