import { useEffect } from 'react';
import { env } from '@/core/env';
import { warn } from '@/core/errors/logError';
import { analytics } from '@/platform/analytics';
import { errorRecorder } from '@/platform/error-recorder';

async function enableAnalytics() {
  if (env.ENV === 'prod') await analytics.collect(true);
  await errorRecorder.collect(true);
}

/** Switches on the analytics and the error recorder, which collect nothing until then. */
export function useStartCollecting(): void {
  useEffect(() => {
    enableAnalytics().catch((error) => warn('Nothing is collected:', error));
  }, []);
}
