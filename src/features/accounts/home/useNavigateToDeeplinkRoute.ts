import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { warn } from '@/core/errors/logError';
import { useLogout } from '@/core/hooks';
import { DeeplinkPaths, isDeeplinkPath } from '@/core/links/deeplinkPaths';
import { isAuthPath } from '@/core/links/isAuthPath';
import { isWebAddress } from '@/core/links/openOutside';
import { MainStackScreens } from '@/core/navigation/routes';
import { clearCurrentDeeplinkUrl, setInitialUrl, useWaitingLink } from '@/core/stores/deeplinks';
import { useCopyTradingVisibilityState } from '@/features/copy-trading';
import { links } from '@/platform/links';
import { closeSheets, useIsQuestionOpen } from '@/ui/kit';

/** Opens the link that was pending until the user signed in or answered a question. */
export function useNavigateToDeeplinkRoute(): void {
  const url = useWaitingLink();
  const { isResolved, isVisible } = useCopyTradingVisibilityState();
  const [logout] = useLogout();
  const { navigate } = useNavigation();
  const isQuestionOpen = useIsQuestionOpen();

  useEffect(() => {
    if (!url || isQuestionOpen) return;
    const needsCopyTrading = isDeeplinkPath(url, DeeplinkPaths.copytrading);
    if (needsCopyTrading && !isResolved) return;

    if (isAuthPath(url)) {
      // The screen for a new password exists only for signed-out users. The link stays pending and is opened there.
      logout();
    } else if (needsCopyTrading && !isVisible) {
      setInitialUrl(null);
    } else {
      clearCurrentDeeplinkUrl();
      if (isDeeplinkPath(url, DeeplinkPaths.voiceMessages)) {
        closeSheets();
        navigate(MainStackScreens.NotificationsList, { openVoiceMessages: true });
      } else if (url.startsWith('brimora://') || isWebAddress(url)) {
        // Any app can send a link, and addresses of other kinds could make a third app act in our name.
        setTimeout(() => links.open(url).catch((error) => warn('The waiting link did not open:', error)));
      }
    }
  }, [url, isQuestionOpen, isResolved, isVisible, logout, navigate]);
}
