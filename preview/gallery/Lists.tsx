import { useState } from 'react';
import { Box } from '@/ui/kit/Box';
import { EmptyState } from '@/ui/kit/EmptyState';
import { FilterSelect } from '@/ui/kit/FilterButton';
import { HistoryList, type HistoryListEntry } from '@/ui/kit/HistoryList';
import { Icon } from '@/ui/kit/Icon';
import { Pagination } from '@/ui/kit/Pagination';
import { Text } from '@/ui/kit/Text';
import { DateFilter, type PeriodName } from '@/ui/sheets/DateFilter';
import { HistoryListEmptyState } from '@/ui/sheets/HistoryListEmptyState';
import { HistoryListSkeleton } from '@/ui/sheets/HistoryListSkeleton';

const STATUSES = ['All', 'Open', 'Closed'];
const days = ['14 May 2026', '13 May 2026'];
const history = days.flatMap((day): HistoryListEntry<string>[] => [
  { type: 'date', value: day },
  { type: 'item', value: '+ $ 250.00' },
  { type: 'item', value: '- $ 40.00' },
]);

export function Lists() {
  const [page, setPage] = useState(5);
  const [period, setPeriod] = useState<PeriodName>('this_month');
  const [status, setStatus] = useState('All');
  return (
    <>
      <DateFilter value={period} onChange={setPeriod} />
      <FilterSelect options={STATUSES} value={status} labelOf={String} onChange={setStatus} />
      <Box height={360}>
        <HistoryList data={history} renderItemInnerContent={(amount) => <Text>{amount}</Text>} />
      </Box>
      <HistoryListEmptyState containerStyle={{}} />
      <EmptyState picture={<Icon name="EmptyTickets" />} text="Nothing was found" />
      <EmptyState
        picture={<Icon name="EmptyTickets" />}
        title="No tickets yet"
        text="Ask us, and the answer will appear here."
        action={{ label: 'Add a ticket', onPress: () => {} }}
      />
      <HistoryListSkeleton />
      {[1, 4, 12].map((pages) => (
        <Pagination key={pages} pages={pages} currentPage={Math.min(page, pages)} onChangePage={setPage} />
      ))}
      <Pagination pages={3} currentPage={0} onChangePage={setPage} onChangeTake={() => {}} />
    </>
  );
}
