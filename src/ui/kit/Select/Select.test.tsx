import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { inApp } from '@/ui/inApp';
import { Select, type SelectProps } from './Select';

const BANKS = ['Alpha', 'Cable', 'Dog'].map((name, id) => ({ id, name }));
type Bank = (typeof BANKS)[number];
const [ALPHA, CABLE, DOG] = BANKS as [Bank, Bank, Bank];

const said = jest.fn();

/** Keeps the selection in its state, as a form does. */
function Form(props: Partial<SelectProps<Bank>>) {
  const [value, setValue] = useState(props.value);
  const field = {
    label: 'Bank',
    placeholder: 'Choose',
    data: BANKS,
    getOptionLabel: ({ name }: Bank) => name,
    getOptionValue: ({ id }: Bank) => id,
    onBlur: () => said('blur'),
    ...props,
    value,
    onChange: (...change: unknown[]) => {
      said(...change);
      setValue(change[0] as Bank);
    },
  };
  return <Select {...(field as SelectProps<Bank>)} />;
}

async function open(props: Partial<SelectProps<Bank>>) {
  render(inApp(<Form {...props} />));
  press(/^Bank, /);
  await screen.findByRole('button', { name: 'Cable' });
}

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));

beforeEach(() => said.mockClear());

test.each<[string, Partial<SelectProps<Bank>>, string[], unknown[][], string]>([
  ['selecting an option closes the sheet', {}, ['Cable'], [[CABLE], ['blur']], 'Bank, Cable'],
  ['selecting the same option again is reported', { value: DOG }, ['Dog'], [[DOG], ['blur']], 'Bank, Dog'],
  [
    'several options are kept in the order of selection',
    { isMulti: true },
    ['Dog', 'Alpha', 'Dog'],
    [
      [[DOG], 'add'],
      [[DOG, ALPHA], 'add'],
      [[ALPHA], 'remove'],
    ],
    'Bank, Alpha',
  ],
  [
    '“Select All” includes disabled options',
    { isMulti: true, showSelectAll: true, getOptionDisabled: ({ id }: Bank) => id === 2 },
    ['Dog', 'Select All', 'Select All'],
    [
      [BANKS, 'selectAll'],
      [[], 'deselectAll'],
    ],
    'Bank, Choose',
  ],
  [
    'selected options that no longer exist do not count for “Select All”',
    { isMulti: true, showSelectAll: true, value: [7, 8, 9].map((id) => ({ id, name: `Old ${id}` })) },
    ['Select All'],
    [[BANKS, 'selectAll']],
    'Bank, Alpha, Cable, Dog',
  ],
])('%s', async (_, props, pressed, reported, field) => {
  await open(props);
  for (const name of pressed) press(name);
  expect(said.mock.calls).toEqual(reported);
  expect(screen.getByRole('button', { name: field })).toBeTruthy();
});

test('a search filters the visible options, but not what “Select All” selects', async () => {
  await open({ isMulti: true, searchable: true, showSelectAll: true });
  fireEvent.change(screen.getByPlaceholderText('Search'), { target: { value: 'AB ' } });
  const shown = screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'));
  expect(shown.filter((name) => BANKS.some((bank) => bank.name === name))).toEqual(['Cable']);
  press('Select All');
  expect(said).toHaveBeenCalledWith(BANKS, 'selectAll');
});

test('“Select All” appears together with the options', async () => {
  render(inApp(<Form isMulti showSelectAll data={[]} isLoading />));
  press(/^Bank, /);
  await screen.findByText('Select');
  expect(screen.queryByRole('button', { name: 'Select All' })).toBeNull();
});

test('shows the error below a custom trigger', () => {
  render(inApp(<Form customComponent="Choose a bank" errorText="A bank is needed" />));
  expect(screen.getByText('A bank is needed')).toBeTruthy();
});
