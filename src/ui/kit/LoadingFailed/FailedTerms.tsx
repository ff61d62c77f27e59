import { areAwaited, type Terms } from '@/core/hooks/useTerms';
import { LoadingFailed } from './LoadingFailed';

/** Stands beside a button that waits for the same queries. Tells why it keeps waiting, and offers a retry. */
export function FailedTerms({ reads }: { reads: Terms[] }) {
  const failed = reads.find((read) => read.isError && areAwaited(read));
  return failed ? <LoadingFailed isCompact error={failed.error} onRetry={() => failed.refetch()} /> : null;
}
