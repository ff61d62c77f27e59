export { ShowMoreAndLessButton } from './ShowMoreAndLessButton';
