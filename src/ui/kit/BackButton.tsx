import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n';
import { ButtonIcon, type ButtonIconProps } from './ButtonIcon';

interface BackButtonProps extends Partial<Omit<ButtonIconProps, 'onPress'>> {
  onPress?: () => void;
  showBackButtonText?: boolean;
}

export function BackButton({ onPress, showBackButtonText = true, ...button }: BackButtonProps) {
  const { t } = useTranslation('common');
  const navigation = useNavigation();

  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <ButtonIcon
      accessibilityLabel={t('back')}
      gap="s12"
      variant="greenTransparentButton"
      hitSlop={10}
      textVariant="secondary16-400"
      iconName="BackButton"
      onPress={onPress ?? goBack}
      {...button}
    >
      {showBackButtonText ? t('back') : ''}
    </ButtonIcon>
  );
}
