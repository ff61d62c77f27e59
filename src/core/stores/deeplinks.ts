import { create } from 'zustand';
import { env } from '@/core/env';
import { getFxToken } from './auth';
import { createSelectors } from './createSelectors';

/** Whose paths a link may follow now: nobody's ("none"), those of a signed-in or of a signed-out person. */
export type DeepLinkingStatus = 'none' | 'main' | 'auth';

interface DeeplinksInfo {
  /** The pending link: one that waits for a screen to follow it. */
  initialUrl: string | null;
  deepLinkingStatus: DeepLinkingStatus;
  setInitialUrl(url: string | null): void;
  setDeeplinkingStatusFromRoute(routeName: string): void;
}

const LINKS_WAIT_ON = ['PinAuthScreen', 'Splash', 'Maintenance', 'Update'];
const FORGET_AFTER_MS = 15_000;

/** The web origins of the personal area whose links open the app. */
export const universalLinksPrefixes = env.UNIVERSAL_LINK_ORIGINS;

function toAppScheme(url: string) {
  const origin = universalLinksPrefixes.find((prefix) => url.includes(prefix));
  // One slash: the second is the one that begins the path.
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

/** Another link may have come since: that one stays. */
export function forgetLink(url: string | null) {
  if (useDeeplinksInfo.getState().initialUrl === url) setInitialUrl(null);
}

let forgetting: ReturnType<typeof setTimeout> | undefined;
let followedUrl: string | null = null;

/** For a screen that has followed the pending link: it is forgotten a little later, so that it counts once. */
export function clearCurrentDeeplinkUrl() {
  const { initialUrl } = useDeeplinksInfo.getState();
  clearTimeout(forgetting);
  followedUrl = initialUrl;
  forgetting = setTimeout(() => {
    followedUrl = null;
    forgetLink(initialUrl);
  }, FORGET_AFTER_MS);
}

/** The session has ended while a link was being followed: it must still be there after the next sign-in. */
export function preventDeeplinkNullOnTokenExpire() {
  clearTimeout(forgetting);
  followedUrl = null;
}

/** The pending link, unless a screen has followed it and it is only about to be forgotten. */
export function getWaitingLink(): string | null {
  const { initialUrl } = useDeeplinksInfo.getState();
  return initialUrl === followedUrl ? null : initialUrl;
}
