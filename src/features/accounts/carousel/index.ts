export { OverviewCard } from './OverviewCard';
export { OverviewCarousel } from './OverviewCarousel';
