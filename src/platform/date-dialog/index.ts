import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateDialog } from './types';

/**
 * For a day from before a country changed its time zone, the clocks of the dialog and of Hermes 250829098 can differ by an
 * hour. Midnight would then belong to another day in the dialog, but noon does not.
 */
const atNoon = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), 12);

export const dateDialog: DateDialog = {
  // `title` is left out, because @react-native-community/datetimepicker 9.1 supports it only in its Material 3
  // dialog.
  pick: ({ value = new Date(), minimumDate, maximumDate }) =>
    new Promise((resolve, reject) =>
      DateTimePickerAndroid.open({
        mode: 'date',
        display: 'calendar',
        value: atNoon(value),
        minimumDate: minimumDate && atNoon(minimumDate),
        maximumDate: maximumDate && atNoon(maximumDate),
        onValueChange: (_event, date) => resolve(date),
        onDismiss: () => resolve(undefined),
        onError: reject,
      }),
    ),
};
