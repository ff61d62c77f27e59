export { DateFilter } from './DateFilter';
export { type Period, type PeriodName, usePeriodDates } from './usePeriodDates';
