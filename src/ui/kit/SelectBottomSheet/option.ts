/**
 * Functions that read the label and the value of an option. By default, these are the fields `label` and `value`, or
 * the option itself if it is a string or a number.
 */
export interface OptionReaders<Option> {
  getOptionLabel?: (option: Option) => string;
  getOptionValue?: (option: Option) => unknown;
}

const fieldOf = (option: unknown, name: 'label' | 'value') =>
  typeof option === 'object' && option !== null ? (option as Record<string, unknown>)[name] : option;

export const getLabel = <Option>(option: Option, read: OptionReaders<Option>['getOptionLabel']) =>
  read ? read(option) : String(fieldOf(option, 'label') ?? '');

/** Options with equal values count as the same option. */
export const getValue = <Option>(option: Option, read: OptionReaders<Option>['getOptionValue']) =>
  read ? read(option) : fieldOf(option, 'value');
