import { useEffect } from 'react';
import { env } from '@/core/env';
import { warn } from '@/core/errors/logError';
import { analytics } from '@/platform/analytics';
import { errorRecorder } from '@/platform/error-recorder';

async function enableAnalytics() {
  if (env.ENV === 'prod') await analytics.collect(true);
  await errorRecorder.collect(true);
}

/** Until now nothing of the app's use or failures has left the phone. */
export function useStartCollecting(): void {
  useEffect(() => {
    enableAnalytics().catch((error) => warn('Nothing is collected:', error));
  }, []);
}
