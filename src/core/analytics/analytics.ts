import { env } from '@/core/env';
import { warn } from '@/core/errors/logError';
import { analytics } from '@/platform/analytics';

type EventParams = Record<string, string | number | boolean | undefined>;

/** Runs in production builds only. Never rejects, because a failure of the analytics must not break the app. */
async function tell(telling: () => Promise<void>): Promise<void> {
  if (env.ENV !== 'prod') return;
  try {
    await telling();
  } catch (error) {
    warn('Analytics failed:', error);
  }
}

export const analyticsLogEvent = (name: string, params?: EventParams) =>
  tell(() => analytics.logEvent(name, params));

export function setAnalyticsUserId(id: string): void {
  tell(() => analytics.setUserId(id));
}

export function setAnalyticsUserProps(props: Record<string, string>): void {
  tell(() => analytics.setUserProperties({ ...props }));
}

/**
 * Records a navigation. `source` is "main" for the bottom tabs and "user_icon" for what lies behind the avatar in the
 * headers.
 */
export const logNavigation = (source: 'main' | 'user_icon', section: string, subSection?: string) =>
  analyticsLogEvent('navigation', { source, section, ...(subSection && { sub_section: subSection }) });
