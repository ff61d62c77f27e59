export { LoyaltyProgramScreen } from './LoyaltyProgramScreen';
