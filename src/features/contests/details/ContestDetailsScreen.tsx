import { useParams } from '@/core/hooks';
import {
  AvailableContestsImage,
  ContestDetailsConditionsCard,
  ContestDetailsGroupCard,
  ContestPage,
  DetailsTopCard,
} from '../components';
import { ContestParticipantsCard } from './ContestParticipantsCard';
import { ContestRewardsCard } from './ContestRewardsCard';
import { JoinContestSection } from './JoinContestSection';

export function ContestDetailsScreen() {
  const { id, title, login } = useParams('ContestDetails');
  return (
    <ContestPage id={id} title={title} login={login}>
      {(data, updatedAt) => (
        <>
          <AvailableContestsImage contestId={id} />
          <DetailsTopCard data={data}>
            <JoinContestSection data={data} />
          </DetailsTopCard>
          <ContestDetailsGroupCard data={data} />
          <ContestDetailsConditionsCard data={data} />
          <ContestRewardsCard contest={data.contest} />
          <ContestParticipantsCard contest={data.contest} contestUpdatedAt={updatedAt} />
        </>
      )}
    </ContestPage>
  );
}
