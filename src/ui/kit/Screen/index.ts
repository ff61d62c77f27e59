export { FormPage } from './FormPage';
export { Screen, type ScreenProps } from './Screen';
export { screenLayout } from './ScreenBoundary';
