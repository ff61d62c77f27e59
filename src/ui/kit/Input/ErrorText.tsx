import { Text } from '../Text';

/** The message of a rule, under a field that shows none itself. */
export const ErrorText = ({ message }: { message?: string }) =>
  message ? <Text variant="secondary14-400-danger">{message}</Text> : null;
