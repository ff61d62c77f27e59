import type { ReactNode } from 'react';
import { Box } from '../Box';
import { Text } from '../Text';

interface ConfirmQuestionProps {
  picture: ReactNode;
  title: string;
  text?: string;
}

/** The content of a `ConfirmSheet` that shows a picture above its question. */
export const ConfirmQuestion = ({ picture, title, text }: ConfirmQuestionProps) => (
  <Box alignItems="center" gap="s12" paddingTop="s12">
    {picture}
    <Text variant="primary20-600" textAlign="center" accessibilityRole="header">
      {title}
    </Text>
    {text ? (
      <Text variant="secondary16-400" color="grayTitles" textAlign="center">
        {text}
      </Text>
    ) : null}
  </Box>
);
