import { isUnanswered } from '@/core/http/failures';
import { LoadingFailed } from './LoadingFailed';

interface FailedTermsProps {
  reads: { isError: boolean; error: unknown; refetch: () => unknown }[];
}

/**
 * Stands beside a button that waits for the queries of `useTerms`. Tells why it keeps waiting, and offers a retry, when
 * there is no connection.
 */
export function FailedTerms({ reads }: FailedTermsProps) {
  const failed = reads.find(({ isError, error }) => isError && isUnanswered(error));
  return failed ? <LoadingFailed error={failed.error} onRetry={() => failed.refetch()} /> : null;
}
