import { useState } from 'react';
import { useDebounceValue } from '@/core/hooks/useDebounce';
import { getChangedAt, useIsOutdated } from '@/core/http/changedData';
import { invalidate } from '@/core/http/queryClient';
import { useTranslation } from '@/i18n';
import { LoadingFailed } from './LoadingFailed';

const ONE_SECOND = 1000;
const FIVE_SECONDS = 5 * ONE_SECOND;

/**
 * Stands above data that could not be refetched since the user has changed it, or may have changed it. Without the
 * notice, the old data would say that nothing has happened, and the user would pay or send again. `paths` are the
 * operations that read the data.
 */
export function OutdatedNotice({ paths }: { paths: readonly string[] }) {
  const { t } = useTranslation('common');
  const isOutdated = useIsOutdated(paths);
  // On a weak line the refetch often succeeds within seconds. A notice for so short a time would only move what lies
  // below.
  const isLasting = useDebounceValue(isOutdated, FIVE_SECONDS, false);
  // But who opens a screen to see whether a change has happened must not find the old data there without the notice. A
  // list that the change itself has begun anew was not opened by the user.
  const [openedAt] = useState(Date.now);
  const isOldFromStart = paths.every((path) => getChangedAt(path) < openedAt - ONE_SECOND);
  return isOutdated && (isLasting || isOldFromStart) ? (
    <LoadingFailed isCompact text={t('error.outdated')} onRetry={() => invalidate(...paths)} />
  ) : null;
}
