import type { ViewStyle } from 'react-native';
import type { IconName } from '@/ui/kit/Icon';
import { styles } from '@/ui/kit/Toast';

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
