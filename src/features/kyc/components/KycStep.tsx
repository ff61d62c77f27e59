import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { api, type KycRecord, type ObjectOfProof } from '@/api';
import { invalidate } from '@/core/http/queryClient';
import { resetToMainBottomTabs } from '@/core/navigation/routes';
import { QueryView, Waiting } from '@/ui/kit';
import { firstOpenStep, kindToScreen, type StepKind, stepOf } from '../gate/kycTables';
import { KycPage } from './KycPage';

export interface StepProps {
  record: KycRecord;
  step: ObjectOfProof;
  /** The record is being asked for anew: what is shown may be about to change. */
  isRefreshing: boolean;
}

/** Reads the record anew and draws one of its steps. A step that the record does not have is skipped. */
export function KycStep({ kind, children }: { kind: StepKind; children: (step: StepProps) => ReactNode }) {
  const query = api.user.kyc.useGetSingleQuery({ query: { staleTime: 0 } });
  const { data: record, isFetching, isError } = query;
  const step = stepOf(record, kind);
  if (record && step) return children({ record, step, isRefreshing: isFetching && !isError });
  return (
    <KycPage>
      <QueryView query={query}>
        {(without) => (isFetching ? <Waiting /> : <Skip record={without} />)}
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

/** Opens the next step, or the home screen when there is none. */
export function useGoOn() {
  const navigation = useNavigation();
  return (next?: StepKind) =>
    next ? navigation.navigate(kindToScreen[next]) : resetToMainBottomTabs(navigation);
}

/** A step that was handed in changes its record, and with it what the person may do. */
export const refreshStatuses = (recordUrl: string = api.user.kyc.getSingleUrl) =>
  invalidate(api.def.user.user.getCurrentUserInfoUrl, recordUrl, api.user.confirmation.profile.getSingleUrl);
