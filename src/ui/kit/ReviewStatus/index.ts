export { ReviewStatus } from './ReviewStatus';
