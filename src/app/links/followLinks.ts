import { useEffect } from 'react';
import { contestApi } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import { DeeplinkPaths, isDeeplinkPath } from '@/core/links/deeplinkPaths';
import { isAuthPath } from '@/core/links/isAuthPath';
import { takeKeptLink } from '@/core/links/restartApp';
import { navigationRef } from '@/core/navigation/navigationRef';
import { forgetLink, getDeeplinkStatus, setInitialUrl, useDeeplinksInfo } from '@/core/stores/deeplinks';
import { useCopyTradingVisibility } from '@/features/copy-trading';
import { links } from '@/platform/links';
import { push } from '@/platform/push';
import { actionFor, authConfig, getMainStackConfig } from './linkPaths';

/** Who is invited to a contest must find it on the list. */
function invalidateQueriesForDeeplink(url: string): void {
  if (!isDeeplinkPath(url, DeeplinkPaths.contests) && !isDeeplinkPath(url, DeeplinkPaths.contestDetails))
    return;
  queryClient.invalidateQueries({ queryKey: [contestApi.user.contest.getAllUrl] }, { cancelRefetch: false });
}

/** Every link becomes the pending one first: it may have to wait for a sign-in. */
function setInitialDeeplinkUrl(url: string): void {
  setInitialUrl(url);
  // As it is kept, a link of the web area is in the app's own scheme too.
  invalidateQueriesForDeeplink(useDeeplinksInfo.getState().initialUrl ?? url);
}

/** Takes the link that started the app, those that reach it later and those of pressed push messages. */
export function useLinkIntake(): void {
  useEffect(() => {
    const kept = takeKeptLink();
    links.initial().then((url) => {
      const link = url ?? kept;
      if (link) setInitialDeeplinkUrl(link);
    });
    const ends = [links.listen(setInitialDeeplinkUrl), push.onClick(setInitialDeeplinkUrl)];
    return () => {
      for (const end of ends) end();
    };
  }, []);
}

/** Opens the screen that a link names, where the screen of the moment lets links through. */
function followLink(url: string, withCopyTrading = false): void {
  const status = getDeeplinkStatus();
  if (status === 'none' || !navigationRef.isReady()) return;
  const action = actionFor(url, status === 'main' ? getMainStackConfig(withCopyTrading) : authConfig);
  if (action) navigationRef.dispatch(action);
}

export function useFollowLinks(): void {
  const withCopyTrading = useCopyTradingVisibility();
  useEffect(() => links.listen((url) => followLink(url, withCopyTrading)), [withCopyTrading]);
}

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
