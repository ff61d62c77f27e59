import { useEffect } from 'react';
import { forgetLink, useDeeplinksInfo } from '@/core/stores/deeplinks';
import { followLink } from './followLink';

const FORGET_AFTER_MS = 2000;

/**
 * Follows the link that a signed-out person came with. A password recovery is done with then; every other link
 * waits for the home screen.
 */
export function useReplayLink(): void {
  const url = useDeeplinksInfo.use.initialUrl();
  const isOpen = useDeeplinksInfo.use.deepLinkingStatus() === 'auth';

  useEffect(() => {
    if (!url || !isOpen) return;
    followLink(url);
    if (!url.includes('guest/recovery-password/')) return;
    // Not bound to this screen: were the link still there after the next sign-in, it would end that session.
    setTimeout(() => forgetLink(url), FORGET_AFTER_MS);
  }, [url, isOpen]);
}
