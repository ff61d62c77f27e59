import type { UtcTime } from './shared';

interface CallParty {
  email: string;
  fullName: string;
}

export interface CallRecord {
  streamCallId?: string;
  createdAt?: UtcTime;
  /** Absent when nobody answered. */
  startedAt?: UtcTime;
  endedAt?: UtcTime;
  from: Partial<CallParty> | null;
  to: Partial<CallParty> | null;
}

/** Can be called only when both flags are set. */
export interface CallableUser extends CallParty {
  userId: number;
  isAppInstalled: boolean;
  isCallsAllowed: boolean;
}

/** Each report carries only the times that it is about. */
export interface CallTimes {
  /** The video-call service's id of the call. */
  streamCallId: string;
  /** The called user, in the caller's first report. */
  toId?: number;
  createdAt?: UtcTime;
  startedAt?: UtcTime;
  endedAt?: UtcTime;
}
