export { FailedTerms } from './FailedTerms';
export { LoadingFailed } from './LoadingFailed';
export { OutdatedNotice } from './OutdatedNotice';
