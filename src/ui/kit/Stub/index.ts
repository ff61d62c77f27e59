export { Stub } from './Stub';
