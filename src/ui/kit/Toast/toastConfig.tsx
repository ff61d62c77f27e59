import type { StyleProp, ViewStyle } from 'react-native';
import type { ToastConfigParams } from 'react-native-toast-message';
import type { IconName } from '../Icon';
import { styles } from './styles';
import { Toast, type ToastProps } from './Toast';

const draw =
  (icon: IconName, look: StyleProp<ViewStyle>) =>
  ({ text1 = '', text2 = '', hide, props }: ToastConfigParams<ToastProps['props']>) => (
    <Toast icon={icon} containerStyle={look} text1={text1} text2={text2} hide={hide} props={props} />
  );

/** How the toast host draws each type of toast. */
export const toastConfig = {
  success: draw('CheckCircle', styles.successToast),
  error: draw('XMarkCircle', styles.errorToast),
  info: draw('ExclamationCircle', styles.warningToast),
};
