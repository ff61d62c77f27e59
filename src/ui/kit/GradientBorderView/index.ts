export { GradientBorderView } from './GradientBorderView';
