import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ToastConfigParams } from 'react-native-toast-message';
import type { IconName } from '../Icon';
import { styles } from './styles';
import { Toast, type ToastProps } from './Toast';

const draw =
  (icon: IconName, look: StyleProp<ViewStyle>) =>
  ({ text1 = '', text2 = '', hide, props, isVisible }: ToastConfigParams<ToastProps['props']>) => (
    // react-native-toast-message 2.5 keeps the last toast mounted above the screen, where screen readers must not
    // find it.
    <View aria-hidden={!isVisible} importantForAccessibility={isVisible ? 'auto' : 'no-hide-descendants'}>
      <Toast icon={icon} containerStyle={look} text1={text1} text2={text2} hide={hide} props={props} />
    </View>
  );

/** Renders each type of toast for the toast's host. */
export const toastConfig = {
  success: draw('CheckCircle', styles.successToast),
  error: draw('XMarkCircle', styles.errorToast),
  info: draw('ExclamationCircle', styles.warningToast),
};
