export { type Paged, PagedHistoryList, PagedList, type Pages, usePagedList } from './PagedList';
export { QueryView, type Read, together, Waiting } from './QueryView';
