export { OverviewMenuItems } from './OverviewMenuItems';
