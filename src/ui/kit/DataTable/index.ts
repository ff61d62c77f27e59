export { DataTable, type DataTableHeader } from './DataTable';
