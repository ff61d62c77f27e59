export { useCompleteKycPress } from './gate/useCompleteKycPress';
export { useVerificationInfo } from './gate/useVerificationInfo';
export { VerificationInfo } from './notices/VerificationInfo';
