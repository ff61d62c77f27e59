import { QueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';

/** No answer of the backend came through. A refusal stays one however often it is asked for; this may pass. */
export const isConnectionFailure = (failure: unknown) =>
  isAxiosError(failure) || failure === '502 Bad Gateway';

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

/** What these operations have answered is out of date: it is asked for anew, at once where it is shown. */
export const invalidate = (...paths: string[]) =>
  Promise.all(paths.map((path) => queryClient.invalidateQueries({ queryKey: [path] })));
