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
  /** The last cell grows with what it holds, and the title moves aside for it. */
  isRightGrowing?: boolean;
  /** Drawn in place of the back button, with the same press handler. */
  BackButtonComponent?: ReactElement<{ onPress?: () => void }>;
}

/** The last cell gives up what it does not need before a letter of the title is cut. */
const YIELDS = 100_000;

/**
 * A screen's header. The title stays centred between two cells of the same width: that of the back button, whose
 * word is long in some languages.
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
  // A bare arrow leaves more room to a long title.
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
