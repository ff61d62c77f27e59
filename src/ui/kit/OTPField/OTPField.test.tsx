import { act, createEvent, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import type { OTPFieldProps } from './CodeField';
import { OTPField } from './OTPField';

const cells = () => screen.getAllByRole<HTMLInputElement>('textbox');
const focused = () => cells().indexOf(document.activeElement as HTMLInputElement) + 1;

/** Types like a phone, whose change event also contains the position of the caret. */
const write = (cell: number, text: string, caret = text.length) => {
  const input = cells()[cell - 1] as HTMLInputElement;
  act(() => input.focus());
  const change = createEvent.input(input, { target: { value: text } });
  fireEvent(input, Object.assign(change, { selection: { start: caret, end: caret } }));
};

test.each<
  [string, OTPFieldProps, cell: number, text: string, said: [string, string], focus: number, caret?: number]
>([
  ['a digit moves the focus to the next cell', {}, 1, '7', ['7____', 'incomplete'], 2],
  ['a digit replaces the previous one', { defaultValue: '3' }, 1, '37', ['7____', 'incomplete'], 2],
  ['the same digit again also moves the focus', { defaultValue: '3' }, 1, '33', ['3____', 'incomplete'], 2],
  ['the last digit completes the code', { defaultValue: '1234' }, 5, '5', ['12345', 'completed'], 0],
  ['a part of a code fills the cells from the focused one', {}, 3, '12', ['__12_', 'incomplete'], 5],
  ['digits that do not fit are dropped', {}, 4, '1234', ['___12', 'incomplete'], 0],
  ['a whole code can be pasted into any cell', { length: 6 }, 3, '123456', ['123456', 'completed'], 0],
  [
    'a whole code removes the focus even without `blurOnLastCell`',
    { blurOnLastCell: false },
    2,
    '12345',
    ['12345', 'completed'],
    0,
  ],
  [
    'a whole code can be pasted after the digit of a cell',
    { defaultValue: '5333_' },
    4,
    '353333',
    ['53333', 'completed'],
    0,
  ],
  [
    'a whole code can be pasted before the digit of a cell',
    { defaultValue: '5333_' },
    4,
    '353333',
    ['35333', 'completed'],
    0,
    5,
  ],
  [
    'a pasted code may contain other characters',
    { length: 6, defaultValue: '7' },
    1,
    '7123-456 ',
    ['123456', 'completed'],
    0,
  ],
  ['digits of other scripts are accepted', {}, 1, '\u0661\u06F2\u0E53', ['123__', 'incomplete'], 4],
  ['a letter changes nothing', { defaultValue: '1' }, 2, 'x', ['1____', 'incomplete'], 2],
  ['a deleted digit leaves a gap', { defaultValue: '12345' }, 2, '', ['1_345', 'incomplete'], 1],
])('%s', (_, props, cell, text, said, focus, caret = text.length) => {
  const onChange = jest.fn();
  render(<OTPField {...props} onChange={onChange} />);
  write(cell, text, caret);
  expect(onChange.mock.calls).toEqual([said]);
  expect(focused()).toBe(focus);
});

test('digits that are typed before the focus has moved on go into the next cells', () => {
  const onChange = jest.fn();
  render(<OTPField defaultValue="35" onChange={onChange} />);
  // On Android, the focus moves only some time after `focus` has been called.
  const focus = jest.spyOn(HTMLElement.prototype, 'focus').mockImplementation();
  for (const text of ['37', '375', '3751', '375']) write(1, text);
  // The focus now passes the second cell on its way to the third one.
  fireEvent.focus(cells()[1] as HTMLInputElement);
  for (const text of ['4', '46']) write(2, text);
  focus.mockRestore();
  const codes = ['75___', '75___', '751__', '75___', '754__', '7546_'];
  expect(onChange.mock.calls.map(([code]) => code)).toEqual(codes);
});

test('backspace in an empty cell moves to the previous cell and deletes nothing', () => {
  const onChange = jest.fn();
  render(<OTPField defaultValue="12" onChange={onChange} />);
  const third = cells()[2] as HTMLInputElement;
  act(() => third.focus());
  const press = createEvent.keyDown(third, { key: 'Backspace' });
  fireEvent(third, press);
  expect([focused(), press.defaultPrevented, onChange.mock.calls.length]).toEqual([2, true, 0]);
});

/** Treats every complete code as wrong and clears it. */
function Owner() {
  const [code, setCode] = useState('');
  return <OTPField value={code} onChange={(value, status) => setCode(status === 'completed' ? '' : value)} />;
}

test('a parent that controls the value can clear the code', () => {
  render(<Owner />);
  write(1, '1234');
  expect(cells().map(({ value }) => value)).toEqual(['1', '2', '3', '4', '']);
  write(5, '5');
  expect(cells().map(({ value }) => value)).toEqual(['', '', '', '', '']);
});

test('`onBlur` is called only when none of the cells has the focus any more', () => {
  jest.useFakeTimers();
  const onBlur = jest.fn();
  render(<OTPField onBlur={onBlur} />);
  write(1, '1');
  act(() => jest.runAllTimers());
  expect(onBlur).not.toHaveBeenCalled();
  act(() => cells()[1]?.blur());
  act(() => jest.runAllTimers());
  expect(onBlur).toHaveBeenCalledTimes(1);
});
