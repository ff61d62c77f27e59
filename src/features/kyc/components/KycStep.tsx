import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { api, type KycRecord, type ObjectOfProof } from '@/api';
import { useIsRenewing } from '@/core/hooks';
import { dataHasChanged } from '@/core/http/changedData';
import { firstOpenStep, kindToScreen, type StepKind, stepOf } from '@/core/kyc/steps';
import { resetToMainBottomTabs } from '@/core/navigation/routes';
import { QueryView, Spinner } from '@/ui/kit';
import { KycPage } from './KycPage';

export interface StepProps {
  record: KycRecord;
  step: ObjectOfProof;
  /** The record is being refetched for this visit or after a submission, so the displayed data may change. */
  isRefreshing: boolean;
}

/**
 * Refetches the record and renders one of its steps. If the record lacks this step, the next open step or the home
 * screen replaces the screen.
 */
export function KycStep({ kind, children }: { kind: StepKind; children: (step: StepProps) => ReactNode }) {
  const query = api.user.kyc.useGetSingleQuery({ query: { staleTime: 0 } });
  const { data: record, isFetching, isFetchedAfterMount, isError } = query;
  const isRenewing = useIsRenewing(api.user.kyc.getSingleUrl);
  const step = stepOf(record, kind);
  // A return from the camera refetches the record too, but the user can go on meanwhile.
  const isRefreshing = isRenewing || (isFetching && !isFetchedAfterMount && !isError);
  if (record && step) return children({ record, step, isRefreshing });
  return (
    <KycPage>
      <QueryView query={query}>
        {(without) => (isFetching ? <Spinner /> : <Skip record={without} />)}
      </QueryView>
    </KycPage>
  );
}

function Skip({ record }: { record: KycRecord }) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const next = firstOpenStep(record);
  useEffect(() => {
    if (!isFocused) return;
    if (next) navigation.dispatch(StackActions.replace(kindToScreen[next]));
    else resetToMainBottomTabs(navigation);
  }, [next, isFocused, navigation]);
  return null;
}

/** Returns a function that opens the given step. Without a step, the function opens the home screen. */
export function useGoOn() {
  const navigation = useNavigation();
  return (next?: StepKind) =>
    next ? navigation.navigate(kindToScreen[next]) : resetToMainBottomTabs(navigation);
}

/** Submitting a step changes its record and the rights of the user, so both are refetched. */
export const refreshStatuses = (recordUrl: string = api.user.kyc.getSingleUrl) =>
  dataHasChanged(
    api.def.user.user.getCurrentUserInfoUrl,
    recordUrl,
    api.user.confirmation.profile.getSingleUrl,
  );
