import { fireEvent, render, screen } from '@testing-library/react';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { inApp } from '@/ui/inApp';
import { CountriesPickerBottomSheet } from '../CountriesPickerBottomSheet';
import { PhoneInput, type PhoneInputProps } from './PhoneInput';

const countries = [
  { id: 1, name: 'Indonesia', alfa2: 'ID', phoneCode: '62' },
  { id: 2, name: 'Ukraine', alfa2: 'UA', phoneCode: '380' },
];

scriptBackend(() => ({ body: { countries } }));

const said = jest.fn();
const phone = (props: PhoneInputProps) =>
  inApp(
    <PhoneInput
      label="Phone"
      onChangePhone={said}
      onCountrySelect={({ name }) => said(name)}
      onBlur={() => said('left')}
      {...props}
    />,
  );

const field = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'Phone' });
const code = (text: string) => screen.findByRole('button', { name: text });

beforeEach(() => said.mockClear());

test('a stored number fills the empty field once, and selects its country', async () => {
  const { rerender } = render(phone({ value: '+380501234567' }));
  await code('UA +380');
  expect(field().value).toBe('501234567');
  rerender(phone({ value: '+628123456789' }));
  expect(field().value).toBe('501234567');
  expect(said.mock.calls).toEqual([['380', '501234567']]);
});

test('reports the number as typed, and in its normalised form on blur', async () => {
  render(phone({ selectedCountryId: 2 }));
  await code('UA +380');
  fireEvent.change(field(), { target: { value: '0501' } });
  fireEvent.blur(field());
  fireEvent.change(field(), { target: { value: '050 123 4567' } });
  fireEvent.blur(field());
  expect(field().value).toBe('501234567');
  expect(said.mock.calls).toEqual([
    ['380', '0501'],
    ['left'],
    ['380', '050 123 4567'],
    ['380', '501234567'],
    ['left'],
  ]);
});

test('selecting another country clears the number', async () => {
  const { rerender } = render(phone({}));
  fireEvent.change(field(), { target: { value: '812' } });
  rerender(phone({ selectedCountryId: 1 }));
  await code('ID +62');
  expect(field().value).toBe('812');

  said.mockClear();
  rerender(phone({ selectedCountryId: 2 }));
  fireEvent.click(await code('UA +380'));
  expect([field().value, said.mock.calls.length]).toEqual(['', 0]);

  fireEvent.change(field(), { target: { value: '50' } });
  fireEvent.click(await code('Indonesia 62'));
  expect(field().value).toBe('');
  expect(said.mock.calls).toEqual([['380', '50'], ['', ''], ['Indonesia']]);
});

test('reports the selected country when the list or the selection changes, but not on every re-render', async () => {
  const picker = (selectedCountryId: number) =>
    inApp(
      <CountriesPickerBottomSheet
        label="Country"
        selectedCountryId={selectedCountryId}
        onCountrySelect={({ name }) => said(name)}
        onChangeText={(name) => said('pressed', name)}
      />,
    );
  const { rerender } = render(picker(1));
  fireEvent.click(await code('Country, Indonesia'));
  rerender(picker(1));
  expect(said.mock.calls).toEqual([['Indonesia']]);

  fireEvent.change(await screen.findByPlaceholderText('Search country'), { target: { value: 'KRA ' } });
  fireEvent.click(await code('Ukraine'));
  expect(said.mock.calls.slice(1)).toEqual([['Ukraine'], ['pressed', 'Ukraine']]);
});
