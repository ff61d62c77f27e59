export { HistoryListSkeleton } from './HistoryListSkeleton';
