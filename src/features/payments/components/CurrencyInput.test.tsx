import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { inApp } from '@/ui/inApp';
import { CurrencyInput } from './CurrencyInput';

const given = jest.fn();

function Form({ currency }: { currency?: string }) {
  const [value, setValue] = useState<number | null>(null);
  given(value);
  return <CurrencyInput label="Amount" currency={currency} value={value} onChange={setValue} />;
}

/** Every text is the whole text that the keyboard leaves in the field. A "|" marks the caret if it is not at the end. */
function type(...texts: string[]) {
  render(inApp(<Form />));
  const field = screen.getByLabelText<HTMLInputElement>('Amount');
  for (const text of texts) {
    const [before = '', after = ''] = text.split('|');
    const change = createEvent.input(field, { target: { value: before + after } });
    fireEvent(field, Object.assign(change, { selection: { end: before.length } }));
  }
  return [field.value, given.mock.lastCall?.[0]];
}

test.each([
  ['.50', '0.50', 0.5],
  [',05', '0.05', 0.05],
  ['12,50', '12.50', 12.5],
  ['12..5', '12.5', 12.5],
  ['١٢٫٥', '12.5', 12.5],
  ['-7 USD', '7', 7],
  ['x', '', null],
  ['0.0005', '0.0005', 0.0005],
  // It could be a thousand, so it must not look like one.
  ['1,250', '1.25', 1.25],
  ['1.000', '1.00', 1],
])('%s, typed key by key, is shown as %s', (keys, shown, amount) => {
  render(inApp(<Form />));
  const field = screen.getByLabelText<HTMLInputElement>('Amount');
  for (const key of keys) fireEvent.change(field, { target: { value: field.value + key } });
  expect([field.value, given.mock.lastCall]).toEqual([shown, [amount]]);
});

test.each([
  ['12,480.37 USD', '12480.37'],
  ['1,50,000', '150000'],
  ['Rp 1.500.000', '1500000'],
  ['1.000,50', '1000.50'],
  ['12 000', '12000'],
  ["CHF 1'250.50", '1250.50'],
  ['Rs.500', '500'],
  ['د.إ. ١٬٢٥٠٫٥٠', '1250.50'],
  ['1.2345678 BTC', '1.2345678'],
  ['.5', '0.5'],
])('%s, pasted, is shown as %s', (text, shown) => {
  expect(type(text)).toEqual([shown, Number(shown)]);
});

test.each([
  ['digits among the decimals', ['12.50', '12.7|50', '12.75|50', '12.75|0'], '12.750'],
  ['no digit before the point any more', ['12.50', '|.50'], '.50'],
  ['a point before the only digit', ['5', '.|5', '.2|5'], '.25'],
  ['a second point', ['12.50', '1.|2.50'], '12.50'],
  ['a comma between the thousands', ['1250', '1,|250'], '1250'],
  ['no point any more', ['12.50', '12|50'], '1250'],
  ['everything, by a pasted amount that could be a thousand', ['500', '1,250'], '1.25'],
  ['everything, by a pasted amount with the same digits', ['12.50', '1250 USD'], '1250'],
  ['everything, by a point', ['500', '.', '0.5'], '0.5'],
  ['no digit any more', ['5.', '|.'], ''],
])('changes only what the user changes: %s', (_, texts, shown) => {
  expect(type(...texts)).toEqual([shown, shown ? Number(shown) : null]);
});

test('takes points between thousands of rupiah, even if the keyboard is faster than the app', () => {
  render(inApp(<Form currency="IDR" />));
  const field = screen.getByLabelText<HTMLInputElement>('Amount');
  const press = (keys: string) => {
    for (const key of keys) fireEvent.change(field, { target: { value: field.value + key } });
  };
  press('1.500');
  fireEvent.change(field, { target: { value: '1.500.0' } });
  press('00');
  expect([field.value, given.mock.lastCall]).toEqual(['1500000', [1_500_000]]);
});

test.each([
  ['IDR', ['16,298.1154', '16298.115'], 16_298.115],
  ['IDR', ['16,298.115', '1298.115', '1298.15'], 1_298.15],
  ['IDR', ['1.523.456,789'], 1_523_456.789],
  ['IDR', ["16'298.115"], 16_298.115],
  ['IRR', ['۱۶٬۲۹۸٫۱۱۵'], 16_298.115],
  ['IDR', ['Rp 1.500.000.00'], 1_500_000],
  ['IDR', ['Rp.500,000'], 500_000],
  ['IDR', ['16,298.115', '1.500.000'], 1_500_000],
  ['IDR', ['16,298.115', '1.500'], 1_500],
])('in %s, %j is an amount of %d', (currency, texts, amount) => {
  render(inApp(<Form currency={currency} />));
  const field = screen.getByLabelText<HTMLInputElement>('Amount');
  for (const value of texts) fireEvent.change(field, { target: { value } });
  expect(given.mock.lastCall).toEqual([amount]);
});

test.each([
  ['KHR', '១.០០០'],
  ['IRR', '۱،۰۰۰'],
])('in %s, %s is a thousand, also if the keyboard types other digits', (currency, keys) => {
  render(inApp(<Form currency={currency} />));
  const field = screen.getByLabelText<HTMLInputElement>('Amount');
  for (const key of keys) fireEvent.change(field, { target: { value: field.value + key } });
  expect(field.value).toBe('1000');
});

test('shows a very small amount without an exponent', () => {
  render(inApp(<CurrencyInput label="Amount" value={5e-7} onChange={jest.fn()} />));
  expect(screen.getByLabelText<HTMLInputElement>('Amount').value).toBe('0.0000005');
});
