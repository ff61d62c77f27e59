export { Pagination, type PaginationProps } from './Pagination';
export { type Paging, usePaging } from './usePaging';
