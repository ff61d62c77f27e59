export { LargeAccountCard } from './LargeAccountCard';
export { LargeAccountCardInfo } from './LargeAccountCardInfo';
