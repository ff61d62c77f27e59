import { QueryClient } from '@tanstack/react-query';
import { isConnectionFailure } from './isConnectionFailure';

const TEN_MINUTES = 600_000;
const REPEATS = 2;

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: TEN_MINUTES,
      refetchOnWindowFocus: false,
      networkMode: 'always',
      retry: (failures, error) => failures < REPEATS && isConnectionFailure(error),
    },
    // A payment pressed without a connection fails at once and is not kept for later.
    mutations: { networkMode: 'always' },
  },
});
