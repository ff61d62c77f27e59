import { RefreshControl, type RefreshControlProps } from 'react-native';
import { retryFailedQueries } from '@/core/http/queryClient';

interface PullToRefreshProps extends Partial<RefreshControlProps> {
  onRefresh: () => void;
}

/** Pulling repeats all failed requests of the open screens, not only those that `onRefresh` covers. */
export const PullToRefresh = ({ onRefresh, refreshing = false, ...control }: PullToRefreshProps) => (
  <RefreshControl
    {...control}
    refreshing={refreshing}
    onRefresh={() => {
      retryFailedQueries();
      onRefresh();
    }}
  />
);
