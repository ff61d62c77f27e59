/** Components that several contest screens share. */
export {
  ContestBadge,
  ContestCardBadge,
  ContestGroupChip,
  ContestJoinedBadge,
  ContestStatusBadge,
} from './badges';
export { ContestDetailsConditionsCard } from './ContestDetailsConditionsCard';
export { ContestDetailsGroupCard } from './ContestDetailsGroupCard';
export { ContestPage } from './ContestPage';
export { DetailsTopCard } from './DetailsTopCard';
export { EmptyContests, PageControl, RecyclingListWithPagination } from './lists';
export { JoinContestButton, LeaveContestButton } from './participation';
export { AvailableContestsImage, AvatarImage, Medal } from './pictures';
export { CardTitle, ContestDetails, ContestInfoRow, EntryFeeRow, GreyBox, Note, TableHeading } from './rows';
export { ShareContest } from './ShareContest';
