import { useState } from 'react';
import { RV } from '@/ui/theme';
import { Box } from '../Box';
import { ChevronDownButton } from '../ChevronDownButton';
import { Text, type TextProps } from '../Text';

interface CollapsedTextProps extends Omit<TextProps, 'children' | 'numberOfLines'> {
  children: string;
  numOfLines: number;
}

/** Shows at most `numOfLines` lines of a text, with a button for the rest if the text is longer. */
export function CollapsedText({ children, numOfLines, ...text }: CollapsedTextProps) {
  const [expanded, setExpanded] = useState(false);
  const [wholeHeight, setWholeHeight] = useState(0);
  const [shownHeight, setShownHeight] = useState(0);
  const isCut = wholeHeight > shownHeight + 1;

  return (
    <Box flexDirection="row" alignItems="flex-start" flexShrink={1} gap="s6">
      <Box flexShrink={1}>
        <Text
          {...text}
          numberOfLines={expanded ? undefined : numOfLines}
          onLayout={({ nativeEvent }) => !expanded && setShownHeight(nativeEvent.layout.height)}
        >
          {children}
        </Text>
        {/*
         * An invisible copy of the whole text to measure its height, because react-native-web 0.21 has no
         * `onTextLayout`.
         */}
        <Text
          {...text}
          aria-hidden
          importantForAccessibility="no"
          style={{ position: 'absolute', start: 0, end: 0, opacity: 0 }}
          onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
        >
          {children}
        </Text>
      </Box>
      {isCut && (
        <ChevronDownButton size={RV(18)} isExpanded={expanded} onPress={() => setExpanded(!expanded)} />
      )}
    </Box>
  );
}
