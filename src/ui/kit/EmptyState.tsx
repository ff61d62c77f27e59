import type { ReactNode } from 'react';
import { Box, type BoxProps } from './Box';
import { Button } from './Button';
import { Text } from './Text';

interface EmptyStateProps extends BoxProps {
  picture: ReactNode;
  title?: string;
  text: string;
  /** A button that leads to where the user can fill the list. */
  action?: { label: string; onPress: () => void };
}

export const EmptyState = ({ picture, title, text, action, children, ...box }: EmptyStateProps) => (
  <Box alignItems="center" justifyContent="center" gap="s12" paddingVertical="s32" {...box}>
    {picture}
    {title ? (
      <>
        <Text variant="primary20-600" textAlign="center">
          {title}
        </Text>
        <Text variant="secondary14-400" textAlign="center">
          {text}
        </Text>
      </>
    ) : (
      <Text variant="secondary16-400" color="grayTitles" textAlign="center">
        {text}
      </Text>
    )}
    {action ? (
      <Button
        variant="primary"
        size="sm"
        marginTop="s12"
        textProps={{ paddingHorizontal: 's10' }}
        onPress={action.onPress}
      >
        {action.label}
      </Button>
    ) : null}
    {children}
  </Box>
);
