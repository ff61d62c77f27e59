import { useState } from 'react';
import { askAgain } from '@/core/http/queryClient';

/** The props of a list that shows its spinner after a pull only, and not when it is read anew by itself. */
export function usePullToRefresh(refresh: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = () => {
    setRefreshing(true);
    askAgain();
    refresh().finally(() => setRefreshing(false));
  };
  return { refreshing, onRefresh };
}
