import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { inApp } from '@/ui/inApp';
import { Select, type SelectProps } from './Select';

const BANKS = ['Alpha', 'Cable', 'Dog'].map((name, id) => ({ id, name }));
type Bank = (typeof BANKS)[number];
const [ALPHA, CABLE, DOG] = BANKS as [Bank, Bank, Bank];

const said = jest.fn();

/** Keeps what is chosen, as a form does. */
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
  ['one choice closes the sheet', {}, ['Cable'], [[CABLE], ['blur']], 'Bank, Cable'],
  ['the same choice counts again', { value: DOG }, ['Dog'], [[DOG], ['blur']], 'Bank, Dog'],
  [
    'several choices stand in their order',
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
    'all are all on offer, whether they can be pressed or not',
    { isMulti: true, showSelectAll: true, getOptionDisabled: ({ id }: Bank) => id === 2 },
    ['Dog', 'Select All', 'Select All'],
    [
      [BANKS, 'selectAll'],
      [[], 'deselectAll'],
    ],
    'Bank, Choose',
  ],
  [
    'as many choices that are no longer on offer are not all',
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

test('a search narrows what is shown and not what all means', async () => {
  await open({ isMulti: true, searchable: true, showSelectAll: true });
  fireEvent.change(screen.getByPlaceholderText('Search'), { target: { value: 'AB' } });
  const shown = screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'));
  expect(shown.filter((name) => BANKS.some((bank) => bank.name === name))).toEqual(['Cable']);
  press('Select All');
  expect(said).toHaveBeenCalledWith(BANKS, 'selectAll');
});

test("shows the error under a trigger of the caller's own", () => {
  render(inApp(<Form customComponent="Choose a bank" errorText="A bank is needed" />));
  expect(screen.getByText('A bank is needed')).toBeTruthy();
});
