export { GrowthChip } from './components/GrowthChip';
export { StrategyImage } from './components/StrategyImage';
export { OpenTrades } from './trades/tradeLists';
export {
  CopyTradingVisibilityProvider,
  type CopyTradingVisibilityState,
  useCopyTradingVisibility,
  useCopyTradingVisibilityState,
} from './visibility/CopyTradingVisibility';
