import { useState } from 'react';
import { RV } from '@/ui/theme';
import { Box } from '../Box';
import { ChevronDownButton } from '../ChevronDownButton';
import { Text, type TextProps } from '../Text';

interface CollapsedTextProps extends Omit<TextProps, 'children' | 'numberOfLines'> {
  children: string;
  numOfLines: number;
}

/** At most so many lines of a text, with a button that shows the rest when there is any. */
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
        {/* Stands behind the text at the same width, only to be measured: not every target tells the lines. */}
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
