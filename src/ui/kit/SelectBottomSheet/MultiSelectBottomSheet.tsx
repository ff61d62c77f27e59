import { type ReactNode, useState } from 'react';
import { useTranslation } from '@/i18n';
import { useSheet } from '../BottomSheetCustom';
import { Box } from '../Box';
import { SearchInput } from '../SearchInput';
import { type MultiSelectOnChangeAction, MultiSelectOnChangeActions } from './MultiSelectOnChangeActions';
import { getLabel, getValue, type OptionReaders } from './option';
import { SelectBottomSheetView, type SelectSheetProps, SelectSheetTitle } from './SelectBottomSheetView';
import { SelectRow } from './SelectRow';

export interface MultiSelectProps<Option> extends SelectSheetProps, OptionReaders<Option> {
  data: readonly Option[];
  /** The selected options, in the order in which they were selected. */
  value?: readonly Option[] | null;
  defaultValue?: readonly Option[];
  onChange?: (selection: Option[], action: MultiSelectOnChangeAction) => void;
  getOptionDisabled?: (option: Option) => boolean;
  showSelectAll?: boolean;
  selectAllLabel?: string;
  searchable?: boolean;
  searchPlaceholder?: string;
  renderItem?: (row: { label: string; selected: boolean; disabled?: boolean }) => ReactNode;
  customHeader?: (props: { label: string }) => ReactNode;
}

/** A sheet for selecting several options. A press selects or deselects an option, and the sheet stays open. */
export function MultiSelectBottomSheet<Option>(props: MultiSelectProps<Option>) {
  const {
    ref,
    data,
    value,
    defaultValue,
    onChange,
    getOptionLabel,
    getOptionValue,
    getOptionDisabled,
    showSelectAll = false,
    selectAllLabel,
    searchable = false,
    searchPlaceholder,
    renderItem,
    customHeader,
    ...sheet
  } = props;
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  const view = useSheet(ref, () => setSearch(''));

  const [own, setOwn] = useState(value ?? defaultValue ?? []);
  const selection = ('value' in props ? value : own) ?? [];
  const idOf = (option: Option) => getValue(option, getOptionValue);
  const chosen = new Set(selection.map(idOf));
  const isAllChosen = data.every((option) => chosen.has(idOf(option)));

  const change = (next: Option[], action: MultiSelectOnChangeAction) => {
    setOwn(next);
    onChange?.(next, action);
  };

  const toggle = (option: Option) => {
    const pressed = idOf(option);
    if (chosen.has(pressed)) {
      change(
        selection.filter((other) => idOf(other) !== pressed),
        MultiSelectOnChangeActions.REMOVE,
      );
    } else change([...selection, option], MultiSelectOnChangeActions.ADD);
  };

  const allRow = { label: selectAllLabel ?? t('common:selectAll'), selected: isAllChosen };
  const selectAll =
    showSelectAll && data.length > 0 ? (
      <SelectRow
        {...allRow}
        isMulti
        onPress={() =>
          isAllChosen
            ? change([], MultiSelectOnChangeActions.DESELECT_ALL)
            : change([...data], MultiSelectOnChangeActions.SELECT_ALL)
        }
      >
        {renderItem?.(allRow)}
      </SelectRow>
    ) : null;

  const sought = search.trim().toLowerCase();
  const shown = sought
    ? data.filter((option) => getLabel(option, getOptionLabel).toLowerCase().includes(sought))
    : data;

  return (
    <SelectBottomSheetView
      {...sheet}
      ref={view}
      headerComponent={
        customHeader ??
        (({ label }) => (
          <>
            <SelectSheetTitle>{label}</SelectSheetTitle>
            {searchable ? null : selectAll}
          </>
        ))
      }
      searchComponent={
        searchable ? (
          <Box>
            <SearchInput
              marginHorizontal="s16"
              marginBottom="s12"
              asBottomSheet
              value={search}
              placeholder={searchPlaceholder ?? t('common:search')}
              onSearch={setSearch}
            />
            {selectAll}
          </Box>
        ) : undefined
      }
      data={shown}
      extraData={selection}
      keyExtractor={(option) => String(idOf(option))}
      renderItem={({ item }) => {
        const row = {
          label: getLabel(item, getOptionLabel),
          selected: chosen.has(idOf(item)),
          disabled: getOptionDisabled?.(item) ?? false,
        };
        return (
          <SelectRow {...row} isMulti onPress={() => toggle(item)}>
            {renderItem?.(row)}
          </SelectRow>
        );
      }}
    />
  );
}
