export { CompleteRegistration } from './complete-registration/CompleteRegistration';
