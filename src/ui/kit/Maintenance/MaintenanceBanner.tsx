import { Box, type BoxProps } from '../Box';
import { Icon } from '../Icon';
import { Text } from '../Text';

interface MaintenanceBannerProps extends BoxProps {
  text: string;
}

export function MaintenanceBanner({ text, ...box }: MaintenanceBannerProps) {
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      marginTop="s30"
      paddingVertical="s12"
      paddingHorizontal="s16"
      borderRadius={6}
      borderWidth={1}
      backgroundColor="progressBarBackground"
      borderColor="progressBarBorder"
      {...box}
    >
      <Box width={28}>
        <Icon name="ExclamationCircle" width={20} height={20} color="#F69441" />
      </Box>
      <Text variant="secondary16-500" color="gray900" flexShrink={1}>
        {text}
      </Text>
    </Box>
  );
}
