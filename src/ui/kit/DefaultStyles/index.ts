export { DefaultStyles } from './DefaultStyles';
