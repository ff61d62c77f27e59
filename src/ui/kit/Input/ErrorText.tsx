import { useEffect } from 'react';
import { screenReader } from '@/platform/screen-reader';
import { Text, type TextProps } from '../Text';

/** What is wrong with a field comes up while the person is at the field, or already past it. */
export function useSaid(message: unknown) {
  useEffect(() => {
    if (message && typeof message === 'string') screenReader.say(message);
  }, [message]);
}

interface ErrorTextProps extends Omit<TextProps, 'children'> {
  message?: string;
}

/** The message of a rule, under a field that shows none itself. */
export function ErrorText({ message, ...text }: ErrorTextProps) {
  useSaid(message);
  return message ? (
    <Text variant="secondary14-400-danger" {...text}>
      {message}
    </Text>
  ) : null;
}
