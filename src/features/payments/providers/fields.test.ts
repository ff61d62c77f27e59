import { i18nInstance } from '@/i18n';
import { captions, choice, saved, text } from './fields';
import { one2PayWithdrawalFields } from './One2Pay';
import { phone } from './phone';
import { filling, readFields } from './readFields';
import { isKnownPayee, parseSavedDetails } from './savedDetails';

const BANKS = [{ code: 1, name: 'First' }];
const waiting = { data: undefined, isError: false, refetch: () => {} };
const bank = captions('bank');

test.each([
  ['a listed code travels as the list has it', choice('f', bank, BANKS), '1', { f: 1 }],
  ['an unlisted one may count as missing', choice('f', bank, BANKS, { unlisted: 'missing' }), 2, undefined],
  ['a list on its way holds the payment', choice('f', bank, waiting), 1, undefined],
  ['blanks are no value', text('f', bank), ' ', undefined],
  ['an emptied optional field does not travel', text('f', bank, { optional: true }), '', {}],
  [
    'a Kenyan number',
    phone('f', { country: 'KE', fallbackFormat: '' }),
    '254712123456',
    { f: '254712123456' },
  ],
  [
    'a short one filled up by a blank',
    phone('f', { country: 'EG', fallbackFormat: '' }),
    '20 234567890',
    undefined,
  ],
  ['a Ghanaian one for Kenya', phone('f', { country: 'KE', fallbackFormat: '' }), '233231234567', undefined],
])('%s', (_, field, value, extra) => {
  const reading = readFields([field], { f: value });
  expect(reading.isValid ? reading.extra : undefined).toEqual(extra);
});

test('a bank that came without a name goes by its code', () => {
  const { rows } = readFields([choice('f', bank, [{ code: 7, name: null }])], { f: 7 });
  expect(rows.get('f')?.[0]?.value).toBe('7');
});

test('saved details fill groups, and leave nothing of the payee before', () => {
  const fields = [text('bank.number', bank), text('bank.branch', bank, { optional: true })];
  const values = {
    'bank.branch': 'Old',
    ...filling(fields, saved('bank.number'), { bank: { number: '01' } }),
  };
  expect(readFields(fields, values).extra).toEqual({ bank: { number: '01' } });
});

test('One2Pay names a bank in Thai, sends its English name, and asks by the label alone', () => {
  const thai = jest.replaceProperty(i18nInstance, 'language', 'th');
  const { rows, extra, errors } = readFields(one2PayWithdrawalFields, { bankcode: '030', accname: 'Ann' });
  thai.restore();
  expect(rows.get('bankcode')?.[0]?.value).toBe('ธนาคารออมสิน');
  expect(extra.bankname).toBe('GOVERNMENT SAVINGS BANK');
  expect(errors).toEqual({ bankacc: 'Bank account number' });
});

const KNOWN = parseSavedDetails([{ params: '{' }, { params: '{"bank":{"a":"1","b":2},"name":"Ann"}' }]);

test.each([
  [{ bank: { b: '2', a: '1' }, name: 'Bo' }, ['bank'], true],
  [{ bank: { a: '1' } }, ['bank'], false],
  [{ name: 'Ann' }, undefined, true],
  [{ name: 'Ann', city: 'Oslo' }, undefined, false],
  [{}, undefined, false],
  [{}, ['iban'], false],
])('a payee who needs no statement: %j by %j', (extra, validatingFields, isKnown) => {
  expect(isKnownPayee(extra, KNOWN, validatingFields)).toBe(isKnown);
});
