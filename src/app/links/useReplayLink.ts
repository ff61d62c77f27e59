import { useEffect } from 'react';
import { isAuthPath } from '@/core/links/isAuthPath';
import { forgetLink, useDeeplinksInfo } from '@/core/stores/deeplinks';
import { followLink } from './followLink';

const FORGET_AFTER_MS = 2000;

function replay(url: string) {
  followLink(url);
  // Not bound to a screen: were the link still there after the next sign-in, it would end that session.
  if (isAuthPath(url)) setTimeout(() => forgetLink(url), FORGET_AFTER_MS);
}

/**
 * Follows the link that a signed-out person came with. A password recovery is done with then; every other link
 * waits for the home screen.
 */
export function useReplayLink(): void {
  useEffect(() => {
    let replayed: string | null = null;
    const look = () => {
      const { initialUrl, deepLinkingStatus } = useDeeplinksInfo.getState();
      if (deepLinkingStatus !== 'auth' || initialUrl === replayed) return;
      replayed = initialUrl;
      if (initialUrl) replay(initialUrl);
    };
    look();
    // Listened to without drawing the screens anew.
    return useDeeplinksInfo.subscribe(look);
  }, []);
}
