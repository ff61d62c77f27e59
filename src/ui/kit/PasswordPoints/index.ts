export { PasswordPoints, type PasswordPointsProps } from './PasswordPoints';
