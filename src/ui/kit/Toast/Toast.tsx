import {
  Pressable,
  type PressableProps,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { translate } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import { Text } from '@/platform/text';
import { COLORS } from '@/ui/theme';
import { closeSheets, isQuestionOpen } from '../BottomSheetCustom/Layer';
import { Icon, type IconName } from '../Icon';
import { styles } from './styles';

export interface ToastProps {
  text1?: string;
  text2?: string;
  icon: IconName;
  hide: () => void;
  props?: { buttonText?: string; onButtonPress?: () => void };
  /** The style for the type of toast, one of `styles`. */
  containerStyle?: StyleProp<ViewStyle>;
}

export function Toast({ text1, text2, icon, hide, props, containerStyle }: ToastProps) {
  const { width } = useWindowDimensions();
  const follow = () => {
    // The button opens another screen, and the sheets would cover it. A question still has to be answered first.
    if (!isQuestionOpen()) closeSheets();
    props?.onButtonPress?.();
  };
  return (
    <View
      {...screenReader.frame({ role: 'alert' })}
      style={[styles.card, { width: width - 32 }, containerStyle]}
    >
      <View style={styles.message}>
        <Icon name={icon} width={20} height={20} />
        <View style={styles.texts}>
          <Text style={styles.title}>{text1}</Text>
          {text2 ? <Text style={styles.subtitle}>{text2}</Text> : null}
          {props?.buttonText ? (
            <ToastButton style={styles.button} onPress={follow}>
              <Text style={styles.buttonText}>{props.buttonText}</Text>
            </ToastButton>
          ) : null}
        </View>
      </View>
      <ToastButton accessibilityLabel={translate('tickets:close.close')} style={styles.close} onPress={hide}>
        <Icon name="XMark" width={15} height={15} color={COLORS.greyPlaceholder} />
      </ToastButton>
    </View>
  );
}

/**
 * Keeps its press until the finger leaves it. react-native-toast-message 2.5 would take the press for a swipe as soon as
 * the finger moves by more than two points.
 */
const ToastButton = (props: PressableProps) => (
  <Pressable accessibilityRole="button" cancelable={false} {...props} />
);
