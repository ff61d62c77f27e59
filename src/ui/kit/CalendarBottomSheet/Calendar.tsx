import { useState } from 'react';
import { StyleSheet, Pressable as Touchable, View } from 'react-native';
import { dateKit } from '@/core/dates/dateKit';
import { i18nInstance, translate } from '@/i18n';
import { COLORS } from '@/ui/theme';
import { Box } from '../Box';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { type DateRange, dateTexts, daysOfMonth, pickDay } from './calendarDays';

interface CalendarProps extends DateRange {
  minDate?: Date;
  maxDate: Date;
  onChange: (range: DateRange) => void;
}

const MONTHS = Array.from({ length: 12 }, (_, month) => month);

/** Selects a range of days within a month. A press on the month's name shows the months of its year. */
export function Calendar({ startDate, endDate, minDate, maxDate, onChange }: CalendarProps) {
  const [texts] = useState(() => dateTexts(i18nInstance.language));
  const [wished, setShown] = useState(endDate ?? startDate ?? maxDate);
  // A step of one year may lead beyond `minDate` or `maxDate`.
  const inRange = minDate && wished < minDate ? minDate : wished > maxDate ? maxDate : wished;
  const shown = dateKit(inRange).startOf('month').toDate();
  const [picksMonth, setPicksMonth] = useState(false);

  const unit = picksMonth ? 'year' : 'month';
  const isOffered = (day: Date, span: 'day' | 'month' | 'year') =>
    !(minDate && dateKit(day).isBefore(minDate, span)) && !dateKit(day).isAfter(maxDate, span);

  const step = (label: string, by: 1 | -1) => {
    const target = dateKit(shown).add(by, unit).toDate();
    const offered = isOffered(target, unit);
    return (
      <Button
        accessibilityLabel={label}
        disabled={!offered}
        disabledColor="mainBackground"
        opacity={offered ? 1 : 0.3}
        hitSlop={10}
        padding="s8"
        onPress={() => setShown(target)}
      >
        <Icon
          name="ChevronRight"
          width={16}
          height={16}
          color={COLORS.black}
          transform={by < 0 ? [{ rotate: '180deg' }] : undefined}
        />
      </Button>
    );
  };

  return (
    <Box gap="s12">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        {step(translate('common:spoken.previous'), -1)}
        <Button textVariant="secondary17-600" hitSlop={10} onPress={() => setPicksMonth(!picksMonth)}>
          {texts[unit](shown)}
        </Button>
        {step(translate('common:spoken.next'), 1)}
      </Box>

      {picksMonth ? (
        <View style={styles.grid}>
          {MONTHS.map((month) => {
            const first = dateKit(shown).month(month).toDate();
            const offered = isOffered(first, 'month');
            return (
              <Touchable
                key={month}
                style={styles.month}
                disabled={!offered}
                accessibilityRole="button"
                accessibilityLabel={texts.month(first)}
                onPress={() => {
                  setShown(first);
                  setPicksMonth(false);
                }}
              >
                <Text variant="secondary15-400" color={offered ? 'mainForeground' : 'iconsLight'}>
                  {texts.shortMonth(first)}
                </Text>
              </Touchable>
            );
          })}
        </View>
      ) : (
        <View style={styles.grid}>
          {daysOfMonth(shown)
            .slice(0, 7)
            .map((day) => (
              <View key={day.getDay()} style={styles.day}>
                <Text variant="secondary13-400">{texts.weekday(day)}</Text>
              </View>
            ))}
          {daysOfMonth(shown).map((day) => {
            const isStart = dateKit(day).isSame(startDate ?? null, 'day');
            const isEnd = dateKit(day).isSame(endDate ?? null, 'day');
            const isPicked = isStart || isEnd;
            const isBetween = Boolean(startDate && endDate && day >= startDate && day <= endDate);
            const offered = isOffered(day, 'day');
            if (!dateKit(day).isSame(shown, 'month')) return <View key={day.getTime()} style={styles.day} />;
            return (
              <Touchable
                key={day.getTime()}
                style={styles.day}
                disabled={!offered}
                accessibilityRole="button"
                accessibilityLabel={texts.day(day)}
                aria-selected={isPicked || isBetween}
                onPress={() => onChange(pickDay({ startDate, endDate }, day))}
              >
                {isBetween ? (
                  <View style={[styles.band, isStart && styles.bandStart, isEnd && styles.bandEnd]} />
                ) : null}
                <View style={[styles.disc, isPicked && styles.picked]}>
                  <Text
                    variant="secondary15-400"
                    color={isPicked ? 'mainBackground' : offered ? 'mainForeground' : 'iconsLight'}
                  >
                    {day.getDate()}
                  </Text>
                </View>
              </Touchable>
            );
          })}
        </View>
      )}
    </Box>
  );
}

const CELL = 44;
const DISC = 38;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', minHeight: 7 * CELL, alignContent: 'flex-start' },
  // Slightly less than a seventh and a third. Otherwise the layout of React Native 0.86 could round a full row to
  // more than the width of the grid, and the row would wrap.
  day: { width: '14.28%', height: CELL, alignItems: 'center', justifyContent: 'center' },
  month: { width: '33.33%', height: 1.75 * CELL, alignItems: 'center', justifyContent: 'center' },
  disc: { width: DISC, height: DISC, borderRadius: DISC / 2, alignItems: 'center', justifyContent: 'center' },
  picked: { backgroundColor: COLORS.mainGreen },
  band: {
    position: 'absolute',
    start: 0,
    end: 0,
    height: DISC,
    backgroundColor: COLORS.lightGreen014,
  },
  bandStart: { start: '50%' },
  bandEnd: { end: '50%' },
});
