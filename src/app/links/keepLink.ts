import { queryClient } from '@/core/http/queryClient';
import { setInitialUrl } from '@/core/stores/deeplinks';
import { pathOf } from './pathOf';

const CONTEST_LIST = '/contest/api.user.contest.getAll';

/** Every link becomes the pending one first: it may have to wait for a sign-in. */
export function keepLink(url: string): void {
  // Who is invited to a contest must find it on the list.
  if (/^\/(contests|contest\/[^/]+)\/?$/.test(pathOf(url) ?? '')) {
    queryClient.invalidateQueries({ queryKey: [CONTEST_LIST] }, { cancelRefetch: false });
  }
  setInitialUrl(url);
}
