import { api } from '@/api';
import { logError } from '@/core/utils';
import { onOwnDomain } from '../links';

/** The link on the signed-in user's own domain, or an empty string if the link or the domain is missing. */
export const useModifiedLink = (link: string | undefined) =>
  onOwnDomain(link, api.def.user.user.useGetCurrentUserInfoQuery().data?.domain);

/** A failed share is only logged, because the user can simply press the button again. */
export const recordShareFailure = (errorObject: unknown) =>
  logError({ namespace: 'ShareReferral', errorObject });
