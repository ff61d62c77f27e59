export * from './DateFilter';
export * from './FullScreenBottomSheet';
export * from './HistoryListEmptyState';
export * from './HistoryListSkeleton';
export * from './MenuItemsBottomSheet';
export * from './RangeInput';
export * from './SwitchOption';
