import { useState } from 'react';
import { useSheet } from '../BottomSheetCustom';
import { SelectBottomSheet } from '../SelectBottomSheet';
import { FilterButton } from './FilterButton';

interface FilterSelectProps<Option> {
  options: readonly Option[];
  value: Option;
  labelOf: (option: Option) => string;
  onChange: (option: Option) => void;
  /** The title of the sheet. */
  title?: string;
}

/** A filter button with a sheet in which the user chooses one of the options. */
export function FilterSelect<Option extends string>({
  options,
  value,
  labelOf,
  onChange,
  title,
}: FilterSelectProps<Option>) {
  const sheet = useSheet();
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    setIsOpen(true);
    sheet.current?.present();
  };

  return (
    <>
      <FilterButton label={labelOf(value)} active={isOpen} onPress={open} />
      <SelectBottomSheet
        ref={sheet}
        label={title}
        data={options}
        value={value}
        getOptionLabel={labelOf}
        onChange={onChange}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  );
}
