export { IconOption } from './IconOption';
