import { goodDeliveryFormSchema } from './deliverySchema';
import { extractVideoId } from './videos';

const DELIVERY = {
  firstName: 'Lena',
  lastName: 'Okafor',
  city: 'Saint-Étienne',
  countryId: 8,
  address: '12 rue Haute',
  postalCode: '42000',
  phoneNumber: { phoneCode: '44', nationalNumber: '7400123456' },
};

it.each<[object, string?]>([
  [{}],
  [{ lastName: undefined }, 'Last Name field is required'],
  [{ countryId: undefined }, 'Country field is required'],
  [{ city: 'Paris 5' }, 'Symbol disallowed'],
  [{ address: '2 rue Haute' }, 'Field content is too short'],
  [{ postalCode: '1234567890123' }, 'Field content is too long'],
  [{ postalCode: '12--3' }, 'Invalid format'],
  [{ postalCode: '12_3' }, 'Use a combination of numbers, symbols and letters'],
  [{ phoneNumber: { phoneCode: '44' } }, 'Phone Number field is required'],
  [{ phoneNumber: { phoneCode: '44', nationalNumber: '74' } }, 'Invalid number format'],
])('the error for a delivery with %j is: %s', (...[change, message]) => {
  const { error } = goodDeliveryFormSchema.safeParse({ ...DELIVERY, ...change });
  expect(error?.issues.map((issue) => issue.message).join()).toBe(message);
});

const ID = 'aB3_-xYz901';

it.each([
  [`https://www.youtube.com/watch?t=5&v=${ID}`, ID],
  [`youtube.com/watch?v=${ID}&t=5`, ID],
  [`https://youtu.be/${ID}?t=5`, ID],
  [`https://www.youtube.com/embed/${ID}`, ID],
  [` ${ID} `, ID],
  [ID.slice(1), undefined],
  [`https://youtu.be/${ID}/../../x`, undefined],
  [`https://youtube.com/watch?v=${ID}');alert('`, undefined],
  [`https://youtube.com/channel/${ID}`, undefined],
  [12345678901, undefined],
])('extracts from %j the video id %s', (value, id) => {
  expect(extractVideoId(value)).toBe(id);
});
