import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import { useEffect, useRef } from 'react';
import { useYouTubeEvent, useYouTubePlayer, YoutubeView } from 'react-native-youtube-bridge';
import type { PlayerProps, Video } from './types';

/**
 * react-native-youtube-bridge 2.2 has no event for full screen, but passes on any `state` that its page reports. The
 * player's own states end at 5.
 */
const FULL_SCREEN = 100;
const INLINE = 101;

const WEB_VIEW = {
  injectedJavaScript: `document.addEventListener('fullscreenchange', function () {
  var state = document.fullscreenElement ? ${FULL_SCREEN} : ${INLINE};
  window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'stateChange', state: state }));
}); true;`,
};

/** A phone that refuses to rotate still has to show the video. */
const turn = (lock: OrientationLock) => lockAsync(lock).catch(() => {});

function Player({ videoId, height }: PlayerProps) {
  const player = useYouTubePlayer(videoId, { autoplay: true, controls: true, playsinline: true, rel: false });
  const isFullScreen = useRef(false);

  useYouTubeEvent(player, 'stateChange', async (state: number) => {
    if (state !== FULL_SCREEN && state !== INLINE) return;
    isFullScreen.current = state === FULL_SCREEN;
    if (isFullScreen.current) await unlockAsync().catch(() => {});
    turn(isFullScreen.current ? OrientationLock.LANDSCAPE : OrientationLock.PORTRAIT_UP);
  });
  useEffect(
    () => () => {
      if (isFullScreen.current) turn(OrientationLock.PORTRAIT_UP);
      isFullScreen.current = false;
    },
    [],
  );

  return <YoutubeView player={player} width="100%" height={height} webViewProps={WEB_VIEW} />;
}

export const video: Video = { Player };
