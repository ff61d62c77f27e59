import { HAS_LETTER_OR_NUMBER_PATTERN, HAS_LETTER_PATTERN, PERSON_NAME_FORMAT_PATTERN } from './patterns';
import { createAddressLineSchema, createNameSchema, createPostalCodeSchema } from './userText';

const FIELDS = {
  name: createNameSchema({ required: true, minLength: 2, maxLength: 10 }),
  address: createAddressLineSchema(),
  postalCode: createPostalCodeSchema(),
};

type Field = keyof typeof FIELDS;

it.each<[Field, string, string]>([
  ['name', '  Anne   Marie\u00A0\n', 'Anne Marie'],
  ['name', 'O\u2019Neil\u2013Li', "O'Neil-Li"],
  ['name', 'Hawai\u02BBi', "Hawai'i"],
  ['name', 'e\u0301'.repeat(10), '\u00E9'.repeat(10)],
  ['name', '\u{323B0}'.repeat(10), '\u{323B0}'.repeat(10)],
  ['name', 'किरण', 'किरण'],
  ['address', '\n 5  High St. \r\n Flat #2/½ (rear)\rc-o\n', '5 High St.\nFlat #2/½ (rear)\nc-o'],
  ['address', '  ', ''],
  ['postalCode', 'LS2  7HY', 'LS2 7HY'],
  ['postalCode', '١٢٣٤٥\u20136789', '١٢٣٤٥-6789'],
])('normalises the %s %j to %j', (field, typed, taken) => {
  expect(FIELDS[field].parse(typed)).toBe(taken);
});

it.each<[Field, string, ...string[]]>([
  ['name', '   ', 'REQUIRED'],
  ['name', '\u{323B0}', 'TOO_SHORT'],
  ['name', 'Maximiliane', 'TOO_LONG'],
  ['name', '7', 'INVALID_CHARACTERS', 'TOO_SHORT'],
  ['name', 'St. John', 'INVALID_CHARACTERS'],
  ['name', 'Al\u00A0Bo', 'INVALID_CHARACTERS'],
  ['name', 'Al\nBo', 'INVALID_CHARACTERS'],
  ['name', 'Al\uD83D', 'INVALID_CHARACTERS'],
  ['name', 'Al\u{3347A}', 'INVALID_CHARACTERS'],
  ['name', 'Al - Bo', 'INVALID_FORMAT'],
  ['name', 'Al\u02BC', 'INVALID_FORMAT'],
  ['name', '\u0301\u0301', 'INVALID_FORMAT'],
  ['address', 'High St; 5', 'INVALID_CHARACTERS'],
  ['address', 'High St\u20285', 'INVALID_CHARACTERS'],
  ['address', 'High St\r\n \r\n5', 'INVALID_FORMAT'],
  ['address', '#/', 'INVALID_FORMAT'],
  ['postalCode', '12/34', 'INVALID_CHARACTERS'],
  ['postalCode', '12 -34', 'INVALID_FORMAT'],
])('refuses the %s %j', (field, typed, ...codes) => {
  expect(FIELDS[field].safeParse(typed).error?.issues).toMatchObject(
    codes.map((code) => ({ params: { code } })),
  );
});

it('recognises all letters, numbers and marks of Unicode 17', () => {
  const everyCharacter = Array.from({ length: 0x110000 }, (_, at) => String.fromCodePoint(at));
  const known = everyCharacter.filter(
    (one) => PERSON_NAME_FORMAT_PATTERN.test(one) || HAS_LETTER_OR_NUMBER_PATTERN.test(one),
  );
  const counts = [HAS_LETTER_PATTERN, HAS_LETTER_OR_NUMBER_PATTERN, PERSON_NAME_FORMAT_PATTERN].map(
    (pattern) => known.filter((one) => pattern.test(one)).length,
  );
  expect(counts).toEqual([145_672, 147_596, 148_215]);
});
