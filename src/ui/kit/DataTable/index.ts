export { ColumnTable } from './ColumnTable';
export { DataTable, type DataTableHeader } from './DataTable';
