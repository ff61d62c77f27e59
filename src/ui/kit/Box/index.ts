export { AnimatedBox } from './AnimatedBox';
export { Box, type BoxProps } from './Box';
