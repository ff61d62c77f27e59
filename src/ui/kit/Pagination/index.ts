export { Pagination } from './Pagination';
export { type Paging, useExistingPage, usePaging } from './usePaging';
