export { useVerificationInfo } from './gate/useVerificationInfo';
export { askedSteps } from './notices/Notification';
export { VerificationInfo } from './notices/VerificationInfo';
