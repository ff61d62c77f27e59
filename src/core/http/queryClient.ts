import { QueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import type { ApiError } from './types';

const TEN_MINUTES = 600_000;
const REPEATS = 2;

/** A refusal stays one however often it is asked for. */
const mayPass = (error: ApiError) => isAxiosError(error) || error === '502 Bad Gateway';

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: TEN_MINUTES,
      refetchOnWindowFocus: false,
      networkMode: 'always',
      retry: (failures, error) => failures < REPEATS && mayPass(error as ApiError),
    },
    // A payment pressed without a connection fails at once and is not kept for later.
    mutations: { networkMode: 'always' },
  },
});
