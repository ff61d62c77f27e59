export { FailedTerms } from './FailedTerms';
export { LoadingFailed } from './LoadingFailed';
