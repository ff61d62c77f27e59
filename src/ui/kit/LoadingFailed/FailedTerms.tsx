import { areAwaited, type TermsQuery } from '@/core/hooks/useTerms';
import { LoadingFailed } from './LoadingFailed';

/** Stands beside a button that waits for the same queries. Tells why it keeps waiting, and offers a retry. */
export function FailedTerms({ termsQueries }: { termsQueries: TermsQuery[] }) {
  const failed = termsQueries.find((query) => query.isError && areAwaited(query));
  return failed ? <LoadingFailed isCompact error={failed.error} onRetry={() => failed.refetch()} /> : null;
}
