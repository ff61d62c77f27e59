export { OverviewCarousel } from './OverviewCarousel';
