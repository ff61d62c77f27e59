import type { UtcTime } from './shared';

interface CallParty {
  email: string;
  fullName: string;
}

export interface CallRecord {
  streamCallId?: string;
  createdAt?: UtcTime;
  /** Missing if nobody answered the call. */
  startedAt?: UtcTime;
  endedAt?: UtcTime;
  from: Partial<CallParty> | null;
  to: Partial<CallParty> | null;
}

/** The user can be called only if both flags are set. */
export interface CallableUser extends CallParty {
  userId: number;
  isAppInstalled: boolean;
  isCallsAllowed: boolean;
}

/** A report about a call. It contains only the times that are new. */
export interface CallTimes {
  /** The id of the call at the video-call service. */
  streamCallId: string;
  /** The id of the called user. Only set in the first report of the caller. */
  toId?: number;
  createdAt?: UtcTime;
  startedAt?: UtcTime;
  endedAt?: UtcTime;
}
