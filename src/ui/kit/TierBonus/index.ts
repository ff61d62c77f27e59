export { TierBonus } from './TierBonus';
