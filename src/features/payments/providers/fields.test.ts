import { i18nInstance } from '@/i18n';
import { captions, choice, lettersAndDigits, saved, text } from './fields';
import { one2PayWithdrawalFields } from './One2Pay';
import { phone } from './phone';
import { filling, readFields } from './readFields';
import { isKnownPayee, parseSavedDetails } from './savedDetails';

const BANKS = [{ code: 1, name: 'First' }];
const waiting = { data: undefined, isError: false, error: null, refetch: () => {} };
const bank = captions('bank');

test.each([
  ['a listed code is sent as it is in the list', choice('f', bank, BANKS), '1', { f: 1 }],
  ['an unlisted code can count as missing', choice('f', bank, BANKS, { unlisted: 'missing' }), 2, undefined],
  ['a list that is still loading blocks the payment', choice('f', bank, waiting), 1, undefined],
  ['blanks count as missing', text('f', bank), ' ', undefined],
  [
    'marks without width and blanks at the ends are dropped before the rules apply',
    text('f', bank, { rules: [lettersAndDigits] }),
    '\u200B0xAb\u2060٣ ',
    { f: '0xAb3' },
  ],
  ['blanks between words stay', text('f', bank), 'Ann Lee\n', { f: 'Ann Lee' }],
  ['an empty optional field is not sent', text('f', bank, { optional: true }), '', {}],
  [
    'a Kenyan phone number is accepted for Kenya',
    phone('f', { country: 'KE', fallbackFormat: '' }),
    '254712123456',
    { f: '254712123456' },
  ],
  [
    'a blank does not count as a digit of a phone number',
    phone('f', { country: 'EG', fallbackFormat: '' }),
    '20 234567890',
    undefined,
  ],
  [
    'a Ghanaian phone number is refused for Kenya',
    phone('f', { country: 'KE', fallbackFormat: '' }),
    '233231234567',
    undefined,
  ],
])('%s', (_, field, value, extra) => {
  const reading = readFields([field], { f: value });
  expect(reading.isValid ? reading.extra : undefined).toEqual(extra);
});

test('an option without a name is shown by its code', () => {
  const { rows } = readFields([choice('f', bank, [{ code: 7, name: null }])], { f: 7 });
  expect(rows.get('f')?.[0]?.value).toBe('7');
});

test('saved details fill nested fields, and clear the details of the previous payee', () => {
  const fields = [text('bank.number', bank), text('bank.branch', bank, { optional: true })];
  const values = {
    'bank.branch': 'Old',
    ...filling(fields, saved('bank.number'), { bank: { number: '01' } }),
  };
  expect(readFields(fields, values).extra).toEqual({ bank: { number: '01' } });
});

test('of two banks with the same code, a saved one is recognised by its name', () => {
  const twins = choice('f', bank, [...BANKS, { code: 1, name: 'Second' }], { sendsNameAs: 'name' });
  const record = { f: 1, name: 'Second' };
  expect(readFields([twins], filling([twins], saved('f'), record)).extra).toEqual(record);
});

test('One2Pay shows the Thai name of a bank, sends the English one, and reports a missing field by its label alone', () => {
  const thai = jest.replaceProperty(i18nInstance, 'language', 'th');
  const { rows, extra, errors } = readFields(one2PayWithdrawalFields, { bankcode: '030', accname: 'Ann' });
  thai.restore();
  expect(rows.get('bankcode')?.[0]?.value).toBe('ธนาคารออมสิน');
  expect(extra.bankname).toBe('GOVERNMENT SAVINGS BANK');
  expect(errors).toEqual({ bankacc: 'Bank account number' });
});

const KNOWN = parseSavedDetails([
  { params: '{' },
  { params: '{"bank":{"a":"1","b":2},"name":"Ann","iban":" DE 1\\u200B"}' },
]);

test.each([
  [{ bank: { b: '2', a: '1' }, name: 'Bo' }, ['bank'], true],
  [{ iban: 'DE 1' }, ['iban'], true],
  [{ bank: { a: '1' } }, ['bank'], false],
  [{ name: 'Ann' }, undefined, true],
  [{ name: 'Ann', city: 'Oslo' }, undefined, false],
  [{}, undefined, false],
  [{}, ['iban'], false],
])('checks whether %j is a known payee, compared by %j', (extra, validatingFields, isKnown) => {
  expect(isKnownPayee(extra, KNOWN, validatingFields)).toBe(isKnown);
});
