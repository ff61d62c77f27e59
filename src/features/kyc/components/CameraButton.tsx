import { Icon, Pressable, Text } from '@/ui/kit';
import { RV } from '@/ui/theme';

interface CameraButtonProps {
  title: string;
  disabled: boolean;
  onPress: () => void;
}

export function CameraButton({ title, disabled, onPress }: CameraButtonProps) {
  return (
    <Pressable
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="s10"
      padding="s16"
      borderStyle="dashed"
      borderWidth={1}
      borderRadius={RV(10)}
      borderColor="iconsLight"
      opacity={disabled ? 0.5 : 1}
      disabled={disabled}
      onPress={() => onPress()}
    >
      <Icon name="Camera" />
      <Text variant="secondary14-500" color="mainForeground">
        {title}
      </Text>
    </Pressable>
  );
}
