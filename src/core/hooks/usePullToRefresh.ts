import { useState } from 'react';
import { retryFailedQueries } from '@/core/http/queryClient';

/** Returns the props for a list whose spinner is shown only after a pull, and not during an automatic refetch. */
export function usePullToRefresh(refresh: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = () => {
    setRefreshing(true);
    retryFailedQueries();
    refresh().finally(() => setRefreshing(false));
  };
  return { refreshing, onRefresh };
}
