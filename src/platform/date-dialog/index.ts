import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateDialog } from './types';

export const dateDialog: DateDialog = {
  // `title` is left out, because @react-native-community/datetimepicker 9.1 supports it only in its Material 3
  // dialog.
  pick: ({ title, value = new Date(), ...options }) =>
    new Promise((resolve, reject) =>
      DateTimePickerAndroid.open({
        ...options,
        mode: 'date',
        display: 'calendar',
        value,
        onValueChange: (_event, date) => resolve(date),
        onDismiss: () => resolve(undefined),
        onError: reject,
      }),
    ),
};
