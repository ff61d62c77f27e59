import { useState } from 'react';
import { Box } from '@/ui/kit/Box';
import { HistoryList, type HistoryListEntry } from '@/ui/kit/HistoryList';
import { Pagination } from '@/ui/kit/Pagination';
import { Text } from '@/ui/kit/Text';
import { DateFilter } from '@/ui/sheets/DateFilter';
import { HistoryListEmptyState } from '@/ui/sheets/HistoryListEmptyState';
import { HistoryListSkeleton } from '@/ui/sheets/HistoryListSkeleton';

const days = ['14 May 2026', '13 May 2026'];
const history = days.flatMap((day): HistoryListEntry<string>[] => [
  { type: 'date', value: day },
  { type: 'item', value: '+ $ 250.00' },
  { type: 'item', value: '- $ 40.00' },
]);

export function Lists() {
  const [page, setPage] = useState(5);
  return (
    <>
      <DateFilter defaultValue="this_month" />
      <Box height={360}>
        <HistoryList data={history} renderItemInnerContent={(amount) => <Text>{amount}</Text>} />
      </Box>
      <HistoryListEmptyState containerStyle={{}} />
      <HistoryListSkeleton />
      {[1, 4, 12].map((pages) => (
        <Pagination key={pages} pages={pages} currentPage={Math.min(page, pages)} onChangePage={setPage} />
      ))}
      <Pagination pages={3} currentPage={0} onChangePage={setPage} onChangeTake={() => {}} />
    </>
  );
}
