import type { ViewStyle } from 'react-native';
import type { GlobalNotification } from '@/api';
import type { IconName } from '@/ui/kit/Icon';
import { styles } from '@/ui/kit/Toast';

const GAP = 10;

export interface PlacedNotice extends GlobalNotification {
  /** `null` until the card has been measured. */
  height: number | null;
  /** The distance from the top of the stack. */
  offset: number;
}

/** Returns the notices that the user has not dismissed, one below the other. */
export function placeNotices(
  notices: GlobalNotification[],
  closed: number[],
  heights: Partial<Record<number, number>>,
): PlacedNotice[] {
  let offset = 0;
  return notices
    .filter(({ id }) => !closed.includes(id))
    .map((notice) => {
      const height = heights[notice.id] ?? null;
      const placed = { ...notice, height, offset };
      if (height) offset += height + GAP;
      return placed;
    });
}

interface NoticeLook {
  style: ViewStyle;
  icon: IconName;
}

const INFORMATION: NoticeLook = { style: styles.infoToast, icon: 'ExclamationCircleInfo' };

const looks: Partial<Record<string, NoticeLook>> = {
  error: { style: styles.errorToast, icon: 'ExclamationCircleError' },
  success: { style: styles.successToast, icon: 'CheckCircle' },
  warning: { style: styles.warningToast, icon: 'ExclamationTriangle' },
};

export const getToastConfig = (type: string) => looks[type] ?? INFORMATION;
