import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { COLORS } from '@/ui/theme';
import { Box } from '../Box';
import { LoadingFailed } from '../LoadingFailed';

/** As much of a query as its view needs. */
export interface Read<Data> {
  data: Data | undefined;
  isError: boolean;
  refetch: () => unknown;
}

/** Several reads as one: there when all are, failed when one that is missing has failed. */
export function together<const Data extends readonly unknown[]>(
  ...reads: { [Place in keyof Data]: Read<Data[Place]> }
): Read<{ [Place in keyof Data]: Exclude<Data[Place], undefined> }> {
  const missing = reads.filter(({ data }) => data === undefined);
  return {
    // `map` forgets which place holds what.
    data: missing.length === 0 ? (reads.map(({ data }) => data) as never) : undefined,
    isError: missing.some(({ isError }) => isError),
    refetch: () => Promise.all(missing.filter(({ isError }) => isError).map(({ refetch }) => refetch())),
  };
}

export const Waiting = () => (
  <Box alignItems="center" paddingVertical="s48">
    <ActivityIndicator size="large" color={COLORS.grayTitles} />
  </Box>
);

interface QueryViewProps<Data> {
  query: Read<Data>;
  /** A spinner unless given. */
  waiting?: ReactNode;
  /** Shown in place of the children when there is nothing: `null` or an empty list, unless `isEmpty` says. */
  empty?: ReactNode;
  isEmpty?: (data: Data) => boolean;
  children: (data: Data) => ReactNode;
}

const isNothing = (data: unknown) => data === null || (Array.isArray(data) && data.length === 0);

/** A read in each of its states. What has arrived stays when a later request fails. */
export function QueryView<Data>({
  query: { data, isError, refetch },
  waiting = <Waiting />,
  empty,
  isEmpty = isNothing,
  children,
}: QueryViewProps<Data>): ReactNode {
  if (data === undefined) return isError ? <LoadingFailed onRetry={() => refetch()} /> : waiting;
  return empty !== undefined && isEmpty(data) ? empty : children(data);
}
