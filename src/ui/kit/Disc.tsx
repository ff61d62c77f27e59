import { Box, type BoxProps } from './Box';

interface DiscProps extends BoxProps {
  size: number;
}

/** A round background with an icon in its centre. */
export const Disc = ({ size, ...box }: DiscProps) => (
  <Box
    width={size}
    height={size}
    borderRadius={size / 2}
    alignItems="center"
    justifyContent="center"
    {...box}
  />
);
