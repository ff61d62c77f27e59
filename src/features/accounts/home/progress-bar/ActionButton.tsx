import { useTranslation } from '@/i18n';
import { Pressable, Text } from '@/ui/kit';

interface ActionButtonProps {
  title: string;
  subtitle: string;
  success: boolean;
  onPress: () => void;
}

export function ActionButton({ title, subtitle, success, onPress }: ActionButtonProps) {
  const { t } = useTranslation('home');
  return (
    <Pressable flex={1} justifyContent="center" gap="sz2" padding="sz10" onPress={onPress}>
      <Text variant="secondary14-500" color="progressBarActionButtonTitle" textAlign="left">
        {title}
      </Text>
      <Text
        variant="secondary12-400"
        color={success ? 'progressBarCompletedColor' : 'progressBarActionButtonSubtitle'}
        textAlign="left"
      >
        {success ? t('progressBar.completed') : subtitle}
      </Text>
    </Pressable>
  );
}
