import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { Box } from './Box';
import { Button } from './Button';
import { Text } from './Text';

interface TabProps {
  title: string;
  isActive?: boolean;
  /** Default: 30% of the window's width. */
  minWidth?: number;
  tabStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function Tab({ title, isActive = false, minWidth, tabStyle, onPress }: TabProps) {
  const { width } = useWindowDimensions();
  return (
    <Button
      accessibilityRole="tab"
      aria-selected={isActive}
      flex={1}
      minWidth={minWidth ?? width * 0.3}
      onPress={onPress}
    >
      <Box
        flex={1}
        alignItems="center"
        paddingBottom="s10"
        borderColor="green"
        borderBottomWidth={isActive ? 2 : 0}
        style={tabStyle}
      >
        <Text variant="secondary16-500" color={isActive ? 'mainForeground' : 'textSubtitle'}>
          {title}
        </Text>
      </Box>
    </Button>
  );
}
