import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { ThemeProvider } from '@shopify/restyle';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { API_INSTANCE } from '@/core/http/apiInstance';
import { queryClient } from '@/core/http/queryClient';
import { lightTheme } from '@/ui/theme';
import { CountriesPickerBottomSheet } from '../CountriesPickerBottomSheet';
import { PhoneInput, type PhoneInputProps } from './PhoneInput';

const countries = [
  { id: 1, name: 'Indonesia', alfa2: 'ID', phoneCode: '62' },
  { id: 2, name: 'Ukraine', alfa2: 'UA', phoneCode: '380' },
];

API_INSTANCE.defaults.adapter = async (config) => ({
  status: 200,
  data: { countries },
  headers: {},
  config,
  statusText: '',
});

const metrics = {
  frame: { x: 0, y: 0, width: 393, height: 852 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const app = (children: ReactNode) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <QueryClientProvider client={queryClient}>
      <ThemeProvider theme={lightTheme}>
        <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
      </ThemeProvider>
    </QueryClientProvider>
  </SafeAreaProvider>
);

const said = jest.fn();
const phone = (props: PhoneInputProps) =>
  app(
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

test('a stored number fills the empty field once, with its country', async () => {
  const { rerender } = render(phone({ value: '+380501234567' }));
  await code('UA +380');
  expect(field().value).toBe('501234567');
  rerender(phone({ value: '+628123456789' }));
  expect(field().value).toBe('501234567');
  expect(said.mock.calls).toEqual([['380', '501234567']]);
});

test('what is typed is told as it is, and in its plain form when the field is left', async () => {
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

test('another country empties the number', async () => {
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

test('a chosen country is told when the list or the choice changes, not when the owner draws anew', async () => {
  const picker = (selectedCountryId: number) =>
    app(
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

  fireEvent.change(await screen.findByPlaceholderText('Search country'), { target: { value: 'KRA' } });
  fireEvent.click(await code('Ukraine'));
  expect(said.mock.calls.slice(1)).toEqual([['Ukraine'], ['pressed', 'Ukraine']]);
});
