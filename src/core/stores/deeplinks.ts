import { create } from 'zustand';
import { env } from '@/core/env';
import { getFxToken } from './auth';
import { createSelectors } from './createSelectors';

/**
 * Which links can be followed now: those for signed-in users ("main"), those for signed-out users ("auth") or none.
 */
export type DeepLinkingStatus = 'none' | 'main' | 'auth';

interface DeeplinksInfo {
  /** The pending link, which waits until a screen can follow it. */
  initialUrl: string | null;
  deepLinkingStatus: DeepLinkingStatus;
  setInitialUrl(url: string | null): void;
  setDeeplinkingStatusFromRoute(routeName: string): void;
}

const LINKS_WAIT_ON = ['PinAuthScreen', 'Splash', 'Maintenance', 'Update'];
const FORGET_AFTER_MS = 15_000;

/** The web origins of the personal area. Links to them open the app. */
export const universalLinksPrefixes = env.UNIVERSAL_LINK_ORIGINS;

function toAppScheme(url: string) {
  const origin = universalLinksPrefixes.find((prefix) => url.includes(prefix));
  // Only one slash, because the path that follows begins with the second one.
  return origin ? url.replace(origin, () => 'brimora:/') : url;
}

export const useDeeplinksInfo = createSelectors(
  create<DeeplinksInfo>()((set) => ({
    initialUrl: null,
    deepLinkingStatus: 'none',
    setInitialUrl: (url) => set({ initialUrl: url && toAppScheme(url) }),
    setDeeplinkingStatusFromRoute: (routeName) => {
      const signedIn = getFxToken() ? 'main' : 'auth';
      set({ deepLinkingStatus: LINKS_WAIT_ON.includes(routeName) ? 'none' : signedIn });
    },
  })),
);

export const setInitialUrl = (url: string | null) => useDeeplinksInfo.getState().setInitialUrl(url);
export const setDeeplinkingStatusFromRoute = (routeName: string) =>
  useDeeplinksInfo.getState().setDeeplinkingStatusFromRoute(routeName);
export const getDeeplinkStatus = () => useDeeplinksInfo.getState().deepLinkingStatus;

/** Clears the pending link, unless another link has replaced it since. */
export function forgetLink(url: string | null) {
  if (useDeeplinksInfo.getState().initialUrl === url) setInitialUrl(null);
}

let forgetting: ReturnType<typeof setTimeout> | undefined;
let followedUrl: string | null = null;

/**
 * Called by a screen that follows the pending link. The link is cleared only after a delay: opening it delivers the
 * same link to the app again, and that must not count as a new one.
 */
export function clearCurrentDeeplinkUrl() {
  const { initialUrl } = useDeeplinksInfo.getState();
  clearTimeout(forgetting);
  followedUrl = initialUrl;
  forgetting = setTimeout(() => {
    followedUrl = null;
    forgetLink(initialUrl);
  }, FORGET_AFTER_MS);
}

/** Called when the session ends. A link that was just being followed must still be pending after the next sign-in. */
export function preventDeeplinkNullOnTokenExpire() {
  clearTimeout(forgetting);
  followedUrl = null;
}

/**
 * Returns the pending link. A link that a screen has already followed does not count, although it is cleared only
 * later.
 */
export function getWaitingLink(): string | null {
  const { initialUrl } = useDeeplinksInfo.getState();
  return initialUrl === followedUrl ? null : initialUrl;
}
