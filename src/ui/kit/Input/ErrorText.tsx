import { useEffect } from 'react';
import { screenReader } from '@/platform/screen-reader';
import { Text, type TextProps } from '../Text';

/**
 * Makes screen readers announce an error message, because it appears while the user is still in the field or has
 * already left it.
 */
export function useSaid(message: unknown) {
  useEffect(() => {
    if (message && typeof message === 'string') screenReader.say(message);
  }, [message]);
}

interface ErrorTextProps extends Omit<TextProps, 'children'> {
  message?: string;
}

/** The error message of a validation rule, for a field that does not show the message itself. */
export function ErrorText({ message, ...text }: ErrorTextProps) {
  useSaid(message);
  return message ? (
    <Text variant="secondary14-400-danger" {...text}>
      {message}
    </Text>
  ) : null;
}
