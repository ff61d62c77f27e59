/** How a sheet reads the options that its caller lists: texts and numbers stand for themselves. */
export interface OptionReaders<Option> {
  getOptionLabel?: (option: Option) => string;
  getOptionValue?: (option: Option) => unknown;
}

const fieldOf = (option: unknown, name: 'label' | 'value') =>
  typeof option === 'object' && option !== null ? (option as Record<string, unknown>)[name] : option;

export const getLabel = <Option>(option: Option, read: OptionReaders<Option>['getOptionLabel']) =>
  read ? read(option) : String(fieldOf(option, 'label') ?? '');

/** Two options are the same choice when their values are equal. */
export const getValue = <Option>(option: Option, read: OptionReaders<Option>['getOptionValue']) =>
  read ? read(option) : fieldOf(option, 'value');
