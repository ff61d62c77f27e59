import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '@/api';
import { useUserInfo } from '@/core/stores/userInfo';
import { Box, type BoxProps, Pressable, Text } from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { plain } from '../figures';

/** The number of lots at the end of the bar. */
const SCALE = 1000;
const MONTH_NAMES = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
/** The pins have different heights, so that two months with the same volume can be told apart. */
const PINS = [
  { height: 50, color: COLORS.gray900 },
  { height: 27, color: COLORS.gray500 },
  { height: 4, color: COLORS.gray400 },
];
const PILL_WIDTH = 50;
const TOOLTIP_MS = 3000;

/**
 * The monthly volumes of the partner's network in the last three months, above a bar with a red, a yellow and a green
 * zone.
 */
export function ProgressBar() {
  return (
    <Box paddingHorizontal="sz4" paddingVertical="s16">
      <Months />
      {/* Inset by half a pill, so that the pins at both ends have room. */}
      <Box style={{ marginHorizontal: PILL_WIDTH / 2 }}>
        <Box flexDirection="row" height={22} borderRadius={4} overflow="hidden">
          <Box
            width="20%"
            backgroundColor="firstProgressSection"
            borderEndWidth={1}
            borderColor="firstProgressSectionBorder"
          />
          <Box width="30%" backgroundColor="secondProgressSection" />
          <Box
            flex={1}
            backgroundColor="thirdProgressSection"
            borderStartWidth={1}
            borderColor="thirdProgressSectionBorder"
          />
        </Box>
        <Box flexDirection="row" paddingTop="s6">
          <Mark value="0" flex={1} alignItems="flex-start" />
          <Mark value="200" flex={2} alignItems="center" />
          <Mark value="500" flex={4} alignItems="center" />
          <Mark value="1000+" flex={3} alignItems="flex-end" />
        </Box>
      </Box>
    </Box>
  );
}

const Mark = ({ value, ...box }: BoxProps & { value: string }) => (
  <Box {...box}>
    <Text variant="secondary12-400" color="partnershipMainColor">
      {value}
    </Text>
  </Box>
);

function Months() {
  const partnerId = useUserInfo((state) => state.user?.id);
  const { data: volumes } = api.user.partnership.report.useSummaryPartnerToMibQuery(partnerId, {
    query: { queryKey: [partnerId], enabled: Boolean(partnerId) },
  });
  const [selected, setSelected] = useState('');
  useEffect(() => {
    if (!selected) return;
    const timer = setTimeout(() => setSelected(''), TOOLTIP_MS);
    return () => clearTimeout(timer);
  }, [selected]);

  return (
    <Box height={80}>
      {PINS.map((pin, index) => {
        const volume = volumes?.[index];
        const name = volume && MONTH_NAMES[volume.month];
        return name ? (
          <Month
            key={pin.height}
            {...pin}
            name={name}
            lots={volume.lotsInUsd ?? 0}
            isVisible={name === selected}
            onPress={setSelected}
          />
        ) : null;
      })}
    </Box>
  );
}

interface MonthProps {
  height: number;
  color: string;
  name: string;
  lots: number;
  /** Whether the month's tooltip is shown. */
  isVisible: boolean;
  onPress: (name: string) => void;
}

/**
 * A pin between two flexible spaces. Their ratio puts the pin at the position of its lots on the bar, and the wider
 * space holds the tooltip.
 */
function Month({ height, color, name, lots, isVisible, onPress }: MonthProps) {
  const before = Math.min(Math.max(lots, 0), SCALE);
  const isInFirstHalf = before < SCALE / 2;
  const background = { backgroundColor: color };
  const volume = `${plain(lots)} lots`;
  const tooltip = isVisible && (
    <Box style={[styles.tooltip, background]}>
      <Text variant="secondary12-500" color="mainBackground" numberOfLines={1}>
        {volume}
      </Text>
    </Box>
  );

  return (
    <Box style={styles.track} zIndex={isVisible ? 1 : 0} pointerEvents="box-none">
      <Box
        flexGrow={before}
        flexBasis={0}
        height={22}
        justifyContent="center"
        alignItems="flex-end"
        pointerEvents="none"
      >
        {!isInFirstHalf && tooltip}
      </Box>
      <Box alignItems="center" pointerEvents="box-none">
        <Pressable
          aria-label={`${name}, ${volume}`}
          style={[styles.pill, background]}
          onPress={() => onPress(name)}
        >
          <Text variant="secondary12-500" color="mainBackground">
            {name}
          </Text>
        </Pressable>
        <Box width={1} height={height} style={background} pointerEvents="none" />
      </Box>
      <Box
        flexGrow={SCALE - before}
        flexBasis={0}
        height={22}
        justifyContent="center"
        alignItems="flex-start"
        pointerEvents="none"
      >
        {isInFirstHalf && tooltip}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  track: { position: 'absolute', start: 0, end: 0, bottom: 0, flexDirection: 'row' },
  pill: { width: PILL_WIDTH, height: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  tooltip: { marginHorizontal: 6, paddingVertical: 6, paddingHorizontal: 8, borderRadius: 8 },
});
