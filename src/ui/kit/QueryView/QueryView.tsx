import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { COLORS } from '@/ui/theme';
import { Box } from '../Box';
import { LoadingFailed } from '../LoadingFailed';

/** The part of a query that `QueryView` needs. */
export interface Read<Data> {
  data: Data | undefined;
  isError: boolean;
  error: unknown;
  refetch: () => unknown;
}

/** Combines queries into one. It has data when all of them have, and has failed when one without data has failed. */
export function combineQueries<const Data extends readonly unknown[]>(
  ...queries: { [Index in keyof Data]: Read<Data[Index]> }
): Read<{ [Index in keyof Data]: Exclude<Data[Index], undefined> }> {
  const missing = queries.filter(({ data }) => data === undefined);
  return {
    // `map` returns an array type instead of the tuple.
    data: missing.length === 0 ? (queries.map(({ data }) => data) as never) : undefined,
    isError: missing.some(({ isError }) => isError),
    error: missing.find(({ isError }) => isError)?.error,
    refetch: () => Promise.all(missing.filter(({ isError }) => isError).map(({ refetch }) => refetch())),
  };
}

export const Spinner = () => (
  <Box alignItems="center" paddingVertical="s40">
    <ActivityIndicator size="large" color={COLORS.grayTitles} />
  </Box>
);

interface QueryViewProps<Data> {
  query: Read<Data>;
  /** Default: a spinner. */
  waiting?: ReactNode;
  /** Rendered instead of the children if `isEmpty` returns true, by default for `null` and an empty list. */
  empty?: ReactNode;
  isEmpty?: (data: Data) => boolean;
  /** Without it, only a failure is shown. */
  children?: (data: Data) => ReactNode;
}

const isNothing = (data: unknown) => data === null || (Array.isArray(data) && data.length === 0);

/** Renders a query in each of its states. Data that has loaded stays visible when a later request fails. */
export function QueryView<Data>({
  query: { data, isError, error, refetch },
  waiting = <Spinner />,
  empty,
  isEmpty = isNothing,
  children,
}: QueryViewProps<Data>): ReactNode {
  if (data === undefined)
    return isError ? <LoadingFailed error={error} onRetry={() => refetch()} /> : waiting;
  return empty !== undefined && isEmpty(data) ? empty : children?.(data);
}
