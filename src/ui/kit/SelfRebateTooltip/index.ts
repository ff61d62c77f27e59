export { SelfRebateTooltip } from './SelfRebateTooltip';
