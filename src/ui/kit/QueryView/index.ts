export { type Paged, PagedHistoryList, PagedList, type Pages } from './PagedList';
export { QueryView, type Read, together, Waiting } from './QueryView';
