import type { DbTicketStatusEnumOptions } from '../enums';
import type { MFileRef, Period, UtcTime } from './shared';

export interface TicketRangeFilter extends Period {
  search: string;
  /** Missing to match every status. */
  status?: DbTicketStatusEnumOptions;
}

export interface Ticket {
  id: number;
  subject: string;
  status: DbTicketStatusEnumOptions;
  createdAt: UtcTime;
  modifiedAt: UtcTime;
}

export interface TicketDetails extends Ticket {
  comments: TicketCommentRecord[];
}

export interface TicketCommentRecord {
  /** The name of the author. */
  user: string;
  body: string;
  createdAt: UtcTime;
  files: { id: number }[];
}

export interface NewTicketComment {
  body: string;
  files: MFileRef[];
}

export interface NewTicket extends NewTicketComment {
  subject: string;
}

/** A banner on the home screen. `mobileAppDeepLink` takes precedence over `url`. */
export interface MarketingMaterial {
  id: number;
  url?: string;
  mobileAppDeepLink?: { url?: string };
}
