import dayjs from 'dayjs';
import { NativeModules } from 'react-native';

const ONE_HOUR = 3_600_000;
const ONE_DAY = 24 * ONE_HOUR;

const open = jest.fn();
Object.assign(NativeModules, {
  RNCDatePicker: { open },
  RNCTimePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
});
// The library looks up its native modules on import, so the mocks above have to come first.
const { dateDialog }: typeof import('.') = require('.');

it.each([-1, 0, 1])(
  'the dialog shows and returns the right days if its clock is %i hours ahead',
  async (ahead) => {
    let shown: string[] = [];
    open.mockImplementation(async ({ value, minimumDate, maximumDate }) => {
      const days = [value, minimumDate, maximumDate];
      shown = days.map((time) => dayjs(time + ahead * ONE_HOUR).format('YYYY-MM-DD'));
      // The user presses the next day. Android keeps the time of day.
      return { action: 'dateSetAction', timestamp: value + ONE_DAY };
    });

    const picked = await dateDialog.pick({
      title: 'Birthday',
      value: new Date(1980, 4, 12),
      minimumDate: new Date(1925, 4, 20, 0, 30),
      maximumDate: new Date(2007, 4, 20, 23, 30),
    });
    expect(shown).toEqual(['1980-05-12', '1925-05-20', '2007-05-20']);
    expect(dayjs(picked).format('YYYY-MM-DD')).toBe('1980-05-13');
  },
);
