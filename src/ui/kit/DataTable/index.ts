export { ColumnTable } from './ColumnTable';
export { DataTable } from './DataTable';
