export { DateFilter, type DateRangeSelection } from './DateFilter';
export type { DatePeriodOption, DatePeriodOptions } from './DateFilterBottomSheet';
