import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateDialog } from './types';

export const dateDialog: DateDialog = {
  // Android's dialog has no title.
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
