import type { KycField } from '@/api';
import { fillSection } from './section';

const section = (...fields: Partial<KycField>[]) => ({
  name: 'Personal',
  fields: fields.map((field, at) => ({ name: 'field', type: 'string', priority: -at, ...field }) as KycField),
});

it.each<[string, Partial<KycField>, string | boolean | undefined, unknown, boolean]>([
  ['sends a stored zero', { type: 'number', value: 0 }, undefined, '0', true],
  ['is incomplete when a stored text was cleared', { value: 'Leeds' }, '', '', false],
  ['is incomplete with blanks only', {}, '  ', '  ', false],
  ['sends `false` for a box that was never ticked', { type: 'boolean' }, undefined, false, true],
  ['sends `false` for a stored tick that was removed', { type: 'boolean', value: 1 }, false, false, true],
  ['does not send a hidden field', { hidden: true, value: 'secret' }, undefined, undefined, true],
  ['does not send a signature', { type: 'signature' }, undefined, undefined, true],
])('%s', (_, field, typed, sent, isComplete) => {
  const filled = fillSection(section(field), typed === undefined ? {} : { field: typed });
  expect(filled.data).toEqual(sent === undefined ? {} : { Personal: { field: sent } });
  expect(filled.isComplete).toBe(isComplete);
});

it('sorts fields by priority', () => {
  const { fields } = fillSection(section({ name: 'second' }, { name: 'first' }), {});
  expect(fields.map(({ name }) => name)).toEqual(['first', 'second']);
});
