import { nativeFaults } from './nativeFaults';

it.each([
  ['a text outside a text', {}, ['0'], 1],
  ['a role of the web', { accessibilityRole: 'listitem' }, null, 1],
  ['a style of the web', { style: { whiteSpace: 'nowrap' } }, null, 1],
  ['a length with a unit', { style: [{ width: '12px' }] }, null, 1],
  ['a token in the place of a colour', { style: { backgroundColor: 'mainBackground' } }, null, 1],
  ['a line lower than its letters', { style: { fontSize: 20, lineHeight: 21, paddingTop: 4 } }, null, 1],
  [
    'a line that cuts the tones of Thai',
    { style: { fontSize: 20, lineHeight: 21, paddingBottom: 4 } },
    null,
    1,
  ],
  [
    'nothing in a sound view',
    { accessibilityRole: 'button', style: { width: '50%', color: 'red' } },
    null,
    0,
  ],
])('the walk finds %s', (_, props, children, faults) => {
  expect([...nativeFaults({ type: 'View', props, children })]).toHaveLength(faults);
});
