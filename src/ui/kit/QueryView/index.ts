export { type Paged, PagedHistoryList, PagedList, type Pages, usePagedList } from './PagedList';
export { combineQueries, QueryView, type Read, Spinner } from './QueryView';
