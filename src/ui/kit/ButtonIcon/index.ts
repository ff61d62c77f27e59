export { ButtonIcon, type ButtonIconProps, type ButtonIconVariant } from './ButtonIcon';
