import { api } from '@/api';
import { logError } from '@/core/utils';
import { type Read, together } from '@/ui/kit';
import { onOwnDomain } from '../links';

/** What a partner invites with. Either may be empty. */
export interface Referral {
  link: string;
  code: string;
}

export function useReferral(): Read<Referral> {
  const { data, ...read } = together(
    api.user.partner.useGetInfoQuery(),
    api.def.user.user.useGetCurrentUserInfoQuery(),
  );
  if (!data) return { ...read, data };
  const [{ referralLink, referralCode }, { domain }] = data;
  return { ...read, data: { link: onOwnDomain(referralLink, domain), code: referralCode ?? '' } };
}

/** A share that fails costs nothing and is simply pressed again. */
export const recordShareFailure = (errorObject: unknown) =>
  logError({ namespace: 'ShareReferral', errorObject });
