import type { StyleProp, ViewStyle } from 'react-native';
import { LAYOUT } from '@/ui/theme';
import { Box } from './Box';
import { Button } from './Button';
import { Text } from './Text';

const MIN_WIDTH = LAYOUT.window.width * 0.3;

interface TabProps {
  title: string;
  isActive?: boolean;
  minWidth?: number;
  tabStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function Tab({ title, isActive = false, minWidth = MIN_WIDTH, tabStyle, onPress }: TabProps) {
  return (
    <Button accessibilityRole="tab" aria-selected={isActive} flex={1} minWidth={minWidth} onPress={onPress}>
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
