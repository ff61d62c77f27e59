export { useVerificationInfo } from './gate/useVerificationInfo';
export { asksForAddress } from './notices/Notification';
export { VerificationInfo } from './notices/VerificationInfo';
