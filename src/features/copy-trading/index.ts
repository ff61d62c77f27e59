export { OpenTrades } from './trades/OpenTrades';
export {
  CopyTradingVisibilityProvider,
  type CopyTradingVisibilityState,
  useCopyTradingVisibility,
  useCopyTradingVisibilityState,
} from './visibility/CopyTradingVisibility';
