export { ContestDetailsScreen } from './details/ContestDetailsScreen';
export { JoinContestScreen } from './join/JoinContestScreen';
export { ContestsScreen } from './tabs/ContestsScreen';
