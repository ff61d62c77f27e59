import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { inApp } from '@/ui/inApp';
import { CurrencyInput } from './CurrencyInput';

const given = jest.fn();

function Form() {
  const [value, setValue] = useState<number | null>(null);
  given(value);
  return <CurrencyInput label="Amount" value={value} onChange={setValue} />;
}

test.each<[keys: string | string[], shown: string, amount: number | null]>([
  ['.50', '0.50', 0.5],
  [',05', '0.05', 0.05],
  ['12,50', '12.50', 12.5],
  ['-7 USD', '7', 7],
  ['x', '', null],
  // Pasted in one go.
  [['12,480.37 USD'], '12480.37', 12480.37],
])('%s, typed key by key, is shown as %s', (keys, shown, amount) => {
  render(inApp(<Form />));
  const field = screen.getByLabelText<HTMLInputElement>('Amount');
  for (const key of keys) fireEvent.change(field, { target: { value: field.value + key } });
  expect([field.value, given.mock.lastCall]).toEqual([shown, [amount]]);
});

test('shows a very small amount without an exponent', () => {
  render(inApp(<CurrencyInput label="Amount" value={5e-7} onChange={jest.fn()} />));
  expect(screen.getByLabelText<HTMLInputElement>('Amount').value).toBe('0.0000005');
});
