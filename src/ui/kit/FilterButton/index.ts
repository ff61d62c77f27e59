export { FilterButton } from './FilterButton';
export { FilterSelect } from './FilterSelect';
