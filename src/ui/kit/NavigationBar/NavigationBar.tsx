import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { BackButton } from '../BackButton';
import { Box, type BoxProps } from '../Box';
import { OnLight } from '../OnLight';
import { Text } from '../Text';

interface NavigationBarProps extends BoxProps {
  title?: ReactNode;
  showBackButtonText?: boolean;
  onBackPress?: () => void;
  rightComponent?: ReactNode;
  /** Drawn in place of the back button, with the same press handler. */
  BackButtonComponent?: ReactElement<{ onPress?: () => void }>;
}

/** A screen's header. The title stays centred between two cells of the same width. */
export function NavigationBar({
  title,
  showBackButtonText = true,
  onBackPress,
  rightComponent,
  BackButtonComponent,
  backgroundColor = 'mainBackground',
  ...box
}: NavigationBarProps) {
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      marginVertical="s10"
      zIndex={10}
      backgroundColor={backgroundColor}
      {...box}
    >
      <OnLight when={backgroundColor === 'mainBackground'}>
        <Box flex={1} alignItems="flex-start">
          {BackButtonComponent ? (
            cloneElement(BackButtonComponent, { onPress: onBackPress })
          ) : (
            <BackButton showBackButtonText={showBackButtonText} onPress={onBackPress} />
          )}
        </Box>
        <Box flex={3} alignItems="center">
          {typeof title === 'string' ? (
            <Text
              variant="primary20-600"
              numberOfLines={1}
              ellipsizeMode="tail"
              accessibilityRole="header"
              // The line is so low that letters reach below it, where a single line is cut.
              paddingBottom="sz2"
              marginBottom="-sz2"
            >
              {title}
            </Text>
          ) : (
            title
          )}
        </Box>
        {rightComponent ?? <Box flex={1} />}
      </OnLight>
    </Box>
  );
}
