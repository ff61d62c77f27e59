export { HistoryList, type HistoryListProps } from './HistoryList';
export type { HistoryListEntry } from './placeInDay';
export { toHistoryEntries } from './toHistoryEntries';
