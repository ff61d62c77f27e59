export { HistoryListEmptyState, type HistoryListEmptyStateProps } from './HistoryListEmptyState';
