export { Pagination } from './Pagination';
export { type Paging, usePaging } from './usePaging';
