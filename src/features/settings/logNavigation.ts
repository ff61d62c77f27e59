import { analyticsLogEvent } from '@/core/utils';

/** Tells the analytics where somebody went from the avatar in the headers. */
export function logNavigation(section: string, subSection?: string): void {
  analyticsLogEvent('navigation', {
    source: 'user_icon',
    section,
    ...(subSection && { sub_section: subSection }),
  });
}
