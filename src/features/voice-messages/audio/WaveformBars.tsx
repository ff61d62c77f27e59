import { memo, useMemo, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { LeftToRight } from '@/platform/left-to-right';
import { COLORS } from '@/ui/theme';
import type { Player } from './player';
import { BAR_SPACE, BAR_WIDTH, roomForBars, thinOut } from './waveform';

const HEIGHT = 30;
const LOWEST = 2;
/** How far a screen reader's gesture moves the position, as a fraction of the whole duration. */
const STEP = 0.1;

interface BarsProps {
  bars: readonly number[];
  /** The number of bars, from the start, that are shown dark. */
  played?: number;
  height?: number;
  /** The value of a bar of full height. Default: the largest value. */
  full?: number;
}

/** The bars of a waveform. They run from left to right in every language. */
export const Bars = memo(function Bars({ bars, played = 0, height = HEIGHT, full }: BarsProps) {
  const largest = full ?? bars.reduce((most, bar) => Math.max(most, bar), 0);
  return (
    <View style={styles.untouchable}>
      <LeftToRight>
        <View style={[styles.row, { height }]}>
          {bars.map((bar, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a bar is identified only by its position
              key={index}
              style={[
                styles.bar,
                index < played && styles.played,
                { height: Math.max(largest > 0 ? (bar / largest) * height : 0, LOWEST) },
              ]}
            />
          ))}
        </View>
      </LeftToRight>
    </View>
  );
});

interface SeekableWaveformBarsProps {
  waveform: readonly number[];
  progress: number;
  player: Player;
  height?: number;
}

/**
 * A waveform on which a touch moves the playback position. The whole width counts as the duration, even if the bars
 * do not fill it.
 */
export function SeekableWaveformBars({ waveform, progress, player, height }: SeekableWaveformBarsProps) {
  const { t } = useTranslation('voiceMessages');
  const [width, setWidth] = useState(0);
  const room = roomForBars(width);
  const bars = useMemo(
    () => (waveform.length > 0 ? thinOut(waveform, room) : Array<number>(room).fill(0)),
    [waveform, room],
  );

  const leftEdge = useRef(0);
  const seek = ({ nativeEvent }: GestureResponderEvent) =>
    player.seek((nativeEvent.pageX - leftEdge.current) / width);

  return (
    <View
      accessible
      role="slider"
      aria-label={t('controls.position')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(Math.min(progress, 1) * 100)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        player.seek(progress + (nativeEvent.actionName === 'increment' ? STEP : -STEP))
      }
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        leftEdge.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
        player.beginDrag();
        seek(event);
      }}
      onResponderMove={seek}
      onResponderRelease={(event) => {
        seek(event);
        player.endDrag();
      }}
      onResponderTerminate={player.endDrag}
    >
      <Bars bars={bars} height={height} played={progress > 0 ? Math.floor(progress * bars.length) + 1 : 0} />
    </View>
  );
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: BAR_SPACE, overflow: 'hidden' },
  bar: { width: BAR_WIDTH, borderRadius: 1, backgroundColor: COLORS.greyPlaceholder },
  played: { backgroundColor: COLORS.darkBlue },
});
