import type { KycField, KycFormData, KycSection } from '@/api';

export type FieldValues = KycFormData[string];

const WITHOUT_DATA: KycField['type'][] = ['none', 'splitter', 'signature'];

export const holdsData = ({ type }: KycField) => !WITHOUT_DATA.includes(type);

const storedValue = ({ type, value }: KycField) =>
  type === 'boolean' ? Boolean(value) : String(value ?? '');

/**
 * Merges the typed values of a section over the stored ones, for display and for submission. Hidden fields are left
 * out.
 */
export function fillSection(section: KycSection | undefined, typed: FieldValues) {
  const fields = (section?.fields ?? [])
    .filter(({ hidden }) => !hidden)
    .sort((one, other) => one.priority - other.priority);
  const entries = fields
    .filter(holdsData)
    .map((field) => [field.name, typed[field.name] ?? storedValue(field)] as const);
  const values: FieldValues = Object.fromEntries(entries);
  const data: KycFormData = section && entries.length > 0 ? { [section.name]: values } : {};
  const isComplete = entries.every(([, value]) => typeof value === 'boolean' || value.trim() !== '');
  return { fields, values, data, isComplete };
}
