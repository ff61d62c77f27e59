/*
 * Joins the parts of the join screen: the route supplies the contest id, ContestPage passes the
 * contest data to its child function, and all four cards are drawn from that same data, with the
 * choice of account second.
 */
import { useParams } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import {
  ContestDetailsConditionsCard,
  ContestDetailsGroupCard,
  ContestPage,
  DetailsTopCard,
} from '../components';
import { ContestAccountsCard } from './ContestAccountsCard';

/** The screen on which the user selects the account that joins the contest. */
export function JoinContestScreen() {
  const { t } = useTranslation('contests');
  const { id } = useParams('JoinContest');
  return (
    <ContestPage id={id} title={t('joinContest')}>
      {(data) => (
        <>
          <DetailsTopCard data={data} />
          <ContestAccountsCard data={data} />
          <ContestDetailsGroupCard data={data} />
          <ContestDetailsConditionsCard data={data} />
        </>
      )}
    </ContestPage>
  );
}
