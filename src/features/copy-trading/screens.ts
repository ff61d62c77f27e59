export { CopyTradingScreen } from './CopyTradingScreen';
export { CreateStrategy } from './create/CreateStrategy';
export { ActiveStrategyDetails } from './investments/ActiveStrategyDetails';
export { MyStrategyOverview } from './overview/MyStrategyOverview';
export { StrategyDetailsScreen } from './strategies/StrategyDetailsScreen';
