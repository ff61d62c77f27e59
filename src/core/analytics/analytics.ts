import { env } from '@/core/env';
import { warn } from '@/core/errors/logError';
import { analytics } from '@/platform/analytics';

type EventParams = Record<string, string | number | boolean | undefined>;

/** In production builds only, and never failing: what the app tells of its use must not break that use. */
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

/** Where somebody went: from the bottom tabs, or from the avatar in the headers. */
export const logNavigation = (source: 'main' | 'user_icon', section: string, subSection?: string) =>
  analyticsLogEvent('navigation', { source, section, ...(subSection && { sub_section: subSection }) });
