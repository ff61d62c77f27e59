import { MultiSelectBottomSheet, type MultiSelectProps } from './MultiSelectBottomSheet';
import { SingleSelectBottomSheet, type SingleSelectProps } from './SingleSelectBottomSheet';

export type SelectBottomSheetProps<Option> =
  ({ isMulti: true } & MultiSelectProps<Option>) | ({ isMulti?: false } & SingleSelectProps<Option>);

export const SelectBottomSheet = <Option,>(props: SelectBottomSheetProps<Option>) =>
  props.isMulti ? <MultiSelectBottomSheet {...props} /> : <SingleSelectBottomSheet {...props} />;
