export {
  CopyTradingVisibilityProvider,
  type CopyTradingVisibilityState,
  useCopyTradingVisibility,
  useCopyTradingVisibilityState,
} from './visibility/CopyTradingVisibility';
