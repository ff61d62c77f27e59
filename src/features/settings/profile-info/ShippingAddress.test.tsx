import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { queryClient } from '@/core/http/queryClient';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { inApp } from '@/ui/inApp';
import { ShippingAddress } from './ShippingAddress';

const countries = [{ id: 1, name: 'United Kingdom', alfa2: 'GB', phoneCode: '44' }];
const STORED = { countryId: 1, city: 'Leeds', streetName1: 'Park Row', postalCode: 'LS1', house: '4' };

afterEach(() => queryClient.clear());

const messages = () => screen.queryAllByText(/field is required|too short/).map((one) => one.textContent);

test.each([
  ['a stored address at once', STORED, [], ['Field content is too short']],
  [
    'a stored address without a country',
    { ...STORED, countryId: undefined, state: 'Yorkshire' },
    [],
    ['Country field is required'],
  ],
  [
    'a new address when the user has passed it over',
    null,
    ['City'],
    ['Country field is required', 'State field is required'],
  ],
])('names what is missing in %s', async (_, address, left, expected) => {
  scriptBackend(({ path }) => ({ body: path.endsWith('getSnapshot') ? { countries } : address }));
  render(inApp(<ShippingAddress />));
  await screen.findByLabelText('City');
  if (left.length) expect(messages()).toEqual([]);
  for (const label of left) {
    fireEvent.change(screen.getByLabelText(label), { target: { value: 'Leeds' } });
    fireEvent.blur(screen.getByLabelText(label));
  }
  await waitFor(() => expect(messages()).toEqual(expected));
});
