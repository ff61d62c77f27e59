export { MarketGoodScreen } from './goods/MarketGoodScreen';
export { MarketServiceScreen } from './services/MarketServiceScreen';
