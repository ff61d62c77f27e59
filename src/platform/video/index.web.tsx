import { useEffect } from 'react';
import { View } from 'react-native';
import { Text } from '../text';
import { extendDevice } from '../virtualDevice';
import type { PlayerProps, Video } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The id of the video that is playing. */
    readonly video?: string;
  }
}

let playing: string | undefined;

extendDevice({
  get video() {
    return playing;
  },
});

function Player({ videoId, height }: PlayerProps) {
  useEffect(() => {
    playing = videoId;
    return () => {
      playing = undefined;
    };
  }, [videoId]);

  return (
    <View style={{ height, alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' }}>
      <Text style={{ color: 'white' }}>{`Playing the video ${videoId}`}</Text>
    </View>
  );
}

export const video: Video = { Player };
