import type { KycField } from '@/api';
import { fillSection } from './section';

const section = (...fields: Partial<KycField>[]) => ({
  name: 'Personal',
  fields: fields.map((field, at) => ({ name: 'field', type: 'string', priority: -at, ...field }) as KycField),
});

it.each<[string, Partial<KycField>, string | boolean | undefined, unknown, boolean]>([
  ['a stored nought', { type: 'number', value: 0 }, undefined, '0', true],
  ['a stored text that was emptied', { value: 'Leeds' }, '', '', false],
  ['blanks', {}, '  ', '  ', false],
  ['a box that nobody ticked', { type: 'boolean' }, undefined, false, true],
  ['a stored tick that was taken back', { type: 'boolean', value: 1 }, false, false, true],
  ['a hidden field', { hidden: true, value: 'secret' }, undefined, undefined, true],
  ['a signature', { type: 'signature' }, undefined, undefined, true],
])('%s', (_, field, typed, sent, isComplete) => {
  const filled = fillSection(section(field), typed === undefined ? {} : { field: typed });
  expect(filled.data).toEqual(sent === undefined ? {} : { Personal: { field: sent } });
  expect(filled.isComplete).toBe(isComplete);
});

it('shows fields by their priority', () => {
  const { fields } = fillSection(section({ name: 'second' }, { name: 'first' }), {});
  expect(fields.map(({ name }) => name)).toEqual(['first', 'second']);
});
