import { type Theme, useTheme } from '@/ui/theme';
import { Box, type BoxProps } from './Box';
import { OnLight } from './OnLight';

export interface CardProps extends BoxProps {
  variant?: Exclude<keyof Theme['cardVariants'], 'defaults'>;
}

const LIGHT: CardProps['variant'][] = ['alert', 'overview', 'danger'];

export function Card({ variant, children, ...box }: CardProps) {
  const { cardVariants } = useTheme();
  return (
    <Box {...cardVariants.defaults} {...(variant && cardVariants[variant])} {...box}>
      <OnLight when={LIGHT.includes(variant)}>{children}</OnLight>
    </Box>
  );
}
