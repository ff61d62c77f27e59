import { useOutdatedQuery } from '@/core/http/changedData';
import { invalidate } from '@/core/http/queryClient';
import { LoadingFailed } from './LoadingFailed';

/**
 * Stands above data that could not be refetched since the user has changed it, or may have changed it. Without the
 * notice, the old data would say that nothing has happened, and the user would pay or send again. `paths` are the
 * operations that read the data.
 */
export function OutdatedNotice({ paths }: { paths: readonly string[] }) {
  const outdated = useOutdatedQuery(paths);
  return outdated ? (
    <LoadingFailed isCompact error={outdated.error} onRetry={() => invalidate(...paths)} />
  ) : null;
}
