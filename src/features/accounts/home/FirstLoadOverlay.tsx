import { api } from '@/api';
import { LoadingOverlay } from '@/ui/kit';

/** Covers the screen until the accounts are there, and while the verification is looked up. */
export function FirstLoadOverlay() {
  const { isLoading } = api.user.meta.account.useGetAllQuery({ query: { enabled: false } });
  const { isFetching } = api.user.kyc.useGetSingleQuery({ query: { enabled: false } });
  return <LoadingOverlay isVisible={isLoading || isFetching} />;
}
