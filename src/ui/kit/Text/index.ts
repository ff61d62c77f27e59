export { AnimatedText } from './AnimatedText';
export { Text, type TextProps, type TextVariant } from './Text';
