import { Text, type TextProps } from '@/ui/kit';

/** A part of a sentence that can be pressed. */
export const TextLink = (props: TextProps) => (
  <Text variant="secondary16-500" color="greenTextButton" accessibilityRole="link" {...props} />
);
