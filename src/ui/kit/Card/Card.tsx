import { type Theme, useTheme } from '@/ui/theme';
import { Box, type BoxProps } from '../Box';

export interface CardProps extends BoxProps {
  variant?: Exclude<keyof Theme['cardVariants'], 'defaults'>;
}

export function Card({ variant, ...box }: CardProps) {
  const { cardVariants } = useTheme();
  return <Box {...cardVariants.defaults} {...(variant && cardVariants[variant])} {...box} />;
}
