import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, Pressable } from 'react-native';
import { useDebounceValue } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, FilterSelect, SearchInput } from '@/ui/kit';
import { DateFilter } from '@/ui/sheets';
import type { TicketFilter } from './useTicketList';

const SEARCH_DEBOUNCE_MS = 1000;
const STATUSES = ['all', 'open', 'closed'] as const;

interface TicketFiltersProps {
  filter: TicketFilter;
  onChange: (change: Partial<TicketFilter>) => void;
}

export function TicketFilters({ filter, onChange }: TicketFiltersProps) {
  return (
    <Pressable accessible={false} focusable={false} tabIndex={-1} onPress={Keyboard.dismiss}>
      <Box gap="s12" paddingVertical="s12">
        <DebouncedSearchInput filter={filter} onChange={onChange} />
        <Box flexDirection="row" flexWrap="wrap" gap="s8">
          <TicketTypeFilter filter={filter} onChange={onChange} />
          <DateFilter value={filter.period} onChange={(period) => onChange({ period })} />
        </Box>
      </Box>
    </Pressable>
  );
}

function DebouncedSearchInput({ filter, onChange }: TicketFiltersProps) {
  const { t } = useTranslation('common');
  const [text, setText] = useState(filter.search);
  const settled = useDebounceValue(text, SEARCH_DEBOUNCE_MS).trim();
  const report = useEffectEvent((search: string) => {
    if (search !== filter.search) onChange({ search });
  });
  useEffect(() => report(settled), [settled]);
  return <SearchInput value={text} placeholder={t('search')} onSearch={setText} />;
}

function TicketTypeFilter({ filter, onChange }: TicketFiltersProps) {
  const { t } = useTranslation('tickets');
  return (
    <FilterSelect
      options={STATUSES}
      value={STATUSES.find((status) => status === filter.status) ?? 'all'}
      labelOf={(status) => t(`ticketTypeFilter.${status}`)}
      onChange={(status) => onChange({ status: status === 'all' ? undefined : status })}
    />
  );
}
