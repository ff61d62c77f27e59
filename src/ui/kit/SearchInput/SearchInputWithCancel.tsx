import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useTranslation } from '@/i18n';
import { Box } from '../Box';
import { Button } from '../Button';
import { SearchInput, type SearchInputProps } from './SearchInput';

interface SearchInputWithCancelProps extends Omit<SearchInputProps, 'ref'> {
  /** The search results. */
  data?: ArrayLike<unknown>;
}

export function SearchInputWithCancel({ data, onFocus, ...search }: SearchInputWithCancelProps) {
  const { t } = useTranslation();
  const field = useRef<TextInput>(null);
  const [cancelShown, setCancelShown] = useState(false);

  // After a press on "Cancel", the keyboard only closes when the caller has restored the full list.
  const isDone = !search.value && Boolean(data?.length) && !cancelShown;
  useEffect(() => {
    if (isDone) field.current?.blur();
  }, [isDone]);

  return (
    <Box flexDirection="row" alignItems="center" gap="s8">
      <SearchInput
        flex={1}
        {...search}
        ref={field}
        onFocus={(event) => {
          setCancelShown(true);
          onFocus?.(event);
        }}
      />
      {cancelShown ? (
        <Button
          textVariant="secondary17-500"
          color="green"
          onPress={() => {
            setCancelShown(false);
            search.onSearch?.('');
          }}
        >
          {t('common:alerts.cancel')}
        </Button>
      ) : null}
    </Box>
  );
}
