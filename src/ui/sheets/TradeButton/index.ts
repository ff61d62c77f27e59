export { TradeButton, type TradeTriggerProps } from './TradeButton';
