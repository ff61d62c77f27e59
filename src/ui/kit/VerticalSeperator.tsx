import { Box, type BoxProps } from './Box';

export function VerticalSeperator(props: BoxProps) {
  return <Box width={1} alignSelf="stretch" backgroundColor="gray200" {...props} />;
}
