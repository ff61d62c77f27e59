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
  /** When a screen has followed the pending link, which is cleared only later. `0` if none has. */
  followedAt: number;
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

/** The timer that clears a link does not tell, because it stands still while the app is in the background. */
const wasJustFollowed = ({ followedAt }: DeeplinksInfo) =>
  Math.abs(Date.now() - followedAt) < FORGET_AFTER_MS;

export const useDeeplinksInfo = createSelectors(
  create<DeeplinksInfo>()((set) => ({
    initialUrl: null,
    followedAt: 0,
    deepLinkingStatus: 'none',
    setInitialUrl: (url) =>
      set((before) => {
        const initialUrl = url && toAppScheme(url);
        const isBack = initialUrl === before.initialUrl && wasJustFollowed(before);
        return { initialUrl, followedAt: isBack ? before.followedAt : 0 };
      }),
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

/**
 * Whether the button of a toast may navigate. A toast can outlive its screen and its session, so the button only
 * works where a signed-in user could also follow a link.
 */
export const mayLeadOn = () => getDeeplinkStatus() === 'main';

/** Clears the pending link, unless another link has replaced it since. */
export function forgetLink(url: string | null) {
  if (useDeeplinksInfo.getState().initialUrl === url) setInitialUrl(null);
}

let forgetting: ReturnType<typeof setTimeout> | undefined;

/**
 * Called by a screen that follows the pending link. The link is cleared only after a delay: opening it delivers the
 * same link to the app again, and that must not count as a new one.
 */
export function clearCurrentDeeplinkUrl() {
  const { initialUrl } = useDeeplinksInfo.getState();
  clearTimeout(forgetting);
  useDeeplinksInfo.setState({ followedAt: Date.now() });
  forgetting = setTimeout(() => {
    // The user may have pressed the same link again since then.
    if (!getWaitingLink()) forgetLink(initialUrl);
  }, FORGET_AFTER_MS);
}

/**
 * Called when the session ends. A link that was just being followed must still be pending after the next sign-in,
 * unless it was a web page, which stays open in the browser.
 */
export function preventDeeplinkNullOnTokenExpire() {
  clearTimeout(forgetting);
  const info = useDeeplinksInfo.getState();
  const isPending = !info.followedAt || (wasJustFollowed(info) && info.initialUrl?.startsWith('brimora:'));
  if (isPending) useDeeplinksInfo.setState({ followedAt: 0 });
  else setInitialUrl(null);
}

const waitingLink = ({ initialUrl, followedAt }: DeeplinksInfo) => (followedAt ? null : initialUrl);

/** Returns the pending link, unless a screen has already followed it. */
export const getWaitingLink = () => waitingLink(useDeeplinksInfo.getState());
export const useWaitingLink = () => useDeeplinksInfo(waitingLink);
