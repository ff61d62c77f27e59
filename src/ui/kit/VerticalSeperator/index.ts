export { VerticalSeperator } from './VerticalSeperator';
