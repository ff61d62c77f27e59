import { cloneElement, type ReactElement, type ReactNode, useState } from 'react';
import { BackButton } from '../BackButton';
import { Box, type BoxProps } from '../Box';
import { OnLight } from '../OnLight';
import { Text } from '../Text';

interface NavigationBarProps extends BoxProps {
  title?: ReactNode;
  showBackButtonText?: boolean;
  onBackPress?: () => void;
  rightComponent?: ReactNode;
  /** Lets the last cell grow with `rightComponent` and push the title aside. */
  isRightGrowing?: boolean;
  /** Rendered instead of the back button, with the same press handler. */
  BackButtonComponent?: ReactElement<{ onPress?: () => void }>;
}

/** The `flexShrink` of the last cell, which must give up its spare width before the title is truncated. */
const YIELDS = 100_000;

/**
 * The header of a screen. The title is centred between two cells of the same width. The back button determines that
 * width, because its label is long in some languages.
 */
export function NavigationBar({
  title,
  showBackButtonText = true,
  onBackPress,
  rightComponent,
  isRightGrowing = false,
  BackButtonComponent,
  backgroundColor = 'mainBackground',
  ...box
}: NavigationBarProps) {
  const [cellWidth, setCellWidth] = useState<number>();
  // Without its label, the back button leaves more space for a long title.
  const narrowestCell = showBackButtonText ? '20%' : '12%';
  const width = cellWidth || narrowestCell;
  const lastCell: BoxProps = isRightGrowing
    ? { minWidth: width, justifyContent: 'flex-end' }
    : { width, minWidth: rightComponent ? narrowestCell : 0, flexShrink: YIELDS };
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
        <Box
          minWidth={narrowestCell}
          alignItems="flex-start"
          onLayout={({ nativeEvent }) => setCellWidth(nativeEvent.layout.width)}
        >
          {BackButtonComponent ? (
            cloneElement(BackButtonComponent, { onPress: onBackPress })
          ) : (
            <BackButton showBackButtonText={showBackButtonText} onPress={onBackPress} />
          )}
        </Box>
        <Box flexGrow={1} flexShrink={1} alignItems="center" paddingHorizontal="s8">
          {typeof title === 'string' ? (
            <Text variant="primary20-600" numberOfLines={1} ellipsizeMode="tail" accessibilityRole="header">
              {title}
            </Text>
          ) : (
            title
          )}
        </Box>
        <Box flexDirection="row" {...lastCell}>
          {rightComponent}
        </Box>
      </OnLight>
    </Box>
  );
}
