import { useEffect } from 'react';
import { contestApi } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import { DeeplinkPaths, isDeeplinkPath } from '@/core/links/deeplinkPaths';
import { isAuthPath } from '@/core/links/isAuthPath';
import { isWebAddress, openOutside } from '@/core/links/openOutside';
import { takeKeptLink } from '@/core/links/restartApp';
import { navigationRef } from '@/core/navigation/navigationRef';
import {
  clearCurrentDeeplinkUrl,
  forgetLink,
  getDeeplinkStatus,
  getWaitingLink,
  setInitialUrl,
  useDeeplinksInfo,
} from '@/core/stores/deeplinks';
import { useCopyTradingVisibility } from '@/features/copy-trading';
import { links } from '@/platform/links';
import { push } from '@/platform/push';
import { closeSheets, isQuestionOpen } from '@/ui/kit/BottomSheetCustom';
import { actionFor, authConfig, getMainStackConfig } from './linkPaths';

/** Refetches the contests, so that a user who has been invited to one finds it on the list. */
function invalidateQueriesForDeeplink(url: string): void {
  if (!isDeeplinkPath(url, DeeplinkPaths.contests) && !isDeeplinkPath(url, DeeplinkPaths.contestDetails))
    return;
  queryClient.invalidateQueries({ queryKey: [contestApi.user.contest.getAllUrl] }, { cancelRefetch: false });
}

/** Every link becomes the pending link first, because it may have to wait for a sign-in. */
function setInitialDeeplinkUrl(url: string): void {
  setInitialUrl(url);
  // The store has converted a link to the web area into one with the app's own scheme.
  invalidateQueriesForDeeplink(useDeeplinksInfo.getState().initialUrl ?? url);
}

/** For a link that the user has certainly pressed, even if a screen has just followed the same one. */
function takePressedLink(url: string): void {
  setInitialUrl(null);
  setInitialDeeplinkUrl(url);
}

/** Receives the link that started the app, links that arrive later and links of pressed push messages. */
export function useLinkIntake(): void {
  useEffect(() => {
    const kept = takeKeptLink();
    links.initial().then((url) => {
      const link = url ?? kept;
      if (link) takePressedLink(link);
    });
    const ends = [links.listen(setInitialDeeplinkUrl), push.onClick(takePressedLink)];
    return () => {
      for (const end of ends) end();
    };
  }, []);
}

/** Opens the screen to which a link leads, unless links have to wait for another screen or for the user's answer. */
function followLink(url: string, withCopyTrading = false): void {
  const status = getDeeplinkStatus();
  if (status === 'none' || isQuestionOpen() || !navigationRef.isReady()) return;
  const action = actionFor(url, status === 'main' ? getMainStackConfig(withCopyTrading) : authConfig);
  if (!action) return;
  closeSheets();
  navigationRef.dispatch(action);
}

export function useFollowLinks(): void {
  const withCopyTrading = useCopyTradingVisibility();
  useEffect(() => links.listen((url) => followLink(url, withCopyTrading)), [withCopyTrading]);
}

const FORGET_AFTER_MS = 2000;

function replay(url: string) {
  if (isWebAddress(url)) {
    clearCurrentDeeplinkUrl();
    openOutside(url);
    return;
  }
  followLink(url);
  // The timeout is not cancelled on unmount: if the link were still pending after the next sign-in, it would end that
  // session.
  if (isAuthPath(url)) setTimeout(() => forgetLink(url), FORGET_AFTER_MS);
}

/**
 * Follows the pending link of a signed-out user. A recovery link is cleared afterwards, a web page of a push message
 * opens in the browser, and every other link waits for the home screen.
 */
export function useReplayLink(): void {
  useEffect(() => {
    let replayed: string | null = null;
    const look = () => {
      const waiting = getWaitingLink();
      if (getDeeplinkStatus() !== 'auth' || waiting === replayed) return;
      replayed = waiting;
      if (waiting) replay(waiting);
    };
    look();
    // Subscribes to the store without a hook, so that its changes do not re-render the screens.
    return useDeeplinksInfo.subscribe(look);
  }, []);
}
