import type { ReactElement } from 'react';
import { Box, Icon, Text } from '@/ui/kit';

interface StepProps {
  heading: string;
  description: string | ReactElement;
  picture: ReactElement;
  onPress?: () => void;
}

/** A step of the guide, hung on the line that joins them. */
export const Step = ({ heading, description, picture, onPress }: StepProps) => (
  <Box gap="s12">
    <Box flexDirection="row" alignItems="center" gap="s12">
      <Icon name="AnalysisStepDot" />
      <Text variant="secondary17-600">{heading}</Text>
    </Box>
    <Box gap="s12" paddingStart="s28">
      <Text variant="secondary16-400" accessibilityRole={onPress && 'link'} onPress={onPress}>
        {description}
      </Text>
      {picture}
    </Box>
  </Box>
);
