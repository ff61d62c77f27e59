import { openOutside } from '@/core/links/openOutside';
import { Box } from '@/ui/kit/Box';
import { Text } from '@/ui/kit/Text';
import { readGreeting, type Span } from './greeting';

const INDENT = 16;

interface RichGreetingTextProps {
  /** The greeting as a rich-text document in JSON. */
  greetingMessage?: string;
  greetingMessagePlainText?: string;
}

/** The greeting that a depositor has written to the users who pay through them. */
export const RichGreetingText = ({ greetingMessage, greetingMessagePlainText }: RichGreetingTextProps) => (
  <Box gap="s4">
    {readGreeting(greetingMessage, greetingMessagePlainText).map(({ spans, depth, marker }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: only the order identifies the lines of a text
      <Box key={index} flexDirection="row" style={{ paddingStart: Math.max(depth - 1, 0) * INDENT }}>
        {depth > 0 && (
          <Text variant="secondary14-400" minWidth={INDENT + 6}>
            {marker}
          </Text>
        )}
        <Text flex={1} variant="secondary14-400" selectable>
          {spans.map(drawSpan)}
        </Text>
      </Box>
    ))}
  </Box>
);

function drawSpan({ text, marks, href }: Span, index: number) {
  const has = (...kinds: string[]) => kinds.some((kind) => marks.includes(kind));
  return (
    <Text
      key={index}
      variant={has('bold', 'strong') ? 'secondary14-600' : 'secondary14-400'}
      color="mainForeground"
      fontStyle={has('italic', 'em') ? 'italic' : undefined}
      textDecorationLine={href || has('underline') ? 'underline' : has('strike') ? 'line-through' : undefined}
      {...(href && { color: 'green', accessibilityRole: 'link', onPress: () => openOutside(href) })}
    >
      {text}
    </Text>
  );
}
