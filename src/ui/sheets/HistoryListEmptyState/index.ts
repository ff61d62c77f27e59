export { HistoryListEmptyState } from './HistoryListEmptyState';
