export { FormPage } from './FormPage';
export { Screen } from './Screen';
export { screenLayout } from './ScreenBoundary';
