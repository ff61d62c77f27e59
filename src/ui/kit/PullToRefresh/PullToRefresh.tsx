import { RefreshControl, type RefreshControlProps } from 'react-native';
import { askAgain } from '@/core/http/queryClient';

interface PullToRefreshProps extends Partial<RefreshControlProps> {
  onRefresh: () => void;
}

/** A pull asks for all that is missing on the screen, not only for what the screen names. */
export const PullToRefresh = ({ onRefresh, refreshing = false, ...control }: PullToRefreshProps) => (
  <RefreshControl
    {...control}
    refreshing={refreshing}
    onRefresh={() => {
      askAgain();
      onRefresh();
    }}
  />
);
