export { FetchingOverlay } from './FetchingOverlay';
