export { OverviewInfoCardItem } from './OverviewInfoCardItem';
export { overviewCards } from './overviewCards';
