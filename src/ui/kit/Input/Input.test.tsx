/*
 * Checks the text fields by rendering them into a DOM under the light theme and looking at what a
 * user or a screen reader would find. Most cases go through `draw`, which returns the input
 * element so that a test can send events to it and read its attributes. The locking test builds
 * its own tree, because it must wrap the field in `InputLock` and render it twice.
 */
import { ThemeProvider } from '@shopify/restyle';
import { fireEvent, render, screen } from '@testing-library/react';
import { lightTheme } from '@/ui/theme';
import { InputLock } from '../InputLock';
import { BottomSheetInput } from './BottomSheetInput';
import { Input, type InputProps } from './Input';

/**
 * The props are spread after the label, so a case can override it, but the lookup below still
 * expects "Name".
 */
const draw = (props: InputProps) => {
  render(
    <ThemeProvider theme={lightTheme}>
      <Input label="Name" {...props} />
    </ThemeProvider>,
  );
  return screen.getByLabelText<HTMLInputElement>('Name');
};

/**
 * Written exactly as the computed style reports them, because the test compares strings.
 */
const [GREY, GREEN, RED] = ['rgba(0,0,0,0.12)', 'rgba(33,182,127,1.00)', 'rgba(230,70,70,1.00)'];

// An empty message must count as no error, so that row expects the same colours as the plain
// field.
test.each<[string, InputProps, atRest?: string, focused?: string]>([
  ['plain', {}, GREY, GREEN],
  ['invalid', { invalid: true }, RED, RED],
  ['with an error', { errorText: { message: 'Too short' } }, RED, RED],
  ['with an empty message', { errorText: { message: '' } }, GREY, GREEN],
])('the border colour shows the state of a field: %s', (_, props, atRest, focused) => {
  const field = draw(props);
  expect(getComputedStyle(field).borderTopColor).toBe(atRest);
  fireEvent.focus(field);
  expect(getComputedStyle(field).borderTopColor).toBe(focused);
});

// The press on Show happens in both rows; with `canOpenSecret` false it must leave the text
// hidden.
test.each([
  [true, 'text'],
  [false, 'password'],
])('with `canOpenSecret` %s, a secret field has the type %s after a press on Show', (canOpenSecret, type) => {
  const field = draw({ isSecret: true, canOpenSecret });
  expect(field.type).toBe('password');
  fireEvent.click(screen.getByRole('button', { name: 'Show' }));
  expect(field.type).toBe(type);
});

// The email row mixes in a left-to-right mark, a space and a soft hyphen, all of which must go.
// The number row has 1 to 4 in four different scripts. The last two rows keep their blanks and
// Arabic digit, so cleaning must depend on the kind of field.
test.each<[string, InputProps, typed: string, reported: string]>([
  ['an email address has no blanks', { inputMode: 'email' }, '\u200Eann @x.\u00ADtest ', 'ann@x.test'],
  ['a number has plain digits', { keyboardType: 'number-pad' }, '\u0661\u06F2\u0E53\u096A', '1234'],
  ['a name stays as it is', {}, 'Ann \u0661 ', 'Ann \u0661 '],
  ['a password stays as it is', { isSecret: true }, ' \u0661 a', ' \u0661 a'],
])('%s', (_, props, typed, reported) => {
  const onChangeText = jest.fn();
  fireEvent.change(draw({ ...props, onChangeText }), { target: { value: typed } });
  expect(onChangeText).toHaveBeenCalledWith(reported);
});

test('neither the keyboard nor a password manager learns a secret', () => {
  const field = draw({ isSecret: true });
  expect(['autocomplete', 'autocorrect'].map((name) => field.getAttribute(name))).toEqual(['off', 'off']);
});

test('announces an error, and describes the field with it', () => {
  draw({ errorText: { message: 'Too short' } });
  // This query is itself a check, as it throws unless a field has both this name and this
  // description.
  screen.getByRole('textbox', { name: 'Name', description: 'Too short' });
  expect(device.said.at(-1)).toBe('Too short');
});

test.each([
  ['on a screen', Input],
  ['in a sheet', BottomSheetInput],
])('nothing can be typed into a field %s while its form is being sent', (_, Field) => {
  // Passes `readOnly={false}` explicitly, to show that the lock overrides it.
  const field = (isBusy: boolean) => (
    <ThemeProvider theme={lightTheme}>
      <InputLock when={isBusy}>
        <Field label="Name" readOnly={false} />
      </InputLock>
    </ThemeProvider>
  );
  const isReadOnly = () => screen.getByLabelText<HTMLInputElement>('Name').readOnly;
  const { rerender } = render(field(true));
  expect(isReadOnly()).toBe(true);
  // Updates the same tree, so this also proves that a mounted field unlocks again.
  rerender(field(false));
  expect(isReadOnly()).toBe(false);
});

test('the icon can be pressed while the field is disabled', () => {
  const onIconPress = jest.fn();
  draw({ editable: false, icon: 'Copy', iconLabel: 'Copy', onIconPress });
  fireEvent.click(screen.getByRole('button', { name: 'Copy' }));
  expect(onIconPress).toHaveBeenCalledTimes(1);
});
