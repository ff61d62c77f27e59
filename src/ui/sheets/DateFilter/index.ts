export { DateFilter, type DateFilterProps, type DateRangeSelection } from './DateFilter';
export type { DatePeriodOption, DatePeriodOptions } from './DateFilterBottomSheet';
