import { Box, type BoxProps } from './Box';

export function Separator(props: BoxProps) {
  return <Box height={1} backgroundColor="gray200" {...props} />;
}
