import { nativeFaults } from './nativeFaults';

it.each([
  ['a text outside `Text`', {}, ['0'], 1],
  ['a role that only the web has', { accessibilityRole: 'listitem' }, null, 1],
  ['a style that only the web has', { style: { whiteSpace: 'nowrap' } }, null, 1],
  ['a length with a unit', { style: [{ width: '12px' }] }, null, 1],
  ['a theme token instead of a colour', { style: { backgroundColor: 'mainBackground' } }, null, 1],
  ['a line that cuts its letters', { style: { fontSize: 20, lineHeight: 21, paddingTop: 4 } }, null, 1],
  [
    'a line that cuts the tone marks of Thai',
    { style: { fontSize: 20, lineHeight: 21, paddingBottom: 4 } },
    null,
    1,
  ],
  [
    'no fault in a valid view',
    { accessibilityRole: 'button', style: { width: '50%', color: 'red' } },
    null,
    0,
  ],
])('finds %s', (_, props, children, faults) => {
  expect([...nativeFaults({ type: 'View', props, children })]).toHaveLength(faults);
});
