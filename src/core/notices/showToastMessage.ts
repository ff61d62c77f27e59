import Toast from 'react-native-toast-message';
import { screenReader } from '@/platform/screen-reader';
import { RV } from '@/ui/theme';

export type ToastType = 'success' | 'error' | 'info';

interface ToastRequest {
  type: ToastType;
  title: string;
  subtitle?: string;
  /** Shows a button. The toast stays when the button is pressed. */
  buttonText?: string;
  onButtonPress?: () => void;
}

export function showToastMessage({ type, title, subtitle, buttonText, onButtonPress }: ToastRequest) {
  screenReader.say([title, subtitle].filter(Boolean).join('. '));
  Toast.show({
    type,
    text1: title,
    text2: subtitle,
    visibilityTime: 8000,
    topOffset: RV(60),
    props: { buttonText, onButtonPress },
  });
}
