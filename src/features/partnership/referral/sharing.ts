import { api } from '@/api';
import { logError } from '@/core/utils';
import { onOwnDomain } from '../links';

/** The link on the signed-in person's own domain; empty while either is missing. */
export const useModifiedLink = (link: string | undefined) =>
  onOwnDomain(link, api.def.user.user.useGetCurrentUserInfoQuery().data?.domain);

/** A share that fails costs nothing and is simply pressed again. */
export const recordShareFailure = (errorObject: unknown) =>
  logError({ namespace: 'ShareReferral', errorObject });
