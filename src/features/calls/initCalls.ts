import { api } from '@/api';
import { warn } from '@/core/errors/warn';
import { queryClient } from '@/core/http/queryClient';
import { getSession } from '@/core/stores/auth';
import { useCallsAuthentication } from './useCallsAuthentication';

const { signIn, signOut } = useCallsAuthentication.getState();

/** The session whose person has an identity for calls, or is getting one. */
let startedFor: number | null = null;

/** From the cache when the answer is there and fresh. */
const ask = <Answer>(path: string, call: () => Promise<Answer>) =>
  queryClient.fetchQuery({ queryKey: [path], queryFn: call });

async function getIdentity(session: number): Promise<void> {
  // The person may have logged out since.
  const isOver = () => session !== getSession();

  const { getCurrentUserInfoUrl, getCurrentUserInfo } = api.def.user.user;
  const { id, firstName, lastName } = await ask(getCurrentUserInfoUrl, () => getCurrentUserInfo());
  if (isOver()) return;
  // A session that expires leaves its identity behind, and nobody may call or be called as the person before.
  if (useCallsAuthentication.getState().userId !== String(id)) signOut();

  const { getUrl, get_ } = api.user.rights;
  const { featureRights } = await ask(getUrl, () => get_());
  if (!featureRights.allowCalls) return;
  const { token } = await api.user.mobile.calls.generateToken();
  if (!isOver()) signIn(String(id), `${firstName} ${lastName}`, token);
}

/** Makes the person known at the video-call service, once a session. Never fails; a failure is made up for next time. */
export async function initCalls(): Promise<void> {
  const session = getSession();
  if (startedFor === session) return;
  startedFor = session;
  try {
    await getIdentity(session);
    if (!useCallsAuthentication.getState().token) startedFor = null;
  } catch (error) {
    startedFor = null;
    warn('[Calls] Init failed:', error);
  }
}
