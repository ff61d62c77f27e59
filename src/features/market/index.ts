export { logStoreNavigation, StoreTabs } from './components/StoreTabs';
export { Market } from './Market';
export { useCoinsAlongside } from './useCoinsAlongside';
